namespace Tessaroon.Client;

/// <summary>The plate that says who an alliance is: the player's own in its page, and the one looked at anywhere else.</summary>
public sealed class AllianceInfoScript(SceneObject root, int windowId) : UIInlineView(root, windowId)
{
    [Child("IconBg")] private readonly AllianceBanner banner = null!;
    [Child("Image_Bg1/Name")] private readonly Text Text_Name = null!;
    [Child("Image_Bg1/Desc")] private readonly Text Text_Desc = null!;
    [Child("Image_Bg1/Language")] private readonly GameButton GameButton_Language = null!;
    [Child("Image_Bg1/Language")] private readonly Image Image_Language = null!;
    [Child("Image_Bg1/Lables")] private readonly AllianceLabelItemScript[] AllianceLabelItems = null!;
    [Child("Image_Bg2/Leader")] private readonly Text Text_LeaderName = null!;
    [Child("Image_Bg2/Members")] private readonly Text Text_Members = null!;
    [Child("Image_Bg2/MembersButton")] private readonly GameButton GameButton_Members = null!;
    [Child("Image_Bg2/Score")] private readonly Text Text_Score = null!;
    [Child("Image_Bg2/ScoreButton")] private readonly GameButton GameButton_Score = null!;
    [Child("Image_Bg2/Entry/RequiredTrophies")] private readonly Text Text_RequiredTrophies = null!;
    [Child("Image_Bg2/Entry/Medal")] private readonly SceneObject medal = null!;
    [Child("Image_Bg2/Entry/Type")] private readonly Text Text_Type = null!;

    private readonly InfoType m_InfoType = windowId == WindowType.Window_Alliance ? InfoType.Self : InfoType.Other;

    public enum InfoType
    {
        Self = 0,
        Other = 1,
    }

    private bool IsOwn => m_InfoType == InfoType.Self;

    private AllianceInfo Alliance => IsOwn ? AllianceModel.Instance.MyAllianceInfo : AllianceModel.Instance.OtherAllianceInfo;

    public override void OnInit()
    {
        m_ViewRoot.Bind(this);
        GameButton_Language.Clicked += () =>
            SignTip.Show(GameButton_Language.Transform, "ui_tips_title_alliance_language", "ui_tips_content_alliance_language");
        GameButton_Score.Clicked += ExplainScore;
        GameButton_Members.Clicked += () => WindowManager.ShowWindow(WindowType.Window_AllianceJurisdictionExplain);
        GameButton_Members.SceneObject.Active = IsOwn;
    }

    public override void OnUpdateView()
    {
        var alliance = Alliance;
        banner.Show(alliance.IconBgId, alliance.IconId);
        Text_Name.Value = ChatWords.Name(alliance.Name);
        Text_Desc.Value = AllianceWords.Plain(alliance.Desc);
        Image_Language.Sprite = alliance.LanguageSprite;
        Image_Language.SceneObject.Active = Image_Language.Sprite is not null;
        foreach (var (index, chip) in AllianceLabelItems.Index())
        {
            chip.SetData(index, index < alliance.LabelList.Count ? ConfAllianceLabel.Get(alliance.LabelList[index]) : null);
            chip.SetState(selected: true);
        }

        Text_LeaderName.Value = GameText.Of("alliance_main_panel_leader_001", ChatWords.Name(alliance.LeaderName));
        Text_Members.Value = $"{GameText.Of("alliance_main_panel_members_001", alliance.CurMemberNum)}/{alliance.MaxMemberNum}";
        Text_Score.Value = GameText.Of("alliance_main_panel_score_001", NumHelper.ToNumberString(alliance.Score));
        Text_Type.Value = GameText.Of("alliance_main_panel_type_001", AllianceModel.Instance.GetAllianceTypeString(alliance.Type));
        Text_RequiredTrophies.Value =
            GameText.Of("alliance_main_panel_required_001", NumHelper.ToNumberString(alliance.RequiredTrophies));
        Text_RequiredTrophies.SceneObject.Active = alliance.RequiredTrophies > 0;
        medal.Active = alliance.RequiredTrophies > 0;
    }

    private void ExplainScore()
    {
        object[] shares = [.. new[] { Alliance.TotalMedals, Alliance.TitanScore, Alliance.WarScore }.Select(NumHelper.ToNumberString)];
        TipManager.Instance.ShowAllianceTip(
            GameText.Of("alliance_tips_title_001"), GameText.Of("alliance_score_tips_desc_artifact_001", shares),
            GameButton_Score.Transform.WorldPosition - Vector2.UnitY);
    }
}
