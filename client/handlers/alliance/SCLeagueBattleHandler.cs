namespace Tessaroon.Client;

/// <summary>Hands the messages of the alliance's war to <see cref="AllianceModel"/>, and the heroes who have attacked to the teams.</summary>
public sealed class SCLeagueBattleHandler : MessageHandler
{
    private static AllianceModel Model => AllianceModel.Instance;

    [Receives]
    public void OnSCLeagueWarInit(SCLeagueWarInit message)
    {
        Model.SCLeagueWarInit(message);
        EditTeamNewModel.Instance.SetAllianceWarAtkTeamUsedHero(message.heroRecord);
    }

    [Receives]
    public void OnSCLeagueWarUpdate(SCLeagueWarUpdate message)
    {
        Model.SCLeagueWarUpdate(message);
        if (message.heroRecordChange) EditTeamNewModel.Instance.SetAllianceWarAtkTeamUsedHero(message.heroRecord);
    }

    [Receives]
    public void OnSCAddWarLog(SCAddWarLog message) => Model.SCAddWarLog(message);

    [Receives]
    public void OnSCUpdateWarGrid(SCUpdateWarGrid message) => Model.SCUpdateWarGrid(message);

    [Receives]
    public void OnSCDeleteWarGrid(SCDeleteWarGrid message) => Model.SCDeleteWarGrid(message);

    [Receives]
    public void OnSCSetJoinWar(SCSetJoinWar message) => Model.SCSetJoinWar(message);

    [Receives]
    public void OnSCLockTarget(SCLockTarget message) => Model.SCLockTarget(message);

    [Receives]
    public void OnSCAttackTarget(SCAttackTarget message) => Model.SCAttackTarget(message);

    [Receives]
    public void OnSCAttackTargetMovie(SCAttackTargetMovie message) => Model.SCAttackTargetMovie(message);

    [Receives]
    public void OnSCLeagueWarBattle(SCLeagueWarBattle message)
    {
        BattleServerModel.Instance.OnStartAnswered();
        Model.SCLeagueWarBattle(message);
    }

    [Receives]
    public void OnSCLeagueWarReward(SCLeagueWarReward message) => Model.SCLeagueWarReward(message);

    [Receives]
    public void OnSCCanAttackTarget(SCCanAttackTarget message) => Model.SCCanAttackTarget(message);

    [Receives]
    public void OnSCObtainCountReward(SCObtainCountReward message) => Model.SCObtainCountReward(message);

    [Receives]
    public void OnSCReleaseLock(SCReleaseLock message) => Model.SCReleaseLock(message);

    [Receives]
    public void OnSCObtainChestReward(SCObtainChestReward message) => Model.SCObtainChestReward(message);
}
