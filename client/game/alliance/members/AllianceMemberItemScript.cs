namespace Tessaroon.Client;

/// <summary>A member's row: place, face, name, rank and medals.</summary>
public sealed class AllianceMemberItemScript : Component
{
    [Child(".")] private readonly GameButton GameButton_Item = null!;
    [Child("Text_Rank")] private readonly Text Text_Rank = null!;
    [Child("Head")] private readonly PlayerHead head = null!;
    [Child("Text_Name")] private readonly Text Text_Name = null!;
    [Child("Line/Text_Type")] private readonly Text Text_Type = null!;
    [Child("ImageTrophiesLv")] private readonly Image ImageTrophiesLv = null!;
    [Child("Text_Trophies")] private readonly Text Text_Trophies = null!;

    /// <summary>Only the player's own alliance tells who is online.</summary>
    [Child("Line/ImageMemberOnline", Optional = true)] private readonly Image? ImageMemberOnline = null;

    private Action? onItemClick;

    public void SetData(int index, AllianceMemberInfo memberInfo, Action? callback)
    {
        onItemClick = callback;
        Text_Rank.Value = $"{index + 1}";
        head.Show(memberInfo.IconId, memberInfo.AvatarInfo, memberInfo.Level);
        Text_Name.Value = ChatWords.Name(memberInfo.Name);
        Text_Type.Value = AllianceWords.Rank(memberInfo.Type);
        CommonUtil.SetPlayerMedalImg(ImageTrophiesLv, CommonUtil.CalculateMedalLv(memberInfo.Trophies));
        Text_Trophies.Value = NumHelper.ToNumberString(memberInfo.Trophies);
        if (ImageMemberOnline is not { } lamp) return;

        var isOnline = AllianceModel.Instance.AllianceMemberOnlineStatus.ContainsKey(memberInfo.Id);
        lamp.SceneObject.Active = ApplicationModel.Instance.GetSwitch(SwitchConstants.LEAGUE_ONLINE_STATE_SPECIAL_CONTROL) != "1";
        lamp.SetSprite(IconType.Alliance, isOnline ? "Ui_alliance war_frame_023" : "Ui_alliance war_frame_022");
    }

    protected override void OnAwake() => GameButton_Item.Clicked += () => onItemClick?.Invoke();
}
