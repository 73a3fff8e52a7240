namespace Tessaroon.Client;

/// <summary>The handbooks of one class: how many the player has, and how many a farewell would add.</summary>
public sealed class HeroBreakUpItem : Component
{
    [Child("Gain")] public readonly GainTag gain = null!;

    [Child("ItemIcon")] private readonly ItemBoxScript icon = null!;

    private int addNum;

    [NotCopied] public int ItemSn { get; private set; }

    public static HeroBreakUpItem GetItem(SceneObject parent) =>
        CellTemplates.Add<HeroBreakUpItem>("Window_Talent/HeroBreakUpItem", parent);

    public void SetData(ConfItem confItem)
    {
        ItemSn = confItem.sn;
        ShowInfo();
    }

    /// <summary>Shows what the player has, and no gain.</summary>
    public void ShowInfo()
    {
        icon.Init(new(ItemSn, 0, IconType.Item), ShowTextType.ShowHave);
        ChangeItemNum(-addNum);
    }

    public void ChangeItemNum(int num)
    {
        addNum += num;
        gain.Show(addNum);
    }
}
