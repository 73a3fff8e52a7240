namespace Tessaroon.Client;

/// <summary>Uses a single item. A relic asks first while another is at work.</summary>
[Window(WindowType.Window_AddItem, "Window_AddVit/Window_AddItem", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_AddItemScript : ItemWindow<Window_AddItemScript.Param>
{
    [Child("Image_Bg/Text_Nums")] private readonly Text owned = null!;

    protected override int ItemId => Asked.itemId;

    protected override void initUI()
    {
        ShowItem(GameText.Of(Item?.tips));
        owned.Value = $"x{NumHelper.ToNumberString(ItemModel.Instance.GetItemNumber(ItemId))}";
    }

    protected override void Use(ConfItem item)
    {
        if (item.sn == ItemIds.Coffee && PlayerModel.Instance.PveEnergy >= PlayerModel.Instance.Max_PveEnergy)
        {
            TipManager.Instance.ShowErrorTip("use_item_energy_full");
            return;
        }

        var send = ItemUse.Request(item.sn, 1);
        if (item.useType == (int)ItemUseType.Relic && ItemModel.Instance.GetAddItemRes() is { } running) AskToReplace(running, send);
        else send();
        Close();
    }

    private static void AskToReplace(DHumanBuff running, Action send)
    {
        var left = TimeHelper.ToTimeText4(int.CreateSaturating(running.expireTime / 1000 - PlayerInfoModel.Instance.CurrentTimestamp));
        WindowManager.ShowWindow(WindowType.Window_TwiceNotarize, new Window_TwiceNotarizeScript.Param
        {
            TitleID = GameText.Of("use_relic_panel_tital"),
            InfoID = GameText.Of("use_relic_panel_desc", GameText.Of(ConfItem.Get(running.sn)?.name), left.TrimEnd()),
            NotarizeID = "level_up_high_rarity_btn_001",
            NotarizeAc = Dismiss,
            CancelID = "level_up_high_rarity_btn_002",
            CancelAc = Replace,
            OpenType = OpenTwiceNotarizeType.TwoButton_Ok_Cancel,
        });

        void Replace()
        {
            send();
            Dismiss();
        }

        static void Dismiss() => WindowManager.HideWindow(WindowType.Window_TwiceNotarize);
    }

    public record struct Param(int itemId);
}
