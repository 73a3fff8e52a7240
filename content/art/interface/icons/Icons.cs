namespace Tessaroon.Art;

/// <summary>All icons. A new one is a field in the file of its group; All finds it.</summary>
public static partial class Icons
{
    public static IReadOnlyList<Icon> All =>
        field ??= [.. typeof(Icons).GetFields().Select(each => each.GetValue(null)).OfType<Icon>()];
}
