namespace Tessaroon.Art;

/// <summary>A move as a kit knows it: where every bone stands at a share of the time. The kit eases through so many even steps.</summary>
public sealed record RigMove(string Name, float Seconds, bool Loops, int Steps, Func<float, IReadOnlyDictionary<string, SKMatrix>> Places)
{
    /// <summary>The share of the time at which a blow lands, if there is one.</summary>
    public float? Lands { get; init; }

    /// <summary>Slots that show another picture than their first.</summary>
    public IReadOnlyList<(string Slot, string Picture)> Shows { get; init; } = [];
}
