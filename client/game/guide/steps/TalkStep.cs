namespace Tessaroon.Client;

/// <summary>Somebody speaks, and the player goes on.</summary>
internal sealed class TalkStep : GuideStep
{
    private readonly TapGuard guard = new();
    private readonly Window_GuideDialog dialog;

    public TalkStep(ConfGuideClient row, Window_GuideMask mask, Window_GuideDialog dialog)
        : base(row, mask)
    {
        this.dialog = dialog;
        dialog.SetDialog(row);
        guard.Arm();
        IsPlayersTurn = dialog.IsOpen();
        if (!IsPlayersTurn) Trouble = "it has no words";
    }

    /// <summary>The first tap completes the words. The second half of a double tap must not turn a page that nobody has read.</summary>
    public override bool TakesNext => guard.Passes() && !dialog.CompleteWords();

    public override bool TakesSkip => guard.Passes();
}
