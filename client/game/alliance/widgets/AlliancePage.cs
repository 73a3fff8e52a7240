namespace Tessaroon.Client;

/// <summary>What the two full pages share, that of a member and that of a player without an alliance.</summary>
public abstract class AlliancePage : UIWindow
{
    [Child("Rect_Top/GameButton_Close")] private readonly GameButton closeButton = null!;

    public override bool IsFullScreen => true;

    protected static AllianceModel Model => AllianceModel.Instance;

    /// <summary>They get the page's hooks, so they must exist before this class's <see cref="OnInit"/> runs.</summary>
    protected abstract IEnumerable<UIInlineView> Views { get; }

    protected override void OnInit()
    {
        closeButton.Clicked += Close;
        foreach (var view in Views) view.OnInit();
    }

    protected override void OnData()
    {
        foreach (var view in Views) view.OnData(Data);
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        foreach (var view in Views) view.OnOpen();
    }

    protected override void OnLaterOpen()
    {
        if (SDKManager.Instance.IsDriftScreen()) ViewRoot!.GetOrAdd<DriftScreenBottomHelper>().UpdateDrift();
        AllianceNotificationModel.Instance.TellWhatWaits();
    }

    protected override void OnClose()
    {
        base.OnClose();
        foreach (var view in Views) view.OnClose();
        MessageQueueManager.Instance.CheckMessageQueue(Id);
    }
}
