namespace Tessaroon.Client;

/// <summary>The member who has earned most for a side, if anybody has.</summary>
public sealed class WarBestMember : Component
{
    [Child("Content")] private readonly SceneObject Rect_Member = null!;
    [Child("Content/Head")] private readonly PlayerHead head = null!;
    [Child("Content/ImageTrophiesLv")] private readonly Image ImageTrophiesLv = null!;
    [Child("Content/Text_Name")] private readonly Text Text_MemberName = null!;
    [Child("Content/Points/Text")] private readonly Text Text_MemberPoint = null!;
    [Child("Text_NoData")] private readonly SceneObject Rect_MemberNoData = null!;

    public void Show(AllianceWarResultInfo side)
    {
        Rect_Member.Active = side.MemberId > 0;
        Rect_MemberNoData.Active = side.MemberId < 1;
        head.Show(side.MemberIconId, side.MemberAvatarInfo, side.MemberLevel);
        CommonUtil.SetPlayerMedalImg(ImageTrophiesLv, CommonUtil.CalculateMedalLv(side.MemberTrophies));
        Text_MemberName.Value = side.MemberName;
        Text_MemberPoint.Value = NumHelper.ToNumberString(side.MemberPoint);
    }
}
