namespace Tessaroon.Rows;

/// <summary>Attack, defence and health, or a factor for each. Decimal, so that cutting to whole numbers is exact.</summary>
internal readonly record struct HeroStats(decimal Attack, decimal Defence, decimal Health)
{
    public static HeroStats operator *(HeroStats a, HeroStats b) => new(a.Attack * b.Attack, a.Defence * b.Defence, a.Health * b.Health);
}
