namespace Tessaroon.Rules;

/// <summary>All that decides a fight before the first input. <see cref="FightStarts"/> reads it from a start message.</summary>
public sealed record FightStart(IReadOnlyList<FighterCard> Heroes, IReadOnlyList<IReadOnlyList<FighterCard>> Waves)
{
    /// <summary>The sleepwalkers' growing blows end a fight long before; this holds even if they could not hurt anybody.</summary>
    public const int MostMoves = 200;

    public BattleType Type { get; init; } = BattleType.Stage;
    public string Token { get; init; } = "";

    /// <summary>For the board.</summary>
    public int Seed { get; init; }

    /// <summary>For whom the sleepwalkers strike, and for critical blows.</summary>
    public int ServerSeed { get; init; }

    public IReadOnlyList<FightItem> Items { get; init; } = [];
    public IReadOnlyList<int> ColourWeights { get; init; } = [];
    public int FoeAttackPercent { get; init; } = 100;

    /// <summary>After so many moves the fight is over and not won.</summary>
    public int MoveLimit { get; init; } = MostMoves;

    /// <summary>The campaign level; 0 for other fights.</summary>
    public int LevelId { get; init; }

    /// <summary>The row of <see cref="ConfBattleMap"/> on which it is shown.</summary>
    public int Battlefield { get; init; }

    /// <summary>How many items, heroes and troops a win brings.</summary>
    public int Chests { get; init; }

    /// <summary>Makes a result that holds what it repeats of the start message.</summary>
    public Func<DBattleResult> Quote { get; init; } = () => new();
}
