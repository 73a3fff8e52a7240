namespace Tessaroon.Client;

/// <summary>The folder of an <see cref="AssetType"/>, in which "{0}" stands for the asset's name, and its extension.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class AssetTypeInfoAttribute(string assetPath, string extension) : Attribute
{
    public string AssetPath { get; set; } = assetPath;
    public string Extension { get; set; } = extension;
}
