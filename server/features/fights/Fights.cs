using System.Text.Json;

namespace Tessaroon.Server;

/// <summary>Begins and ends the fights of every <see cref="FightKind"/>. A player has one open fight at most.</summary>
public static class Fights
{
    /// <summary>Leaves the open fight, if there is one, and begins another.</summary>
    /// <param name="terms">Its class chooses the kind of fight, which gets it back at the end.</param>
    /// <param name="start">Takes what the fight costs, and makes its start message from a token and a seed. The message is sent.</param>
    public static void BeginFight(this Player player, object terms, Func<string, int, msg_base> start)
    {
        player.LeaveFight();
        var kind = player.Change.World.Registry.FightKinds.Values.Single(each => each.TermsType == terms.GetType());
        var token = Guid.NewGuid().ToString("N");
        var message = start(token, player.Dice.Next(int.MaxValue));
        player.Get<FightBook>().Open = new(token, kind.Type, MessageCodec.Write(message), JsonSerializer.Serialize(terms));
        if (kind.Patience is { } patience) player.SetTimer(new Lapse(), player.Now + (long)patience.TotalMilliseconds);
        player.Push(message);
    }

    /// <summary>Settles the open fight as lost without damage. Call it first in a request whose checks depend on that.</summary>
    /// <param name="isOverdue">Who has played on, and may have won, is then told so.</param>
    public static void LeaveFight(this Player player, bool isOverdue = false)
    {
        if (player.Get<FightBook>().Open is { } open) End(player, open, start => new Fight(start), isOverdue);
    }

    /// <inheritdoc cref="LeaveFight(Player, bool)"/>
    /// <param name="type">Fights of other types go on.</param>
    public static void LeaveFight(this Player player, BattleType type)
    {
        if (player.Get<FightBook>().Open?.Type == type) player.LeaveFight();
    }

    /// <summary>Closes the fight and gives the answer, which is kept for a result that comes again.</summary>
    /// <param name="judge">
    /// Gives the fight as it ended, or null if its result is not true. That is forgiven once a day; then the fight counts as left.
    /// </param>
    internal static SCBattleResult End(Player player, OpenFight open, Func<FightStart, Fight?> judge, bool isOverdue = false)
    {
        var book = player.Get<FightBook>();
        var kind = player.Change.World.Registry.FightKinds[open.Type];
        book.Open = null;
        player.CancelTimer(new Lapse());
        var start = kind.StartOf(open);
        var fight = judge(start);
        var answer = new SCBattleResult { result = fight is not null, battleType = (int)open.Type, win = fight is { IsWon: true } };
        if (fight is not null)
        {
            TakeItems(player, fight);
            kind.Settle(player, open, fight, answer);
        }
        else if (book.ForgaveOn != player.Today())
        {
            book.ForgaveOn = player.Today();
            answer.errorCode = (int)FightRefusal.NotTrue;
            kind.GiveBack(player, open);
        }
        else
        {
            // Whoever got the stake back each time could repeat a fight until it goes well.
            answer.errorCode = (int)FightRefusal.NotTrueAgain;
            kind.Settle(player, open, new Fight(start), answer);
        }

        if (isOverdue && answer.result)
        {
            answer.result = false;
            answer.errorCode = (int)FightRefusal.Overdue;
        }

        book.Keep(open.Token, answer);
        return answer;
    }

    private static void TakeItems(Player player, Fight fight)
    {
        foreach (var (item, used) in fight.ItemsUsed)
        {
            if (Math.Min(used, player.ItemCount(item)) is > 0 and var count) player.TakeItem(item, count);
        }
    }

    /// <summary>The open fight has waited long enough for its result.</summary>
    internal sealed record Lapse;
}
