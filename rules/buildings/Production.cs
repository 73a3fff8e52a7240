namespace Tessaroon.Rules;

/// <summary>One resource that a building makes, and how much of it can wait there.</summary>
public readonly record struct Production(int Resource, int PerHour, int Capacity)
{
    private const int Hour = 3600, Whole = 10_000;

    public static Production First(ConfBuilding row) => new(row.producesResource1, row.resource1PerHour, row.maxStoredResource1);

    public static Production Second(ConfBuilding row) => new(row.producesResource2, row.resource2PerHour, row.maxStoredResource2);

    /// <summary>What a building with one product makes. The inn has its beds in the first columns and its guests in the second.</summary>
    public static Production Of(ConfBuilding row) => row is { resource1PerHour: 0, resource2PerHour: > 0 } ? Second(row) : First(row);

    /// <summary>The row that says what this hero adds to a building.</summary>
    public static ConfHeroFunction? InCharge(ConfContractHero hero, IReadOnlyList<ConfHeroFunction> rows)
    {
        for (var i = 0; i < rows.Count; i++)
        {
            if (rows[i].star == hero.star && rows[i].relation == hero.relation) return rows[i];
        }

        return null;
    }

    public Production With(ConfHeroFunction? hero) => Raised(hero?.makeFood ?? 0);

    public Production With(ConfOutpostsAdd? lookouts) => Raised(100 * (lookouts?.star1MaxLevel ?? 0));

    /// <summary>While a relic is at work that names these resources.</summary>
    public Production DoubledFor(IEnumerable<int> resources) => resources.Contains(Resource) ? Raised(Whole) : this;

    /// <summary>The stock after so many seconds. One that is above the capacity already stays as it is.</summary>
    public int After(int stock, long seconds) => (int)Math.Max(stock, Math.Min(Capacity, stock + Math.Max(0, seconds) * PerHour / Hour));

    public float SecondsUntilFull(int stock) => PerHour < 1 ? 0 : Math.Max(0, Capacity - stock) * (float)Hour / PerHour;

    private Production Raised(int tenThousandths) => this with { PerHour = (int)((long)PerHour * (Whole + tenThousandths) / Whole) };
}
