namespace Tessaroon.Client;

/// <summary>The current war: its stage, both sides, the attacks so far and what the player can still do.</summary>
public sealed partial class AllianceWarInfo(AllianceData allianceData)
{
    /// <summary>Whether the player takes part in wars.</summary>
    public bool JoinWar { get; private set; }

    /// <summary>Names the war. The seats of the map are stored under it.</summary>
    public string BattleUID { get; private set; } = "";

    public AllianceWarStage WarStage { get; private set; }

    /// <summary>When the stage should end, in the server's Unix milliseconds. The next stage begins when the server says so.</summary>
    public long EndTime { get; private set; }

    public bool IsEndTime => EndTime < Now;
    public WarButtleInfo MyWarButtleInfo { get; } = new(CampType.Own);
    public WarButtleInfo EnemyWarButtleInfo { get; } = new(CampType.Enemy);

    /// <summary>The row of the war's skill.</summary>
    public int SkillId { get; private set; }

    /// <summary>The player watches and cannot attack.</summary>
    public bool Spectator { get; private set; }

    /// <summary>The attacks that the player has left.</summary>
    public int CurEnergy { get; private set; }

    /// <summary>When the second half of the attacks comes, in the server's Unix milliseconds.</summary>
    public long NextCoverTime { get; private set; }

    /// <summary>1 for a victory, 2 for a defeat, else a draw.</summary>
    public int WinStatus { get; private set; }

    public int MaxEnergy => WarStage switch
    {
        not AllianceWarStage.BattleBegan => 0,
        _ when Now < NextCoverTime => WarRules.Attacks,
        _ => 2 * WarRules.Attacks,
    };

    public Sprite? SkillSprite => GameIcon.Of(IconType.Alliance, ConfAllianceWarSkill.Get(SkillId)?.skillImage);

    public string SkillDesc => ConfAllianceWarSkill.Get(SkillId) is { } skill ? GameText.Of(skill.ruleDesc) : "";

    /// <summary>Victory, defeat or draw, in words.</summary>
    public string Outcome => GameText.Of(OutcomeKeyOf(WinStatus));

    private static long Now => PlayerInfoModel.Instance.CurrentTimestampMiSecond;

    public static string OutcomeKeyOf(int winStatus) => (WarOutcome)winStatus switch
    {
        WarOutcome.Won => "alliance_war_victory_txt",
        WarOutcome.Lost => "alliance_war_defeated_txt",
        _ => "alliance_war_draw_txt",
    };

    public void SCLeagueWarInit(SCLeagueWarInit message)
    {
        Clear();
        JoinWar = message.joinWar;
        if (message.battleUIDSpecified) BattleUID = message.battleUID ?? "";
        WarStage = (AllianceWarStage)message.warStatus;
        EndTime = message.nextTime;
        message.warInfos.ForEach(SetSide);
        ClearLogs();
        message.logs.ForEach(SetAllianceWarLog);
        SkillId = message.skillId;
        Spectator = message.spectator;
        CurEnergy = message.energy;
        NextCoverTime = message.nextCoverTime;
        WinStatus = message.winStatus;
        UpdateWarRedPoint();
    }

    public void SCLeagueWarUpdate(SCLeagueWarUpdate message)
    {
        if (message.battleUIDSpecified) BattleUID = message.battleUID ?? "";
        if (message.joinWarSpecified) JoinWar = message.joinWar;
        if (message.warStatusSpecified) WarStage = (AllianceWarStage)message.warStatus;
        if (message.nextTimeSpecified) EndTime = message.nextTime;
        if (message.warInfoChange) SetSides(message.warInfos);
        if (message.skillIdSpecified) SkillId = message.skillId;
        if (message.spectatorSpecified) Spectator = message.spectator;
        if (message.energySpecified) CurEnergy = message.energy;
        if (message.nextCoverTimeSpecified) NextCoverTime = message.nextCoverTime;
        if (message.winStatusSpecified) WinStatus = message.winStatus;
        if (message.clearLogs) ClearLogs();
        UpdateWarRedPoint();
        NotificationManager.Instance.Notify(ApplicationCMD.AllianceWarUpdate);
    }

    public void SCUpdateWarGrid(SCUpdateWarGrid message)
    {
        foreach (var record in message.grids)
        {
            MyWarButtleInfo.UpdateWarMemberInfo(record);
            EnemyWarButtleInfo.UpdateWarMemberInfo(record);
        }

        UpdateWarRedPoint();
    }

    public void SCDeleteWarGrid(SCDeleteWarGrid message)
    {
        foreach (var id in message.humanId)
        {
            MyWarButtleInfo.RemoveWarMemberInfo(id);
            EnemyWarButtleInfo.RemoveWarMemberInfo(id);
        }

        UpdateWarRedPoint();
    }

    /// <summary>The member of that id on either side.</summary>
    public WarMemberInfo? FindMember(long id) => MyWarButtleInfo.GetWarMemberInfo(id) ?? EnemyWarButtleInfo.GetWarMemberInfo(id);

    /// <summary>The members of both sides, who has earned most first, and among equals the strongest.</summary>
    public List<WarMemberInfo> GetWarAllMemberInfos() =>
    [
        .. MyWarButtleInfo.GetWarMemberInfos().Concat(EnemyWarButtleInfo.GetWarMemberInfos())
            .OrderByDescending(member => GetMemberPoint(member.Id)).ThenByDescending(member => member.TeamPower),
    ];

    /// <summary>Shows on the War tab that the player has something to do: to fill the defence team, or to attack.</summary>
    public void UpdateWarRedPoint()
    {
        var isWaited = !Spectator && WarStage switch
        {
            AllianceWarStage.BattleBefore => !HasDefenceTeam,
            AllianceWarStage.BattleBegan => CurEnergy > 0,
            _ => false,
        };
        RedDotManager.Instance.SetPoint(RedDotType.AllianceWar, isWaited ? 1 : 0);
    }

    /// <summary>A tip about the war's skill, below the button that was tapped.</summary>
    public void ExplainSkill(GameButton button)
    {
        if (ConfSkill.Get(SkillId) is not { } skill) return;
        TipManager.Instance.ShowCommonTip(GameText.Of(skill.name), SkillDesc, button.Transform.WorldPosition - Vector2.UnitY);
    }

    public static bool HasDefenceTeam => EditTeamNewModel.Instance.GetTeamData((int)TeamType.AllianceBattleDefTeam).TeamHeroIsFull();

    public void Clear()
    {
        JoinWar = false;
        WarStage = AllianceWarStage.None;
        Spectator = false;
        NextCoverTime = 0;
        SkillId = 0;
        CurEnergy = 0;
        EndTime = 0;
        MyWarButtleInfo.Clear();
        EnemyWarButtleInfo.Clear();
    }

    private void SetSides(List<DLeagueWarInfo> records)
    {
        if (records.Count == 0)
        {
            MyWarButtleInfo.Clear();
            EnemyWarButtleInfo.Clear();
        }

        records.ForEach(SetSide);
    }

    private void SetSide(DLeagueWarInfo record) =>
        (record.leagueId == allianceData.AllianceInfo.Id ? MyWarButtleInfo : EnemyWarButtleInfo).SetWarButtleInfo(record);
}
