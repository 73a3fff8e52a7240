namespace Tessaroon.Server;

/// <summary>One <c>battleType</c>. Features derive from <see cref="FightKind{TStart, TTerms}"/>.</summary>
public abstract class FightKind
{
    private protected FightKind() { }

    public abstract BattleType Type { get; }

    /// <summary>How long a result may take before the fight counts as left. Null waits for it until the player begins another.</summary>
    public virtual TimeSpan? Patience => TimeSpan.FromMinutes(15);

    internal abstract Type TermsType { get; }

    internal abstract FightStart StartOf(OpenFight open);

    internal abstract void Settle(Player player, OpenFight open, Fight fight, SCBattleResult answer);

    internal abstract void GiveBack(Player player, OpenFight open);
}
