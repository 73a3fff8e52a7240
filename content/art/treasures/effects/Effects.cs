namespace Tessaroon.Art;

/// <summary>All effects. A new one is a field in the file of its group; All finds it.</summary>
public static partial class Effects
{
    private const int Small = 128, Large = 256;

    public static IReadOnlyList<EffectArt> All => field ??= [.. typeof(Effects).GetFields().Select(each => each.GetValue(null)).OfType<EffectArt>()];

    /// <summary>The blow of each element, in the order of the elements.</summary>
    public static IReadOnlyList<EffectArt> Skills => [Blaze, Splash, Thicket, Sunbeam, Snap];
}
