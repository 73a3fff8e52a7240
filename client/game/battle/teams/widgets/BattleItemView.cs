namespace Tessaroon.Client;

/// <summary>What the three views of a battle item in the team editor share.</summary>
public abstract class BattleItemView : Component
{
    public RewardFace Face = null!;
    public Text Text_Nums = null!;
    public Transform Rect_Stars = null!;

    /// <summary>Null in a view without room for it.</summary>
    public Text? Text_Name;

    [NotCopied] public ItemData? itemData { get; private set; }

    protected void Show(ItemData? item)
    {
        itemData = item;
        if (item is null || RewardLook.Of(RootType.ITEM, item.ID) is not { } look) return;
        Face.Show(look);
        Text_Name?.Value = look.Name.InCapitals();
        RewardFace.ShowStars(Rect_Stars, look.Stars);
    }
}
