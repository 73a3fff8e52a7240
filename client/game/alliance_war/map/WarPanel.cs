namespace Tessaroon.Client;

/// <summary>What lies over the war map: both alliances, their points, the stage with its clock, attacks left and the latest news.</summary>
public sealed class WarPanel : Component
{
    private const string Top = "Rect_Up/Rect_Consume/";
    private const int LastMinute = 60;

    [Child(Top + "Energy")] private readonly GameButton GameButton_Energy = null!;
    [Child(Top + "Energy/Text")] private readonly Text Text_Energy = null!;
    [Child(Top + "Text_EnergyTime")] private readonly Text Text_EnergyTime = null!;
    [Child(Top + "Text_Stage")] private readonly Text Text_Stage = null!;
    [Child(Top + "Text_Time")] private readonly Text Text_Time = null!;
    [Child(Top + "GameButton_Skill")] private readonly GameButton GameButton_Skill = null!;
    [Child(Top + "GameButton_Skill/Icon")] private readonly Image Image_Skill = null!;
    [Child(Top + "Sides")] private readonly WarSides sides = null!;
    [Child("Rect_Up/Rect_Log")] private readonly SceneObject Rect_Log = null!;
    [Child("Rect_Up/Rect_Log")] private readonly AllianceWarLogItemScript[] lines = null!;
    [Child("Rect_TeamWarning")] private readonly SceneObject Rect_TeamWarning = null!;
    [Child("Rect_Spectator")] private readonly SceneObject Rect_Spectator = null!;
    [Child("Rect_CountDownTime")] private readonly CountDownTime countdown = null!;

    private AllianceWarInfo war = null!;

    private static long Now => PlayerInfoModel.Instance.CurrentTimestampMiSecond;

    public void Show(AllianceWarInfo shown, bool hasGapInTeam)
    {
        war = shown;
        sides.Show(war);
        Text_Energy.Value = $"{war.CurEnergy}";
        Image_Skill.Sprite = war.SkillSprite;
        GameButton_Skill.SceneObject.Active = war.SkillSprite is not null;
        Rect_Spectator.Active = war.Spectator;
        Rect_TeamWarning.Active = hasGapInTeam;
        ShowNews();
        Tick();
    }

    public void ShowNews()
    {
        var news = war.AllianceWarLatestLogs;
        Rect_Log.Active = news.Count > 0;
        lines.Fill(news, (line, latest) => line.SetData(latest, ShowAllNews));
    }

    /// <summary>Brings all clocks up to date.</summary>
    public void Tick()
    {
        var isOn = war.WarStage == AllianceWarStage.BattleBegan && !war.IsEndTime;
        GameButton_Energy.SceneObject.Active = isOn && !war.Spectator;
        Text_Stage.Value = GameText.Of(StageKey);
        Text_Time.Value = war.WarStage switch
        {
            AllianceWarStage.BattleEnd => war.Outcome,
            AllianceWarStage.BattleBegan when war.IsEndTime => GameText.Of("event_quest_processing_txt"),
            AllianceWarStage.BattleBefore when war.IsEndTime => GameText.Of("alliance_war_start_soon"),
            AllianceWarStage.BattleBegan or AllianceWarStage.BattleBefore => TimeHelper.ToTimeText4(SecondsTo(war.EndTime)),
            _ => "",
        };
        var untilMore = isOn && !war.Spectator ? SecondsTo(war.NextCoverTime) : 0;
        Text_EnergyTime.Value = untilMore > 0 ? GameText.Of("alliance_war_more_attacks", TimeHelper.ToTimeText4(untilMore)) : "";
        CountLastMinute(isOn ? SecondsTo(war.EndTime) : 0);
    }

    protected override void OnAwake()
    {
        GameButton_Energy.Clicked += () => SignTip.Show(GameButton_Energy.Transform, "alliance_war_energy_title", "alliance_war_energy_desc");
        GameButton_Skill.Clicked += () => war.ExplainSkill(GameButton_Skill);
    }

    /// <summary>The countdown stands still while the map is closed, so it begins anew.</summary>
    protected override void OnDisable() => countdown.SceneObject.Active = false;

    private static int SecondsTo(long time) => (int)((time - Now) / 1000);

    private string StageKey => war.WarStage switch
    {
        AllianceWarStage.BattleBefore => "alliance_war_preparation_title",
        AllianceWarStage.BattleBegan when !war.IsEndTime => "alliance_war_time_of_war_title",
        _ => "alliance_war_finish_title",
    };

    private static void ShowAllNews() => WindowManager.ShowWindow(WindowType.Window_AllianceWarAttackInfo);

    /// <summary>The widget counts by itself from then on, and hides at 0.</summary>
    private void CountLastMinute(int seconds)
    {
        var isLast = seconds is > 0 and <= LastMinute;
        if (countdown.SceneObject.Active == isLast) return;
        if (isLast) countdown.SetTime(seconds);
        countdown.SceneObject.Active = countdown.Enabled = isLast;
    }
}
