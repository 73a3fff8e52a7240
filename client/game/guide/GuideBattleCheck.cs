namespace Tessaroon.Client;

/// <summary>Starts the fight of a guide's step and opens the battle screen. In the first tutorial the server takes no part in it.</summary>
public sealed class GuideBattleCheck
{
    private const int FirstTeam = 1, None = -1, FramesBeforeScreen = 2;

    private int _toBattleGuideId, _toBattleLevelId;

    /// <summary>The step whose fight is on its way; below 1 for none.</summary>
    public int toBattleGuideId => _toBattleGuideId;

    public void Open()
    {
        Close();
        NotificationManager.Instance.Add(ApplicationCMD.BEFORE_BATTLEUT, LoadAssetBeforeBattle);
    }

    public void Close()
    {
        _toBattleGuideId = None;
        NotificationManager.Instance.Remove(ApplicationCMD.BEFORE_BATTLEUT, LoadAssetBeforeBattle);
    }

    /// <returns>Whether a fight is on its way.</returns>
    public bool CheckToBattle(int guideId)
    {
        if (_toBattleGuideId > 0) return true;
        return ConfGuideClient.Get(guideId) is { jumpId: > 0 } row && (CheckToLocalBattle(row) || CheckToNetBattle(row));
    }

    public bool CheckToLocalBattle(ConfGuideClient row)
    {
        if (!GuideManager.Instance.IsForceGuide || !Arm(row)) return false;
        LoadAssetBeforeBattle();
        return true;
    }

    public bool CheckToNetBattle(ConfGuideClient row)
    {
        if (GuideManager.Instance.IsForceGuide || !Arm(row)) return false;
        Net.Send(new CSStageLevelBattleNew { teamId = FirstTeam, levelId = _toBattleLevelId }, true);
        return true;
    }

    public void LoadAssetBeforeBattle()
    {
        if (_toBattleGuideId <= 0) return;
        BattlePreLoadRes.preLoadRes(
            EditTeamNewModel.Instance.LastPveAttackTeamId, _toBattleLevelId, StartUtRotation, null, handleOnLoadAssetFinished, false);
    }

    public void StartUtRotation(float progress, int failCount) { }

    /// <summary>Without its assets or its start message the fight does not open.</summary>
    public void handleOnLoadAssetFinished(bool isSucceed)
    {
        var step = _toBattleGuideId;
        var level = _toBattleLevelId;
        if (step <= 0) return;
        if (!isSucceed || !TakeFight(level))
        {
            Close();
            GuideManager.Instance.OnFightRefused();
            return;
        }

        GuideManager.Instance.SetGuideId(step);
        if (ScreenManager.IsOpen(ScreenType.BATTLE_SCREEN)) ScreenManager.HideScreen(ScreenType.BATTLE_SCREEN);
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Optimized, blocking: false);
        EngineUtil.SetFrameOut(FramesBeforeScreen, BattleManager.Instance.OpenScreen);
    }

    /// <summary>The server's fight has been taken by now. A local one is made here, with the first team and always the same seed.</summary>
    private static bool TakeFight(int level)
    {
        if (!GuideManager.Instance.IsForceGuide) return true;
        if (GuideOfflineManager.Instance.GetSCStageLevelBattle(FirstTeam, level) is not { info: not null } start) return false;
        start.seed = start.serverSeed = level;
        start.isFirst = true;
        start.battleTeam = new() { battleHero = [.. HeroesOfFirstTeam()] };
        BattleServerModel.Instance.TakeLevel(start, isLocal: true);
        return true;
    }

    private static IEnumerable<DBattleHero> HeroesOfFirstTeam() =>
        from position in TeamData.Positions
        let hero = EditTeamNewModel.Instance.GetTeamData(FirstTeam).GetHeroData(position)
        where hero is not null
        select FighterCards.RecordOf(new() { position = position, hero = hero.DContractHero });

    private bool Arm(ConfGuideClient row)
    {
        if (ConfGuideJump.Get(row.jumpId) is not { turnToDungeonId: > 0 and var level }) return false;
        _toBattleGuideId = row.sn;
        _toBattleLevelId = level;
        return true;
    }
}
