namespace Tessaroon.Client;

/// <summary>A file name with its loaded asset.</summary>
public sealed class AssetItem(string fileName, object? obj)
{
    public string FileName { get; set; } = fileName;
    public object? Obj { get; set; } = obj;
}
