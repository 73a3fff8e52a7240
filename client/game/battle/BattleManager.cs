namespace Tessaroon.Client;

/// <summary>Says whether a battle runs, opens its screen, and tells others how it goes.</summary>
public sealed partial class BattleManager : Singleton<BattleManager>, ISessionState
{
    /// <summary>The board takes input for the first time.</summary>
    public event Action<Fight>? Began;

    /// <summary>The player, or Auto, has made an input.</summary>
    public event Action<FightInput>? Played;

    /// <summary>The screen has shown the end of the fight, or the player has left it. A server's answer is still to come.</summary>
    public event Action<Fight>? Ended;

    /// <summary>From the start message until the server has answered the result.</summary>
    public bool IsInBattle { get; set; }

    public bool isFledBattle { get; set; }

    /// <summary>While a guide explains the fight, Auto rests and the screen gives no hints of its own.</summary>
    public bool IsGuided { get; set; }

    /// <summary>Shows the fight that <see cref="BattleServerModel"/> has taken last, in place of the screen and all windows.</summary>
    public void OpenScreen()
    {
        if (BattleServerModel.Instance.Fight is not { Start: var start }) return;
        var data = new Dictionary<string, object> { ["Data"] = start.LevelId, ["battleType"] = (int)start.Type };
        JumpManager.Instance.EnterBattleScreen(data);
    }

    public void OnSessionEnded() => IsInBattle = isFledBattle = IsGuided = false;

    internal void OnBegan(Fight fight)
    {
        BattleLogReport.AddListener();
        BattleLogReport.OnBattleStartReadyLogger(Host.Current.DataFolder);
        BattleLogReport.LoggerCallBack($"{fight.Start.Type}, level {fight.Start.LevelId}, seed {fight.Start.Seed}");
        Began.Raise(fight);
    }

    internal void OnPlayed(FightInput input)
    {
        BattleLogReport.LoggerCallBack($"{input.Type} {input.First} {input.Second}");
        Played.Raise(input);
    }

    internal void OnEnded(Fight fight)
    {
        var unwon = fight.IsOver ? "Lost" : "Left";
        BattleLogReport.LoggerCallBack(fight.IsWon ? "Won" : unwon);
        BattleLogReport.RemoveListener();
        Ended.Raise(fight);
    }
}
