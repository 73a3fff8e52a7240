namespace Tessaroon.Client;

/// <summary>A battle item under the board. It turns grey with the last one.</summary>
internal sealed class ItemButton
{
    [Child(".")] private readonly Image ground = null!;
    [Child(".")] private readonly GameButton button = null!;
    [Child("Icon")] private readonly Image icon = null!;
    [Child("Amount")] private readonly Text amount = null!;
    [Child("Chosen")] private readonly SceneObject chosen = null!;

    public ItemButton(SceneObject root, RewardLook look, Action tapped)
    {
        root.Bind(this);
        ground.Sprite = FightKit.Theme($"Cell{look.Quality}");
        icon.Sprite = look.Icon;
        button.Clicked += tapped;
    }

    public Sprite? Picture => icon.Sprite;

    public Vector2 Point => ground.Transform.WorldPosition;

    public void Mark(bool isChosen) => chosen.Active = isChosen;

    public void ShowCount(int count)
    {
        amount.Value = $"{count}";
        if (count > 0) return;
        button.SetButtonEnable(false);
        ground.Material = icon.Material = Material.Grey;
    }
}
