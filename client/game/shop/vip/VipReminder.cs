namespace Tessaroon.Client;

/// <summary>What the two reminders of a membership that has ended share: the plane, and the way to the offers.</summary>
public abstract class VipReminder : UIWindow
{
    [Child("GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("GameButton_Ok")] private readonly GameButton GameButton_Go = null!;

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        GameButton_Close.Clicked += Close;
        GameButton_Go.Clicked += Window_ShopScript.OpenAtVip;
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
}
