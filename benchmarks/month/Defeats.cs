using Tessaroon.Config;

namespace Tessaroon.Benchmarks;

/// <summary>What a player remembers of lost levels: nobody tries the hopeless, nor the same again and again with the same team.</summary>
internal sealed class Defeats
{
    private const int Patience = 3;

    private readonly Dictionary<int, (int Power, int Times)> byLevel = [];

    public int InThisVisit { get; private set; }

    public void BeginVisit() => InThisVisit = 0;

    public void Add(int level, int power)
    {
        InThisVisit++;
        var (before, times) = byLevel.GetValueOrDefault(level);
        byLevel[level] = (power, before == power ? times + 1 : 1);
    }

    public bool Include(int level) => byLevel.ContainsKey(level);

    public bool AllowsTrying(ConfLevelInfo level, int power)
    {
        if (power < 0.6 * FightWishes.PowerAsked(level)) return false;
        var (before, times) = byLevel.GetValueOrDefault(level.sn);
        return times == 0 || power > 1.03 * before || (times < Patience && InThisVisit < Patience);
    }
}
