namespace Tessaroon.Server;

/// <summary>A player's tarot cards of one day.</summary>
internal sealed class Spread
{
    /// <summary>The City Hall is high enough, and the client has been told.</summary>
    public bool IsOffered { get; set; }

    public int Day { get; set; }

    public long GemsGained { get; set; }

    /// <summary>The latest choice, which is kept over night as a proposal.</summary>
    public List<int> Choice { get; set; } = [];

    /// <summary>For each place on the table the reward that has turned up there, or 0. Empty until the day's choice is made.</summary>
    public List<int> Cards { get; set; } = [];

    public bool IsShuffled { get; set; }

    internal int Round => Day / TarotPools.DaysOfARound;

    internal int Turned => Cards.Count(card => card > 0);

    internal int Keys => GemLadder.Of(TarotPools.KeyPrices, GemsGained).Finished - Turned;

    public static Spread Of(Player player)
    {
        var spread = player.Get<Spread>();
        if (spread.Day < player.Today())
        {
            spread.Day = player.Today();
            spread.GemsGained = 0;
            spread.IsShuffled = false;
            spread.Cards.Clear();
        }

        return spread;
    }

    public DActivityTarot Describe() => new()
    {
        dayEndTime = Calendar.StartOf(Day + 1),
        isStart = IsShuffled ? 1 : 0,
        useFlopCount = Turned,
        costKeys = Turned,
        gainKeys = Keys,
        dayGainDiamond = GemsGained,
        broadCount = 0,
        selectSns = Cards.Count > 0 ? [.. Choice] : [],
        openSns = [.. Cards],
    };
}
