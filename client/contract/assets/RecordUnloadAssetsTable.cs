namespace Tessaroon.Client;

/// <summary>Where a view may note what it has loaded. It keeps nothing: instances and icon sets count their own holds.</summary>
public sealed class RecordUnloadAssetsTable
{
    public void AddUnloadSprite(IconType icontype, string spriteName) { }

    public void AddUnloadSprite(string atlasName, string spriteName) { }

    public void AddUnloadAssetItem(LoadAssetItem item) { }

    public void UnloadAll() { }
}
