using System.Text.Json;

namespace Tessaroon.Server;

/// <summary>
/// What a feature says about its fights; <see cref="Registry.Fight"/> takes it. For each fight that <see cref="Fights.BeginFight"/> has
/// begun, either <c>Settle</c> or <c>GiveBack</c> is called, and only once.
/// </summary>
/// <typeparam name="TStart">The message that starts such a fight.</typeparam>
/// <typeparam name="TTerms">A record of what the feature must know at the end, such as the opponent. It is stored as JSON.</typeparam>
public abstract class FightKind<TStart, TTerms> : FightKind
    where TStart : msg_base, new()
{
    internal override Type TermsType => typeof(TTerms);

    internal override FightStart StartOf(OpenFight open) => Read(MessageCodec.Read<TStart>(open.Start));

    internal override void Settle(Player player, OpenFight open, Fight fight, SCBattleResult answer)
    {
        Settle(player, TermsOf(open), fight, answer);
        player.Did(new FightSettled(Type, answer.win, fight.HighestCombo));
    }

    internal override void GiveBack(Player player, OpenFight open) => GiveBack(player, TermsOf(open));

    /// <summary>Must read the message just as the client does, by <see cref="FightStarts"/>.</summary>
    protected abstract FightStart Read(TStart start);

    /// <summary>Pays and keeps what the fight has brought. The used items are taken already. It must not refuse.</summary>
    /// <param name="fight">As the server has played it. One that was left is not over; without a result it has no move at all.</param>
    /// <param name="answer">Has its <c>result</c>, <c>battleType</c> and <c>win</c>. Add the rest; it is sent afterwards.</param>
    protected abstract void Settle(Player player, TTerms terms, Fight fight, SCBattleResult answer);

    /// <summary>The result was not true, so the fight does not count: gives back what its start has cost. Happens once a day at most.</summary>
    protected abstract void GiveBack(Player player, TTerms terms);

    private static TTerms TermsOf(OpenFight open) => JsonSerializer.Deserialize<TTerms>(open.Terms)!;
}
