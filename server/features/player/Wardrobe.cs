namespace Tessaroon.Server;

/// <summary>The backgrounds, portraits and pins that a player has earned, beyond those that everybody may wear.</summary>
public sealed class Wardrobe
{
    /// <summary>By row of <see cref="ConfHeadPhoto"/>, when it came.</summary>
    public Dictionary<int, long> Owned { get; set; } = [];
}
