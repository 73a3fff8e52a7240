namespace Tessaroon.Engine;

/// <summary>Hands out assets by path. A template that is being loaded gets its theme, pictures and figures from here.</summary>
public interface IAssetSource
{
    /// <summary>The same object each time, for as long as the source keeps it. Null if it is missing, or broken and logged.</summary>
    /// <param name="path">Without extension, in any letter case: "GameAssets/Views/Window_Bag/Window_Bag".</param>
    object? Load(string path, AssetKind kind);
}
