namespace Tessaroon.Client;

/// <summary>Uses packs of food or iron. It proposes as many as fit whole, and allows the one more that fills the store.</summary>
[Window(WindowType.Window_BagUseItem1, "Window_BagUseItem/Window_BagUseItem1", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_BagUseItem1Script : StoreItemWindow<Window_BagUseItem1Script.Param>
{
    [Child("Rect_Nums/AddButton")] private readonly UIButton more = null!;
    [Child("Rect_Nums/DelButton")] private readonly UIButton fewer = null!;
    [Child("Rect_Nums/Rect_Num/Text")] private readonly Text number = null!;

    private int m_AddMaxNum;

    protected override int ItemId => Asked.itemId;

    protected override void bindingData()
    {
        base.bindingData();
        more.Repeat(() => Select(m_CurAddNum + 1L));
        fewer.Repeat(() => Select(m_CurAddNum - 1L));
    }

    protected override void initUI()
    {
        var (whole, rest) = StoreFilling.Of(Item) is { PerItem: > 0 } filling ? Math.DivRem(filling.Room, filling.PerItem) : default;
        m_AddMaxNum = (int)Math.Clamp(whole + Math.Sign(rest), 1, m_ItemNum);
        Select(whole);
    }

    private void Select(long count)
    {
        m_CurAddNum = (int)Math.Clamp(count, 1, m_AddMaxNum);
        number.Value = NumHelper.ToNumberString(m_CurAddNum);
        GreyOut(more, m_CurAddNum == m_AddMaxNum);
        GreyOut(fewer, m_CurAddNum == 1);
        ShowStore(withGain: true);
    }

    private static void GreyOut(UIButton button, bool isGrey)
    {
        foreach (var image in button.SceneObject.GetAllBelow<Image>()) image.Material = isGrey ? Material.Grey : Material.Normal;
    }

    public record struct Param(int itemId);
}
