namespace Tessaroon.Server;

/// <summary>The latest titan of an alliance, and who has attacked it. <see cref="TitanCourse"/> lets its time pass.</summary>
internal sealed class TitanHunt
{
    public long AllianceId { get; set; }

    /// <summary>How many titans there were so far. It tells one from the next.</summary>
    public int Number { get; set; }

    /// <summary>A row of <see cref="ConfAllianceBoss"/>; 0 before the first.</summary>
    public int Titan { get; set; }

    /// <summary>Of the next titan.</summary>
    public int Stars { get; set; } = 1;

    public int Health { get; set; }

    public TitanStatus Status { get; set; } = TitanStatus.Up;

    /// <summary>When the titan gets away or, if none is up, when the next may get up.</summary>
    public long Until { get; set; }

    public long NeighboursAttackAt { get; set; } = long.MaxValue;

    public List<TitanHit> Hits { get; set; } = [];

    /// <summary>What the darts have counted for.</summary>
    public int DartHits { get; set; }

    internal bool IsUp => Titan != 0 && Status == TitanStatus.Up;

    internal ConfAllianceBoss Row => GameRows.Shipped.Get<ConfAllianceBoss>(Titan)!;

    internal ConfMonster Monster
    {
        get
        {
            var rows = GameRows.Shipped;
            return rows.Get<ConfMonster>(rows.Get<ConfLevelData>(Row.LevelDataId)!.boss1)!;
        }
    }

    /// <summary>The damage of each attacker, the most first; who was there first stands first among equals.</summary>
    internal List<(long PlayerId, int Damage)> Ranking() =>
    [
        .. from hit in Hits
           group hit.Damage by hit.PlayerId into own
           orderby own.Sum() descending
           select (own.Key, own.Sum()),
    ];
}
