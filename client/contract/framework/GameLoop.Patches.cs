/*
 * Start-up steps that wait for nothing: the first calls its callback directly, the second runs the
 * hook.
 */
namespace Tessaroon.Client;

public sealed partial class GameLoop
{
    public void InitLoadAssetMode(Action? onLoadAssetModeFinished) => EventHelper.Do(onLoadAssetModeFinished);

    public void LoadInitAsset() => initFirstExcelTableData();

    /// <summary>Left for a patch to fill.</summary>
    public void initFirstExcelTableData() { }
}
