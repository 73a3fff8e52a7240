namespace Tessaroon.Client;

/// <summary>What the two reminders of a membership that has ended share: the plane, and the way to the offers.</summary>
public abstract class VipReminder : UIWindow
{
    [Child("GameButton_Close")] private readonly GameButton closeButton = null!;
    [Child("GameButton_Ok")] private readonly GameButton goButton = null!;

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        closeButton.Clicked += Close;
        goButton.Clicked += Window_ShopScript.OpenAtVip;
    }

    protected override void OnData()
    {
        foreach (var holder in ViewRoot!.GetAllBelow<FigureHolder>()) holder.Show("plane_ui_1");
    }

    protected override void OnClose()
    {
        base.OnClose();
        MessageQueueManager.Instance.CheckMessageQueue(0);
    }

    [PopUp(MessageQueueType.VipPast)]
    private static void TellOfEnd(long expiry) => ShowOnce("VipPastTip", expiry, WindowType.Window_VipPast);

    [PopUp(MessageQueueType.VipRenew)]
    private static void TellWhatIsMissed(long expiry) => ShowOnce("VipRenewTip", expiry, WindowType.Window_VipRenew);

    /// <summary>Notes on this device that the player has been told of this very expiry. Who has renewed since is not.</summary>
    private static void ShowOnce(string note, long expiry, int window)
    {
        Settings.Set($"{note}_{PlayerModel.Instance.ID}_{expiry}", 1);
        if (PlayerModel.Instance.IsVip) MessageQueueManager.Instance.CheckMessageQueue(0);
        else WindowManager.ShowWindow(window);
    }
}
