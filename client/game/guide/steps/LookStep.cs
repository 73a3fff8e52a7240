namespace Tessaroon.Client;

/// <summary>Explains something that is only to be looked at, or just says a few words. The player goes on by a button.</summary>
internal sealed class LookStep : PointingStep
{
    private readonly TapGuard guard = new();
    private readonly bool hasTarget;
    private bool isShown;

    public LookStep(ConfGuideClient row, Window_GuideMask mask)
        : base(row, mask)
    {
        hasTarget = row.type == (int)eGuideType.BlackBgTextGuideTarget;
        if (ConfGuideDialog.Get(row.dialogId) is null) Trouble = "it has no words";
    }

    /// <summary>The second half of a double tap must not pass over words that nobody has read.</summary>
    public override bool TakesNext => IsPlayersTurn && guard.Passes();

    protected override bool IsToTap => false;

    /// <summary>In a fight nobody reads while the tokens fly.</summary>
    protected override bool MayShow =>
        !ScreenManager.IsOpen(ScreenType.BATTLE_SCREEN) || Screen_Battle.Director is { TakesInput: true };

    public override void Update()
    {
        if (hasTarget) base.Update();
        else if (!isShown && MayShow) Say();
    }

    protected override void Point(GuideTarget here) => PointAt(here.Place);

    protected override void Say()
    {
        var words = ConfGuideDialog.Get(Row.dialogId)!;
        if (hasTarget) Mask.SetText3(words.msg, words.msgPosY, isBlack: true);
        else Mask.SetText2(words.msg, words.msgPosY, isBlack: true);
        Mask.SetSpeaker(words);
        guard.Arm();
        isShown = IsPlayersTurn = true;
    }
}
