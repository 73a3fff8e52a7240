namespace Tessaroon.Client;

/// <summary>Stands in for the main interface while a building is being moved: what to do above, the way out below.</summary>
[Window(WindowType.Window_BuildingRelocate, "Window_Building/Window_BuildingRelocate")]
public sealed class Window_BuildingRelocate : UIWindow
{
    [Child("Rect_Bottom/Bg/Button_Cancel")] private readonly GameButton button = null!;
    [Child("Rect_Top/Text_Title")] private readonly UTweenPosition topTween = null!;
    [Child("Rect_Bottom/Bg")] private readonly UTweenPosition bottomTween = null!;

    private bool isLeaving;

    /// <summary>It slides out first.</summary>
    public override bool IsAutoClose => false;

    public override void OnBack() => CancelOperate();

    protected override void OnInit() => button.Clicked += CancelOperate;

    protected override void OnOpen()
    {
        base.OnOpen();
        Slide(leaving: false);
        Listen(ApplicationCMD.RELOCATE_SUCESS, CancelOperate);
    }

    /// <summary>Asked for again on its way out, it comes back.</summary>
    protected override void OnData()
    {
        if (IsOpen && isLeaving) Slide(leaving: false);
    }

    protected override void OnClose()
    {
        base.OnClose();

        // Another window has closed this one, and the main interface would stay away for good.
        if (!isLeaving) NotificationManager.Instance.Notify(ApplicationCMD.Relocate_MainUITween, true);
        NotificationManager.Instance.Notify(ApplicationCMD.CANCLE_RELOCATE);
    }

    private void CancelOperate()
    {
        if (!isLeaving) Slide(leaving: true);
    }

    private void Slide(bool leaving)
    {
        isLeaving = leaving;
        NotificationManager.Instance.Notify(ApplicationCMD.Relocate_MainUITween, leaving);
        topTween.onFinished = leaving ? Close : null;
        foreach (var tween in (UTweenPosition[])[topTween, bottomTween])
        {
            tween.SetReverse(leaving);
            tween.Play();
        }
    }
}
