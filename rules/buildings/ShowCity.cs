namespace Tessaroon.Rules;

/// <summary>Two cities that scenes and the server's console share, as keys of <see cref="ConfBuilding"/> by plot.</summary>
public static class ShowCity
{
    /// <summary>The plot of the grown city on which a builder is at work.</summary>
    public const int BusyPlot = 1011;

    /// <summary>What a new player owns: City Hall, pantry and farm.</summary>
    public static IReadOnlyDictionary<int, int> New { get; } = new Dictionary<int, int> { [1001] = 101, [1003] = 301, [1004] = 601 };

    /// <summary>Every type at least once, in all three stages of growth, within what City Hall 12 allows. Plot 1022 is free.</summary>
    public static IReadOnlyDictionary<int, int> Grown { get; } = new Dictionary<int, int>
    {
        [1001] = 112, [1002] = 910, [1003] = 310, [1004] = 609, [1005] = 1402, [1006] = 1705, [1007] = 210, [1008] = 510,
        [1009] = 709, [1010] = 807, [1011] = 206, [1012] = 1301, [1013] = 604, [1014] = 705, [1015] = 1006, [1016] = 409,
        [1017] = 1602, [1018] = 1110, [1019] = 1501, [1020] = 2006, [1021] = 611, [1023] = 1802, [1024] = 1201, [1025] = 204,
        [1026] = 802,
    };
}
