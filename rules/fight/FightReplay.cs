namespace Tessaroon.Rules;

/// <summary>Judges a client's result by playing its events again.</summary>
public static class FightReplay
{
    // Each move can come with five skills and a change of target before each input; items add a few.
    private const int MostEvents = 16 * FightStart.MostMoves;

    /// <summary>
    /// The fight as it ended or was left, if playing the events gives the very same result, member for member; else null.
    /// Read win, damage, health and items from the fight. Only the times are taken from the client's result.
    /// </summary>
    public static Fight? Judge(FightStart start, DBattleResult? claimed)
    {
        if (claimed?.token is null || claimed.waves.Count > Math.Max(1, start.Waves.Count)) return null;
        if (claimed.waves.Sum(wave => (long)wave.events.Count) > MostEvents) return null;

        var fight = new Fight(start);
        foreach (var reported in claimed.waves.SelectMany(wave => wave.events))
        {
            if (FightInput.Of(reported) is not { } input || !fight.Play(input, reported.eventTime)) return null;
        }

        var truth = FightReport.Of(fight, claimed.useTime);
        return MessageCodec.Write(claimed).AsSpan().SequenceEqual(MessageCodec.Write(truth)) ? fight : null;
    }
}
