namespace Tessaroon.Client;

/// <summary>Waits for a tap on a button or a plot, and then for what the tap sets off.</summary>
internal class TapStep(ConfGuideClient row, Window_GuideMask mask) : PointingStep(row, mask)
{
    private const float SecondsToAnswer = 2;
    private const int MostTaps = 3;

    private GameButton? button;
    private HomeGrid? plot;
    private float tappedAt;
    private int taps;
    private bool awaitsAnswer, isOnPlot;

    /// <summary>A plot has answered when its list is open.</summary>
    public override bool IsOver =>
        taps > 0 && (Row.isClickToNext || (isOnPlot && WindowManager.IsOpen(WindowType.Window_ConstrustList)));

    /// <summary>A button can be deaf for a moment after it has appeared. Then the player may try again.</summary>
    public override void Update()
    {
        if (awaitsAnswer && (taps >= MostTaps || Time.Unscaled - tappedAt < SecondsToAnswer)) return;
        awaitsAnswer = false;
        base.Update();
    }

    protected override void Point(GuideTarget here)
    {
        PointAt(here.Place);
        button = here.Button;
        plot = here.Plot;
        isOnPlot = here.Plot is not null;
        plot?.AddClickCallBack(OnTapped);
        if (button is null) return;
        button.TriggerGuideID = Row.sn;
        button.IsBanFunction = IsBanned;
        button.onGuideClick += OnTapped;
    }

    protected override void LetGo()
    {
        base.LetGo();
        if (plot.IsAlive) plot.RemoveClickCallBack();
        if (button.IsAlive)
        {
            button.onGuideClick -= OnTapped;
            if (button.TriggerGuideID == Row.sn)
            {
                button.TriggerGuideID = 0;
                button.IsBanFunction = false;
            }
        }

        button = null;
        plot = null;
    }

    /// <summary>Covers the screen at once, so that a second tap reaches nothing.</summary>
    private void OnTapped()
    {
        taps++;
        awaitsAnswer = true;
        tappedAt = Time.Unscaled;
        Hide();
        Mask.CoverAll();
    }
}
