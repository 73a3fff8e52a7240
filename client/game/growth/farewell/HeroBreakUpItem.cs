namespace Tessaroon.Client;

/// <summary>The handbooks of one class: how many the player has, and how many a farewell would add.</summary>
public sealed class HeroBreakUpItem : Component
{
    [Child("ItemIcon")] private readonly ItemBoxScript icon = null!;
    [Child("Gain")] private readonly GainTag gain = null!;

    [NotCopied] public int ItemSn { get; private set; }

    public static HeroBreakUpItem GetItem(SceneObject parent) =>
        CellTemplates.Add<HeroBreakUpItem>("Window_Talent/HeroBreakUpItem", parent);

    public void SetData(ConfItem confItem)
    {
        ItemSn = confItem.sn;
        ShowInfo(addNum: 0);
    }

    public void ShowInfo(int addNum)
    {
        icon.Init(new(ItemSn, 0, IconType.Item), ShowTextType.ShowHave);
        gain.Show(addNum);
    }
}
