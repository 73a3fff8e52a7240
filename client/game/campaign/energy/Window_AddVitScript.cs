namespace Tessaroon.Client;

/// <summary>Uses one drink, and shows the energy that it refills.</summary>
[Window(WindowType.Window_AddVit, "Window_AddVit/Window_AddVit", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_AddVitScript : ItemWindow<Window_AddVitScript.Param>
{
    [Child("Image_Bg/Text_Nums")] private readonly Text Text_Nums = null!;
    [Child("Image_Bg/Rect_Tok")] private readonly SceneObject energy = null!;
    [Child("Image_Bg/Rect_Tok/Image_TokenIcon")] private readonly Image Image_TokenIcon = null!;
    [Child("Image_Bg/Rect_Tok/Text_TokenNum")] private readonly Text Text_TokenNum = null!;

    protected override int ItemId => Asked.itemId;

    /// <summary>Opens it over the window that offers the drink.</summary>
    public static void Show(int drink) =>
        WindowManager.ShowWindow(WindowType.Window_AddVit, new Param(drink), windowLevel: Window_OutOfPveEnergyScript.OverAskers + 1);

    protected override void initUI()
    {
        var kind = EnergyKind.OfDrink(ItemId);
        ShowItem(GameText.Of(Item?.tips));
        Text_Nums.Value = $"x{NumHelper.ToNumberString(ItemModel.Instance.GetItemNumber(ItemId))}";
        energy.Active = kind is not null;
        if (kind is null) return;
        Say(GameText.Of(kind.TitleKey), GameText.Of(kind.InfoKey, kind.Most));
        Image_TokenIcon.Sprite = kind.Icon;
        Text_TokenNum.Value = kind.AmountOfMost;
    }

    protected override void Use(ConfItem item)
    {
        if (item.sn == EnergyKind.Pve.Drink && EnergyKind.Pve.Amount >= EnergyKind.Pve.Most)
        {
            TipManager.Instance.ShowErrorTip("use_item_energy_full");
            return;
        }

        Net.Send(new CSItemUse { sn = item.sn, count = 1 }, isWait: true);
        Close();
    }

    public record struct Param(int itemId, int mineTeamId = 0);
}
