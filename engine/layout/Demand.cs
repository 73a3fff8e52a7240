namespace Tessaroon.Engine;

/// <summary>The room that something asks for along one axis. <see cref="Flexible"/> weighs its share of what is left over.</summary>
internal readonly record struct Demand(float Min, float Preferred, float Flexible = 0)
{
    public static Demand Exactly(float length) => new(length, length);

    public static Demand Max(Demand a, Demand b) =>
        new(Math.Max(a.Min, b.Min), Math.Max(a.Preferred, b.Preferred), Math.Max(a.Flexible, b.Flexible));

    public static Demand operator +(Demand a, Demand b) => new(a.Min + b.Min, a.Preferred + b.Preferred, a.Flexible + b.Flexible);
}
