namespace Tessaroon.Client;

// The start of a level's fight, and the result of every fight.
public sealed partial class SCBattleHandler
{
    /// <summary>Shows a result that the server has taken.</summary>
    public static void SCBattleResultSucceed(SCBattleResult msg) => FightEnding.Of(msg.battleType).Show(msg);

    /// <summary>Keeps what a result changes, such as a passed level, and shows nothing. False for a refused one.</summary>
    public static bool SetBattleResultData(SCBattleResult battleResult)
    {
        if (battleResult.result) FightEnding.Of(battleResult.battleType).Apply(battleResult);
        return battleResult.result;
    }

    /// <summary>A refusal comes with a tip of the server that says why.</summary>
    [Receives]
    public void OnSCStageLevelBattle(SCStageLevelBattle message)
    {
        BattleServerModel.Instance.OnStartAnswered();
        BattleServerModel.Instance.SCStageLevelBattle(message);
    }

    [Receives]
    public void OnSCBattleResult(SCBattleResult message)
    {
        if (!BattleServerModel.Instance.SCBattleResult(message)) return;
        if (SetBattleResultData(message))
        {
            SCBattleResultSucceed(message);
            return;
        }

        // An answer to an unknown token names no kind of fight.
        var type = FightEnding.ShownFight is { Start.Type: var shown } ? (int)shown : message.battleType;
        FightEnding.Of(type).Refuse((FightRefusal)message.errorCode);
    }

    [Receives]
    public void OnSCLastbattleTeam(SCLastbattleTeam message) => EditTeamNewModel.Instance.SCLastbattleTeam(message);

    // The local server sends none of these: gems revive nobody, the start takes the energy, and the server does its own checking.
    [Receives]
    public void OnSCResurrectBattle(SCResurrectBattle message) { }

    [Receives]
    public void OnSCUseBattleEnergy(SCUseBattleEnergy message) { }

    [Receives]
    public void OnSCBattleValidate(SCBattleValidate message) { }

    [Receives]
    public void OnSCBattleValidateResult(SCBattleValidateResult message) { }
}
