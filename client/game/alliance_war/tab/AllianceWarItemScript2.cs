namespace Tessaroon.Client;

/// <summary>A war whose sides are known: who is ahead, how long it goes on, and the way to its map.</summary>
public sealed class AllianceWarItemScript2 : WarStageCell
{
    [Child("Stage/Sides")] private readonly WarSides sides = null!;
    [Child("Stage/Rect_Time/Title")] private readonly Text Text_TimeTitle = null!;
    [Child("Stage/Rect_Time/Time")] private readonly Text Text_Time = null!;
    [Child("GameButton_Skill")] private readonly GameButton GameButton_Skill = null!;
    [Child("GameButton_Skill/Image_Skill")] private readonly Image Image_Skill = null!;
    [Child("GameButton_Skill/Text")] private readonly Text skill = null!;
    [Child("Rect_Participate")] private readonly SceneObject Rect_Participate = null!;
    [Child("Rect_Empty")] private readonly GameButton Rect_Empty = null!;
    [Child("GameButton_Battlefield")] private readonly GameButton GameButton_Battlefield = null!;

    protected override void UpdateView()
    {
        sides.Show(War);
        Rect_Participate.Active = War.Spectator;
        Rect_Empty.SceneObject.Active =
            War.WarStage == AllianceWarStage.BattleBefore && !War.Spectator && !AllianceWarInfo.HasDefenceTeam;
        Image_Skill.Sprite = War.SkillSprite;
        skill.Value = War.SkillDesc;
        GameButton_Skill.SceneObject.Active = War.SkillSprite is not null;
    }

    /// <summary>The next stage begins when the server says so, which may be a moment after the clock has run out.</summary>
    protected override void SetEndTime()
    {
        var (title, time) = War switch
        {
            { WarStage: AllianceWarStage.BattleBefore, IsEndTime: false } => ("alliance_war_start_in", TimeLeft),
            { WarStage: AllianceWarStage.BattleBefore } => ("alliance_war_start_in", GameText.Of("alliance_war_start_soon")),
            { WarStage: AllianceWarStage.BattleBegan, IsEndTime: false } => ("alliance_war_end_in", TimeLeft),
            { WarStage: AllianceWarStage.BattleBegan } => ("alliance_war_finish", GameText.Of("event_quest_processing_txt")),
            _ => ("alliance_war_finish", War.Outcome),
        };
        Text_TimeTitle.Value = GameText.Of(title);
        Text_Time.Value = time;
    }

    protected override void OnAwake()
    {
        base.OnAwake();
        GameButton_Skill.Clicked += () => War.ExplainSkill(GameButton_Skill);
        Rect_Empty.Clicked += EditDefenceTeam;
        GameButton_Battlefield.Clicked += () =>
        {
            if (!AllianceModel.Instance.WarCloseTip()) JumpManager.Instance.EnterWarScreen(isMask: true, isBattle: false);
        };
    }
}
