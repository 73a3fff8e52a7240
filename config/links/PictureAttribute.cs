namespace Tessaroon.Config;

/// <summary>The column names pictures, which readers look for in these icon sets in turn.</summary>
public sealed class PictureAttribute(params string[] iconSets) : LinkAttribute
{
    public IReadOnlyList<string> IconSets => iconSets;
}
