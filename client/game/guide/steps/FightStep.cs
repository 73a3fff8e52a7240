/*
 * Hands the player the turn at once and turns the end of the fight into IsOver or Trouble, which
 * GuideRun reads in its next update.
 */
namespace Tessaroon.Client;

/// <summary>Leaves the player alone until the fight is won.</summary>
internal sealed class FightStep : GuideStep
{
    private bool isWon;

    public FightStep(ConfGuideClient row, Window_GuideMask mask)
        : base(row, mask)
    {
        BattleManager.Instance.Ended += OnEnded;
        // Stays true, so GuideRun keeps its waiting time at 0 and a long fight never runs out of
        // patience.
        IsPlayersTurn = true;
    }

    public override bool IsOver => isWon;

    public override bool TakesNext => false;

    /// <summary>
    /// Without this the battle manager would go on calling a step that is over.
    /// </summary>
    public override void End() => BattleManager.Instance.Ended -= OnEnded;

    private void OnEnded(Fight fight)
    {
        isWon = fight.IsWon;
        if (!isWon) Trouble = "the fight was lost or left";
    }
}
