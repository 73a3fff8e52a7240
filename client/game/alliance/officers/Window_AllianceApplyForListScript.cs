namespace Tessaroon.Client;

/// <summary>The players who ask to join. A row goes when the server says that its request has been dealt with.</summary>
[Window(WindowType.Window_AllianceApplyForList, "Window_Alliance/Window_AllianceApplyForList", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_AllianceApplyForListScript : AllianceSideWindow
{
    [Child("Text_Null")] private readonly SceneObject Text_Null = null!;
    [Child("GameButton_OK")] private readonly GameButton GameButton_OK = null!;
    [Child("ScrollViewLoop_AllianceApplyForList")] private readonly RecyclingList list = null!;

    protected override bool IsForMembers => true;

    protected override void OnInit()
    {
        base.OnInit();
        GameButton_OK.Clicked += GoBack;
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.ALLIANCE_UPDATE, initUI);
        initUI();
    }

    private void initUI()
    {
        var requests = Model.MyAllianceData.GetAllianceMemberRequestInfos();
        Text_Null.Active = requests.Count == 0;
        list.Show<AllianceMemberRequestInfo, AllianceApplyItemScript>(requests, (row, request, _) =>
            row.InitUI(request, () => Window_RaidPlayerInfo.OpenFromAlliance(Id, Data, request.Id)), fromTop: false);
    }
}
