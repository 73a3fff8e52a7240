namespace Tessaroon.Client;

/// <summary>One request to join, with its two answers.</summary>
public sealed class AllianceApplyItemScript : Component
{
    [Child(".")] private readonly GameButton GameButton_Item = null!;
    [Child("Head")] private readonly PlayerHead head = null!;
    [Child("Image_RaidsHead")] private readonly Image Image_RaidsHead = null!;
    [Child("Text_Name")] private readonly Text Text_Name = null!;
    [Child("Text_Request")] private readonly Text Text_Request = null!;
    [Child("GameButton_Reject")] private readonly GameButton GameButton_Reject = null!;
    [Child("GameButton_Accept")] private readonly GameButton GameButton_Accept = null!;

    private long applicantId;
    private Action? m_CallBack;

    [Uncalled]
    public static AllianceApplyItemScript GetAllianceApplyItem(SceneObject parent) =>
        CellTemplates.Add<AllianceApplyItemScript>(GameUINames.AllianceApplyItem, parent);

    public void InitUI(AllianceMemberRequestInfo request, Action callback)
    {
        applicantId = request.Id;
        m_CallBack = callback;
        head.Show(request.IconId, request.AvatarInfo, request.Level);
        CommonUtil.SetPlayerMedalImg(Image_RaidsHead, CommonUtil.CalculateMedalLv(request.RaidsScore));
        Text_Name.Value = ChatWords.Name(request.Name);
        Text_Request.Value = AllianceWords.Plain(request.RequestDesc);
    }

    protected override void OnAwake()
    {
        GameButton_Item.Clicked += () => m_CallBack?.Invoke();
        GameButton_Accept.Clicked += () => Answer(AllianceModel.Instance.CSLeagueRequestAccept);
        GameButton_Reject.Clicked += () => Answer(AllianceModel.Instance.CSLeagueRequestReject);
    }

    private void Answer(Action<long, long> send) => send(applicantId, AllianceModel.Instance.MyAllianceInfo.Id);
}
