namespace Tessaroon.Client;

/// <summary>Shows the swap that Auto would make. Any move ends the step.</summary>
internal sealed class SwapStep : GuideStep
{
    private bool hasMoved;

    public SwapStep(ConfGuideClient row, Window_GuideMask mask)
        : base(row, mask) => BattleManager.Instance.Played += OnPlayed;

    public override bool IsOver => hasMoved;

    public override bool TakesNext => false;

    /// <summary>Waits until the note that says where the fight is has gone, because the words would cover it.</summary>
    public override void Update()
    {
        if (IsPlayersTurn || hasMoved || Screen_Battle.Director is not { TakesInput: true, ShowsNote: false } director) return;
        var move = AutoPlayer.BestMove(director.Fight);
        var first = director.CellAt(move.First).Transform;
        var gesture = move.Type == FightInputType.Swap
            ? GuideBattleData.Of(first, director.CellAt(move.Second).Transform).type
            : eGuideFingerOperate.Click;
        Mask.SetMask(first, isBlack: true, Vector2.One, isRayPenetration: true, gesture, isRaycast: true);
        Mask.SetHand(first, gesture);
        if (ConfGuideDialog.Get(Row.dialogId) is { } words)
        {
            Mask.SetText1(words.msg, words.msgPosY);
            Mask.SetSpeaker(words);
        }

        IsPlayersTurn = true;
    }

    public override void End() => BattleManager.Instance.Played -= OnPlayed;

    private void OnPlayed(FightInput input) => hasMoved = true;
}
