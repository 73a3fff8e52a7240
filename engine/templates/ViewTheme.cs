namespace Tessaroon.Engine;

/// <summary>What all templates share.</summary>
public sealed class ViewTheme
{
    internal static ViewTheme Read(IAssetFiles files, string name, byte[] xml) => new();
}
