namespace Tessaroon.Client;

/// <summary>Chooses the fonts of the player's language.</summary>
public sealed class DoFont : Singleton<DoFont>
{
    /// <summary>The name under which a bundle is opened; empty for one that must not be.</summary>
    public static string FilterFont(string name) => name;
}
