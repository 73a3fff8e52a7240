using System.Collections;

namespace Tessaroon.Client;

/// <summary>
/// What follows the result of one <c>battleType</c>. Every class that derives from it is found by itself and keeps no state.
/// A kind of fight without one ends in the result window and leads home.
/// </summary>
public class FightEnding(BattleType type)
{
    private static readonly Dictionary<int, FightEnding> Known = Implementations.Of<FightEnding>().ToDictionary(ending => (int)ending.Type);

    /// <summary>The fight that has ended on the battle screen. Null elsewhere: a result may be from an earlier session.</summary>
    public static Fight? ShownFight => ScreenManager.IsOpen(ScreenType.BATTLE_SCREEN) ? BattleServerModel.Instance.Fight : null;

    public BattleType Type => type;

    public static FightEnding Of(int battleType) => Known.GetValueOrDefault(battleType) ?? new((BattleType)battleType);

    /// <summary>What the fight is about is gone. The battle screen then ends it at once.</summary>
    public virtual bool IsPointless => false;

    /// <summary>Changes the models by a result that the server has taken.</summary>
    public virtual void Apply(SCBattleResult result) { }

    /// <summary>Opens the result window. A win of an earlier session waits until the player is in the game; a defeat is left out.</summary>
    public virtual void Show(SCBattleResult result)
    {
        var shown = Window_BattleResultScript.Param.Of(result, BattleServerModel.Instance.IsFirst);
        if (ShownFight is not null) WindowManager.ShowWindow(WindowType.Window_BattleResult, shown);
        else if (result.win) RunTimer.Instance.StartRoutine(ShowWhenIn(shown));
    }

    /// <summary>Says why a result does not count. On the battle screen that is a dialog, and the screen stays until it is closed.</summary>
    public void Refuse(FightRefusal reason)
    {
        if (ShownFight is { } fight)
        {
            Window_TwiceNotarizeScript.Tell(GameText.Of("result_refused"), GameText.Of(WhyNot(reason)));
            RunTimer.Instance.StartRoutine(LeaveWhenRead(fight));
        }
        else
        {
            TipManager.Instance.ShowErrorTip(WhyNot(reason));
        }
    }

    /// <summary>Takes the player off the battle screen, which stays until another is shown.</summary>
    /// <param name="levelId">0 unless a level was fought.</param>
    public virtual void Leave(int levelId) => JumpManager.Instance.EnterHomeScreen(isMask: true, isHideAllWindow: true);

    /// <summary>The text key and the icon of the button that only leaves.</summary>
    public virtual (string TextKey, string Icon) WayBack(int levelId) => ("result_to_city", "City");

    /// <summary>The orange button of the result window; null for none.</summary>
    public virtual WayOn? Onward(Window_BattleResultScript.Param result) => null;

    /// <summary>The key of the text that says why a result does not count.</summary>
    protected virtual string WhyNot(FightRefusal reason) => reason switch
    {
        FightRefusal.NotTrue => "result_not_true",
        FightRefusal.NotTrueAgain or FightRefusal.NoMember => "result_not_true_again",
        FightRefusal.TooLate => "result_too_late",
        FightRefusal.Overdue => "result_overdue",
        _ => "result_unknown",
    };

    private IEnumerator LeaveWhenRead(Fight fight)
    {
        yield return Wait.Until(() => !WindowManager.IsActive(WindowType.Window_TwiceNotarize));
        if (fight == ShownFight && !BlackTransitionsManager.IsChangingScreen) Leave(fight.Start.LevelId);
    }

    private static IEnumerator ShowWhenIn(Window_BattleResultScript.Param shown)
    {
        var session = Session.Instance;
        int[] screens = [ScreenType.HOME_SCREEN, ScreenType.SELECT_GATE, ScreenType.SELECT_GATE_S2, ScreenType.SELECT_GATE_S3];
        yield return Wait.Until(() => session != Session.Instance || screens.Any(ScreenManager.IsOpen));
        if (session == Session.Instance) WindowManager.ShowWindow(WindowType.Window_BattleResult, shown);
    }
}
