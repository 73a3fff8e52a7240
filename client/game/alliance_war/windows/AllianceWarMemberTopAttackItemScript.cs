namespace Tessaroon.Client;

/// <summary>A member of either side in the ranking of a war. A tap shows the player.</summary>
public sealed class AllianceWarMemberTopAttackItemScript : Component
{
    [Child(".")] private readonly GameButton GameButton_Item = null!;
    [Child("Side")] private readonly Image Image_Bg = null!;
    [Child("Text_Rank")] private readonly Text Text_Rank = null!;
    [Child("Head")] private readonly PlayerHead head = null!;
    [Child("ImageTrophiesLv")] private readonly Image Image_TrophiesLv = null!;
    [Child("Text_Name")] private readonly Text Text_Name = null!;
    [Child("Text_Point")] private readonly Text Text_Point = null!;

    private Action? m_Callback;

    public void SetData(int index, AllianceWarInfo war, WarMemberInfo member, Action? callback)
    {
        m_Callback = callback;
        Image_Bg.SetSprite(
            IconType.Alliance, member.AllianceCampType == CampType.Enemy ? "Ui_alliance war_frame_015" : "Ui_alliance war_frame_014");
        Text_Rank.Value = $"{index + 1}";
        head.Show(member.IconId, member.AvatarInfo, member.Level);
        CommonUtil.SetPlayerMedalImg(Image_TrophiesLv, CommonUtil.CalculateMedalLv(member.Trophies));
        Text_Name.Value = member.Name;
        Text_Point.Value = $"{(int)war.GetMemberPoint(member.Id)}";
    }

    protected override void OnAwake() => GameButton_Item.Clicked += () => EventHelper.Do(m_Callback);
}
