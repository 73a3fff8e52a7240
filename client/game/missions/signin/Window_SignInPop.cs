namespace Tessaroon.Client;

/// <summary>Announces the hero of the seventh day, once, to a player who has not collected a gift yet.</summary>
[Window(WindowId, "Window_SignIn/Window_SignInPop", Modal = true)]
public sealed class Window_SignInPop : UIWindow
{
    public const int WindowId = 5201;

    [Child("bg1/Close")] private readonly GameButton _btnClose = null!;
    [Child("bg1/btn_confirm")] private readonly GameButton _btnConfirm = null!;
    [Child("bg1/txt_stock")] private readonly Text _txtStock = null!;
    [Child("bg1/MainItem")] private readonly AwardItemScript1 _mainItem = null!;
    [Child("bg1/HeroPos")] private readonly HeroDisplayHandle _heroDisplayHandle = null!;
    [Child("bg1/Rect_Reward")] private readonly AwardItemScript1[] _subItems = null!;

    private static string SeenKey => $"SignInPopSeen_{PlayerModel.Instance.ID}";

    /// <summary>Not at level 1, so that nothing covers the city at the first login.</summary>
    private static bool IsNew =>
        PlayerModel.Instance.Level > 1 && SignInModel.Instance is { Hero: not null, Ready.level: 1 } && Settings.GetInt(SeenKey) == 0;

    internal static void QueueIfNew()
    {
        if (IsNew) MessageQueueManager.Instance.AddMessage(MessageQueueType.SevenSignIn, true);
    }

    [PopUp(MessageQueueType.SevenSignIn)]
    internal static void ShowIfNew()
    {
        if (!IsNew)
        {
            MessageQueueManager.Instance.CheckMessageQueue(0);
            return;
        }

        Settings.Set(SeenKey, 1);
        WindowManager.ShowWindow(WindowId);
    }

    protected override void OnInit()
    {
        _btnClose.Clicked += Close;
        _btnConfirm.Clicked += () => WindowManager.ShowWindow(Window_SignIn.WindowId);
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        FillAwardList();
    }

    protected override void OnClose()
    {
        base.OnClose();
        MessageQueueManager.Instance.CheckMessageQueue(0);
    }

    private void FillAwardList()
    {
        if (ConfContractHero.Get(GameConstants.SIGNIN7_HERO.Value) is { } hero)
        {
            _mainItem.SetItemData((int)RootType.HERO, hero.sn, 1, 1, 1);
            _heroDisplayHandle.SetData(hero, false);
            _txtStock.Value = GameText.Of("signin_pop_line", _mainItem.ItemName);
        }

        var items = GameConstants.SIGNIN7_ITEM.Value.Zip(GameConstants.SIGNIN7_ITEMNUMBER.Value).ToList();
        _subItems.Fill(items, (cell, item) => cell.SetItemData((int)RootType.ITEM, item.First, item.Second, 1, 1));
    }
}
