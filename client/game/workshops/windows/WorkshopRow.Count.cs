namespace Tessaroon.Client;

// Plus and minus change the ledger at once. The server hears of each tap, of every tenth repeat of a hold, and of its end.
public abstract partial class WorkshopRow
{
    private const int RepeatsPerRequest = 10;

    private Action<WorkshopLedger?>? onAdjusting;

    /// <summary>A button is held and repeats, until it is let go or has opened a window.</summary>
    private bool isRepeating;

    protected virtual bool CanAdjust => true;

    /// <summary>The keys of the question before the last unit is taken off, and of the button that leaves all as it is.</summary>
    protected abstract (string Title, string Info, string GoOn) StopQuestion { get; }

    /// <summary>The window that shows what one more unit lacks.</summary>
    protected abstract int LackWindow { get; }

    private int Places => BatchTime.MostUnits - Ledger.Units - Ledger.ReadyCount;

    private int Room => Math.Max(0, Math.Min(Ledger.Affordable, Places));

    protected abstract void SendCount(int count);

    /// <summary>A button that is held while the page closes never tells of its end.</summary>
    protected override void OnDisable()
    {
        if (isRepeating) Send();
        isRepeating = false;
    }

    /// <param name="step">Says whether it has changed the batch.</param>
    private void OnPress(string name, Func<bool> step)
    {
        var button = Part<UIButton>(name)!;
        button.Clicked += () =>
        {
            if (Step()) Send();
        };
        button.onPress += (isHeld, repeat) =>
        {
            if (repeat == 1) isRepeating = true;
            if (!isRepeating) return;
            isRepeating = isHeld && Step();
            if (isRepeating ? repeat % RepeatsPerRequest == 1 : repeat != 1) Send();
        };

        bool Step() => CanAdjust && Ledger.Units > 0 && step();
    }

    private void Send()
    {
        if (CanAdjust && Ledger.Units > 0) SendCount(Ledger.Units);
    }

    private bool AddOne()
    {
        if (Room > 0) return Change(-1);
        if (Places < 1) TipManager.Instance.ShowErrorTip("refusal_workshop_full");
        else WindowManager.ShowWindow(LackWindow, Ledger);
        return false;
    }

    private bool RemoveOne()
    {
        if (Ledger.Units < 2) ShowWindowTwiceNotarize(StopQuestion.Title, StopQuestion.Info, "stop_crafting_btn_001", Stop);
        else if (!Ledger.IsTokenMax()) return Change(1);
        else ShowWindowTwiceNotarize("remove_from_queue_title_001", "remove_from_queue_desc_001", "remove_from_queue_btn_001", Remove);
        return false;

        void Stop()
        {
            onAdjusting!(null);
            SendCount(0);
        }

        // Units may have been finished while the question stood.
        void Remove()
        {
            if (Ledger.Units > 1 && Change(1)) Send();
        }
    }

    private bool Change(int state)
    {
        onAdjusting!(Ledger);
        Ledger.Change(state);
        ShowCountdown();
        return true;
    }

    private void ShowWindowTwiceNotarize(string titleId, string infoId, string cancelId, Action onCancel)
    {
        WindowManager.ShowWindow(WindowType.Window_TwiceNotarize, new Window_TwiceNotarizeScript.Param(
            GameText.Of(titleId), GameText.Of(infoId), NotarizeAc: Hide, CancelAc: Act,
            NotarizeID: StopQuestion.GoOn, CancelID: cancelId));

        static void Hide() => WindowManager.HideWindow(WindowType.Window_TwiceNotarize);

        void Act()
        {
            Hide();
            onCancel();
        }
    }
}
