namespace Tessaroon.Client;

/// <summary>One place in the bag: a stack on the colour of its stars, or nothing.</summary>
public sealed class BagCell : Component
{
    public const float Size = 180;

    /// <summary>The empty place, then one for each number of stars.</summary>
    public Sprite[] Grounds = [];

    public Image Icon = null!;
    public Text Amount = null!;
    public SceneObject NewMark = null!;
    public SceneObject Ring = null!;

    [Child(".")] private readonly Image ground = null!;

    [NotCopied]
    public ItemData? Item { get; private set; }

    [NotCopied]
    public bool IsChosen { get => Ring.Active; set => Ring.Active = value; }

    public void Show(ItemData? item, bool isNew)
    {
        Item = item;
        Show(item?.ConfItem);
        Amount.Value = item is null ? "" : NumHelper.ToBoxNumberString(item.Num);
        NewMark.Active = isNew;
    }

    /// <summary>Only the picture on its ground.</summary>
    public void Show(ConfItem? row)
    {
        ground.Sprite = Grounds[row is null ? 0 : Math.Clamp(row.star, 1, Grounds.Length - 1)];
        Icon.Sprite = GameIcon.Of(IconType.Item, row?.icon);
        Icon.SceneObject.Active = Icon.Sprite is not null;
    }
}
