/*
 * Holds one record of asset names grouped by type, read from its JSON file at Init or at first
 * use. AddAssetLoadTypeItem takes type and name from a path, adds them to the record and writes
 * the whole file again. The JSON helpers below also serve other files and downloads.
 */
using System.Text.Json;

namespace Tessaroon.Client;

/// <summary>Keeps the names of downloaded assets by type in a file.</summary>
public sealed class AssetLoadTypeManager : Singleton<AssetLoadTypeManager>
{
    public const string assetLoadTypeDataName = "AssetLoadTypeData.txt";

    private AssetLoadTypeData? data;

    private AssetLoadTypeData Data => data ??= Read();

    /// <exception cref="JsonException">The file is broken; the record stays as it was.</exception>
    public void Init() => data = Read();

    /// <summary>
    /// This is the live list, so changes to it are written with the next save.
    /// </summary>
    public List<AssetLoadTypeItem> GetAssetLoadTypeDataList() => Data.AssetLoadTypeItemList;

    /// <param name="path">Its second part names the type, its last the asset.</param>
    public void AddAssetLoadTypeItem(string? path)
    {
        // At least three parts are needed: "assets/gameui/windows/a" gives the folder "gameui" and
        // the name "a".
        if (path?.Split('/') is not [_, var folder, .., var name] || TypeOf(folder) is not { } type)
        {
            Log.Error($"下载的资源路径错误===={path}");
            return;
        }

        if (GetAssetLoadTypeItemNames(type) is null) Data.AssetLoadTypeItemList.Add(new() { AssetType = type });
        // Names are compared without regard to case, so the first spelling stays. The line above
        // has made sure that the type has an entry.
        if (!GetIsBeAssetLoadTypeItemName(type, name)) GetAssetLoadTypeItemNames(type)!.Add(name);
        SaveAssetLoadTypeData();
    }

    public List<string>? GetAssetLoadTypeItemNames(AssetType type) =>
        Data.AssetLoadTypeItemList.Find(item => item.AssetType == type)?.StringNames;

    public bool GetIsBeAssetLoadTypeItemName(AssetType type, string name) =>
        GetAssetLoadTypeItemNames(type)?.Contains(name, StringComparer.OrdinalIgnoreCase) ?? false;

    public void SaveAssetLoadTypeData() => objectToJsonFile(assetLoadTypeDataName, Data);

    /// <summary>
    /// A missing file gives null, while broken JSON throws.
    /// </summary>
    public T? jsonFileToObject<T>(string path) where T : class =>
        AppPersistentDataPathFileHelper.GetLocalFile(path) is { } json ? JsonSerializer.Deserialize<T>(json) : null;

    public void objectToJsonFile(string path, object obj) =>
        AppPersistentDataPathFileHelper.CreateLocalFile(path, JsonSerializer.SerializeToUtf8Bytes(obj));

    public void downObjectForJson<T>(string path, Action<T?>? onFinished, Action<string>? onError) => Http.Get(this, path, call =>
    {
        // A failed call without an error text is described by its status, such as "Status 404".
        if (call.Succeeded) EventHelper.Do(onFinished, JsonSerializer.Deserialize<T>(call.Text));
        else EventHelper.Do(onError, call.Error is "" ? $"Status {call.Status}" : call.Error);
    });

    /// <summary>
    /// The cast to a nullable type makes an unknown folder give null; without it FirstOrDefault
    /// would answer the enum's zero value.
    /// </summary>
    private static AssetType? TypeOf(string folder) => folder == "exceldata" ? AssetType.ExcelDataBytesFile
        : Enum.GetValues<AssetType>().Cast<AssetType?>()
            .FirstOrDefault(type => folder.Equals($"{type}", StringComparison.OrdinalIgnoreCase));

    private AssetLoadTypeData Read() => jsonFileToObject<AssetLoadTypeData>(assetLoadTypeDataName) ?? new();
}
