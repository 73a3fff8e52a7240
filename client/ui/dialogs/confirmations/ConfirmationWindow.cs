namespace Tessaroon.Client;

/// <summary>What the confirmation windows share: they spring up, fit their text, and are told all by one record.</summary>
public abstract class ConfirmationWindow<TParam> : UIWindow where TParam : struct
{
    protected const int AboveWindows = 24, AboveRaisedWindows = 29;

    [Child(".")] private readonly QuestionBox box = null!;
    [Child("Bg", Optional = true)] private readonly Image? shade = null;

    private Colour shadeColour;
    private int askedInFrame;

    public override bool IsAutoClose => false;

    /// <summary>The record of the latest opening.</summary>
    protected TParam Asked { get; private set; }

    /// <summary>The button that pays may appear under a finger that is still tapping the button that opened the question.</summary>
    protected QuestionGuard PayGuard { get; } = new();

    /// <summary>The sorting order to which the navigator's backdrop is lifted while this is open.</summary>
    protected virtual int? BackdropOrder => null;

    protected static Colour PriceColour(long owned, long price) => owned < price ? UIColor.red3 : Colour.White;

    public override void OnBack() => Leave();

    /// <summary>Buttons keep their distance from the foot, however high the box is.</summary>
    protected static void MoveTo(GameButton button, float x) =>
        button.Transform.LocalPosition = button.Transform.LocalPosition with { X = x };

    protected override bool Takes(object data) => data is TParam;

    protected internal override bool OnTapBeside()
    {
        Leave();
        return true;
    }

    /// <summary>What the cross does, and with it the back key: it may bring back the window whose place the question has taken.</summary>
    protected virtual void Leave() => Close();

    /// <summary>Gives its action to the button that pays, or does what cannot be undone.</summary>
    protected void OnYes(GameButton yes, Action action) => yes.Clicked += () =>
    {
        if (PayGuard.Passes()) action();
    };

    protected sealed override void OnInit()
    {
        Effect = new ScaleBackEffect();
        shadeColour = shade?.Colour ?? default;
        bindingData();
    }

    // An open window that is asked for again only gets the data, and must show the new question with it.
    protected sealed override void OnData()
    {
        Asked = Data as TParam? ?? default;
        askedInFrame = Time.FrameCount;
        PayGuard.Arm();
        RunTimer.Instance.AddUpdate(ArmUntilDrawn, WhileOpen);
        initUI();
    }

    protected sealed override void OnOpen()
    {
        base.OnOpen();
        if (BackdropOrder is { } order) WindowNavigator.AddCanvas(order);
    }

    // A lifted backdrop already dims all that lies behind.
    protected sealed override void OnLaterOpen() =>
        shade?.Colour = BackdropOrder is not null && WindowNavigator.IsDimming ? shadeColour.WithAlpha(0) : shadeColour;

    protected sealed override void OnClose()
    {
        base.OnClose();
        if (BackdropOrder is not null) WindowNavigator.RemoveCanvas();
    }

    /// <summary>Gives the buttons their actions, once.</summary>
    protected abstract void bindingData();

    protected abstract void initUI();

    protected void Say(string? title, string? message) => box.Say(title, message);

    protected void RunOrClose(Action? action)
    {
        if (action is null) Close();
        else EventHelper.Do(action);
    }

    protected void CloseAndRun(Action? action)
    {
        Close();
        EventHelper.Do(action);
    }

    /// <summary>A weak machine draws a question some time after it has opened, and taps reach it before.</summary>
    private void ArmUntilDrawn()
    {
        PayGuard.Arm();

        // What is known before that may be about a frame without the question.
        if (Time.FrameCount > askedInFrame + 1 && !Atlas.HasHeldBack) RunTimer.Instance.OnUpdate -= ArmUntilDrawn;
    }
}
