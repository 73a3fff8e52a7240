using System.Collections;

namespace Tessaroon.Client;

/// <summary>The end of a fight. Closing it by any means leads off the battle screen, unless another screen is coming already.</summary>
public abstract class FightResultWindow : UIWindow
{
    /// <summary>The window comes up while the player still taps the fight, and those taps must not lead past it.</summary>
    private readonly TapGuard guard = new(seconds: 0.6f);

    /// <summary>The fight that is left with the window. Null when the result is of an earlier session.</summary>
    protected Fight? Ended { get; private set; }

    public override bool IsAutoClose => false;

    public override void OnBack()
    {
        if (guard.Passes()) Leave();
    }

    protected internal override bool OnTapBeside() => !guard.Passes();

    /// <summary>Leads to where the fight was begun.</summary>
    protected abstract void GoBack();

    protected override void OnOpen()
    {
        base.OnOpen();
        guard.Arm();
        Ended = FightEnding.ShownFight;
    }

    protected override void OnClose()
    {
        base.OnClose();
        SoundManager.Instance.PlayMusic(SoundManager.BackgroundMusic);
        if (Ended is not null) RunTimer.Instance.StartRoutine(LeaveWhenAlone(Ended));
        Ended = null;
    }

    protected void OnTap(GameButton button, Action action) => button.Clicked += () =>
    {
        if (guard.Passes()) action();
    };

    protected void Leave() => LeaveBy(GoBack);

    /// <summary>Over the battle screen the window stays until the way to the next one has closed it, behind the black.</summary>
    protected void LeaveBy(Action way)
    {
        if (BlackTransitionsManager.IsChangingScreen) return;
        if (Ended is not null && Ended == FightEnding.ShownFight) way();
        else Close();
    }

    /// <summary>Opens a window on the screen that is coming.</summary>
    protected static void AfterArrival(Action go)
    {
        MessageQueueManager.Instance.IsWindowComing = true;
        RunTimer.Instance.StartRoutine(Await());

        IEnumerator Await()
        {
            var session = Session.Instance;
            yield return Wait.NextFrame;
            yield return Wait.Until(() => !BlackTransitionsManager.IsChangingScreen && !IsComing(WindowType.Window_ChapterInfo));
            if (session != Session.Instance) yield break;
            MessageQueueManager.Instance.IsWindowComing = false;
            go();
        }

        static bool IsComing(int window) => WindowManager.IsActive(window) && !WindowManager.IsOpen(window);
    }

    /// <summary>If all windows were closed because another screen is coming, that screen is the one to show.</summary>
    private IEnumerator LeaveWhenAlone(Fight ended)
    {
        yield return Wait.NextFrame;
        yield return Wait.Until(() => WindowManager.CurrentWindow < 0 || HasGone());
        if (!HasGone()) GoBack();

        bool HasGone() => ended != FightEnding.ShownFight || BlackTransitionsManager.IsChangingScreen;
    }
}
