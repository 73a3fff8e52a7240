namespace Tessaroon.Client;

/// <summary>All that an award cell shows.</summary>
/// <param name="Weight">The chance in thousandths.</param>
public record struct AwardItemInfo(int Type, int Id, long Num, int Weight = 0, float Scale = 1, int ShowType = 0);
