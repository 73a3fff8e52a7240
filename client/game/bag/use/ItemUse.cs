namespace Tessaroon.Client;

/// <summary>Leads from an item to the window that uses it, by the column <see cref="ConfItem.useType"/>.</summary>
public static class ItemUse
{
    /// <summary>The others are spent where they are needed: in a fight, on a hero, at a forge.</summary>
    public static bool IsOffered(ConfItem item) => Enum.IsDefined((ItemUseType)item.useType);

    public static void Offer(ConfItem item)
    {
        if ((ItemUseType)item.useType is ItemUseType.FoodPack or ItemUseType.IronPack)
            WindowManager.ShowWindow(WindowType.Window_BagUseItem1, new Window_BagUseItem1Script.Param(item.sn));
        else if ((ItemUseType)item.useType is ItemUseType.FoodTime or ItemUseType.IronTime)
            WindowManager.ShowWindow(WindowType.Window_BagUseItem3, new Window_BagUseItem3Script.Param(item.sn));
        else
            WindowManager.ShowWindow(WindowType.Window_AddItem, new Window_AddItemScript.Param(item.sn));
    }

    internal static ItemYield? YieldOf(ConfItem item) =>
        ItemYield.Of(item, HomeModel.Instance.GetBuildings().Select(building => building.config).OfType<ConfBuilding>());

    /// <summary>The request, to be sent now or after a question.</summary>
    internal static Action Request(int itemId, int count) =>
        () => Net.Send(new CSItemUse { sn = itemId, count = count }, isWait: true);
}
