namespace Tessaroon.Client;

/// <summary>The officers' menu: settings, labels and requests, each grey for a rank that lacks its right.</summary>
[Window(WindowType.Window_AllianceOption, "Window_Alliance/Window_AllianceOption", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_AllianceOptionScript : AllianceSideWindow
{
    private static readonly (int Window, AllianceJurisdiction Right)[] Entries =
    [
        (WindowType.Window_AllianceOptionStting, AllianceJurisdiction.AllianceSetting),
        (WindowType.Window_AllianceOptionLabel, AllianceJurisdiction.AllianceSetting),
        (WindowType.Window_AllianceApplyForList, AllianceJurisdiction.Invite),
    ];

    [Child("Rect_Menu/Items")] private readonly GameButton[] buttons = null!;
    [Child("Rect_Menu/Items/Item3/Num")] private readonly RedDot Rect_RequestNum = null!;

    protected override bool IsForMembers => true;

    protected override void OnInit()
    {
        base.OnInit();
        foreach (var (button, entry) in buttons.Zip(Entries))
        {
            button.Clicked += () => OpenFrom(Id, null, entry.Window, null);
            button.onUnEnableClick += () => AllianceNotificationModel.Instance.ShowErrorTip(AllianceError.Error7);
        }
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.ALLIANCE_UPDATE, UpdateView);
        UpdateView();
    }

    private void UpdateView()
    {
        foreach (var (button, entry) in buttons.Zip(Entries)) button.SetButtonEnable(Model.IsHaveJurisdiction(entry.Right));
        Rect_RequestNum.RefreshPoint(Model.MyAllianceData.GetMemberRequestCount());
    }
}
