namespace Tessaroon.Client;

/// <summary>A row of cloths or signs that is pushed by finger, wheel or arrows. The one in the middle is chosen.</summary>
internal sealed class BannerPicker
{
    [Child("Scroll View")] private readonly RecyclingList list = null!;
    [Child("Title/LeftButton")] private readonly GameButton leftButton = null!;
    [Child("Title/RightButton")] private readonly GameButton rightButton = null!;

    private readonly List<ConfAllianceFlag?> entries;
    private readonly Action<int> onChosen;

    /// <summary>The entry at the left edge, and so the chosen one's place among those that are not empty.</summary>
    private int position;

    /// <param name="entries">With an empty one at both ends.</param>
    public BannerPicker(SceneObject root, List<ConfAllianceFlag?> entries, Action<int> onChosen)
    {
        root.Bind(this);
        this.entries = entries;
        this.onChosen = onChosen;
        list.Init(entries.Count, ItemAt);
        list.NearestChanged += item => Choose(item.Index - 1);
        leftButton.Clicked += () => Step(-1);
        rightButton.Clicked += () => Step(1);
    }

    /// <summary>Chooses nothing, so a banner that the tables lack stays until the player picks another.</summary>
    public void Show(int index)
    {
        position = Math.Max(index, 0);
        list.MoveTo(position);
    }

    private void Step(int step)
    {
        Choose(position + step);
        list.MoveTo(position);
    }

    private void Choose(int index)
    {
        if (index == position || entries.ElementAtOrDefault(index + 1) is not { } flag) return;

        position = index;
        onChosen(flag.sn);
    }

    private RecyclingItem? ItemAt(RecyclingList rows, int index)
    {
        if (index >= entries.Count) return null;
        if (entries[index] is not { } flag) return rows.NewItem("Item2");

        var item = rows.NewItem("Item1");
        item.Get<AllianceIconItemScript>()!.SetImageSprite(
            AssetManager.Instance.FindSprite(IconType.Alliance, flag.image) ?? GameIcon.Of(IconType.Item, flag.image));
        return item;
    }
}
