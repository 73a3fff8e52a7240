namespace Tessaroon.Rules;

/// <summary>An impact that stays on a fighter for some moves.</summary>
/// <param name="amount">Points for burning, healing and shields, else a percentage.</param>
internal sealed class Lasting(int type, int amount, int turns)
{
    public int Type => type;

    public int Amount { get; set; } = amount;

    public int Turns { get; set; } = turns;

    /// <summary>TakeBlows does not end before at least one blow has been taken.</summary>
    public bool IsWaiting { get; set; } = type == ImpactTypes.TakeBlows;

    public bool IsOver => Turns <= 0 && !IsWaiting;

    public bool IsTrouble => type is ImpactTypes.Burn or ImpactTypes.AttackDown or ImpactTypes.DefenceDown;
}
