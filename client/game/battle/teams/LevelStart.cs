namespace Tessaroon.Client;

/// <summary>Asks the server for the fight of a level, and opens the battle screen when it has come.</summary>
internal sealed class LevelStart : Singleton<LevelStart>, ISessionState
{
    public static FightOffer? OfferOf(ConfLevelInfo? level) => level is null ? null : new(teamId => Instance.AskFor(level, teamId))
    {
        Energy = EnergyType.PveEnergy,
        Price = level.energy,
        Power = int.TryParse(level.enemyPower, out var power) ? power : 0,
        FoeElements = [.. level.bossList.Concat(level.enemyList).Select(monster => ConfMonster.Get(monster)?.relation ?? 0)],
    };

    public void OnSessionEnded() => StopWaiting();

    /// <summary>The answer may come after the window that asked has gone, and the fight is paid for by then.</summary>
    private void AskFor(ConfLevelInfo level, int teamId)
    {
        StopWaiting();
        NotificationManager.Instance.Add(ApplicationCMD.BEFORE_BATTLEUT, Open);
        BattleServerModel.Instance.AskForStart(new CSStageLevelBattle { teamId = teamId, levelId = level.sn });
    }

    private void StopWaiting() => NotificationManager.Instance.Remove(ApplicationCMD.BEFORE_BATTLEUT, Open);

    private void Open()
    {
        if (BattleServerModel.Instance.Fight?.Start.Type != BattleType.Stage) return;
        StopWaiting();
        BattleManager.Instance.OpenScreen();
    }
}
