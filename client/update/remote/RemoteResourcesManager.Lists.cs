using System.Globalization;
using System.Text;

namespace Tessaroon.Client;

// What the server offers, and what of it is on this device.
public sealed partial class RemoteResourcesManager
{
    private string _downLoadServerAddr = "";
    private string _OnLineFileListVersion = "1";

    private static string StoredCopy => $"{Paths.outerRootDir}/{Paths.addFileList}";

    /// <summary>Fetches the list. If none arrives that can be read, the copy on the device holds and the next start asks again.</summary>
    public void InitFileList(string downloadServerAddr, string onLineVersion)
    {
        LoadLocalFileList();
        _downLoadServerAddr = downloadServerAddr;
        _OnLineFileListVersion = onLineVersion;
        Http.Send(this, StartRequests.ToService($"{downloadServerAddr}assets/{Paths.addFileList}"), FileListCallBack);
    }

    public void ReadLocalFileList(string downloadServerAddr)
    {
        LoadLocalFileList();
        _downLoadServerAddr = downloadServerAddr;
        ReadFileListAdd(ReadCopy());
    }

    private static RemoteFileList? Parse(string text)
    {
        try
        {
            return RemoteFileList.Parse(text);
        }
        catch (InvalidDataException exception)
        {
            EngineLog.Warning($"The list of optional content cannot be used: {exception.Message}");
            return null;
        }
    }

    private static RemoteFileList ReadCopy()
    {
        string[] copies = [StoredCopy, $"{Paths.innerResourcesPath}/assets/{Paths.addFileList}"];
        return copies.Where(File.Exists).Select(CFileSytem.ReadAStringFile).Select(Parse).FirstOrDefault(copy => copy is not null) ?? new();
    }

    private static string PathOf(string bundle) => $"{Paths.outerResourcesPath}/{bundle}";

    private void FileListCallBack(HttpCall call)
    {
        if (call.State != HttpState.Finished) Log.Info("FileListCallBack--------------timeout");
        if (!call.IsOk || Parse(call.Text) is not { } fetched)
        {
            Log.Info($"Read FileList from local because net {(call.State == HttpState.Finished ? call.Status : call.State)}");
            ReadFileListAdd(ReadCopy());
            return;
        }

        var isStored = UpdateFiles.Try(StoredCopy, () => SafeFile.Write(StoredCopy, Encoding.UTF8.GetBytes(call.Text)));
        if (isStored && int.TryParse(_OnLineFileListVersion, CultureInfo.InvariantCulture, out var version))
        {
            GlobalConstants.FileListVersion = version;
            GameUpdateManager.SaveGameVersionConfig();
        }

        Log.Info("Read FileList from cdn");
        ReadFileListAdd(fetched);
    }

    private void ReadFileListAdd(RemoteFileList next)
    {
        list = next;
        var outdated = list._remoteABFileToMd5
            .Where(sum => _localRemoteABFileToMd5.TryGetValue(sum.Key, out var held) && held.Md5 != sum.Value)
            .ToList();
        outdated.ForEach(sum => DeleteLocalABFile(sum.Key));
        if (outdated.Count > 0) FlushLocalFileList();

        _filesNeedDownLoad = new(list.InGroupOrder.Where(bundle => !SingleRemoteAbFileIsInLocal(bundle)));
        exit = false;
        EventHelper.Do(OnClientStartDownLoad);
    }

    /// <summary>A bundle that somebody has deleted counts as missing, or it would never come again.</summary>
    private void LoadLocalFileList() =>
        _localRemoteABFileToMd5 = FileLists.ReadLocal(Paths.localFileList).Where(entry => File.Exists(PathOf(entry.Key))).ToDictionary();

    private void UpdateLocalFileList(string ab, string md5)
    {
        // The table may have been cleared during the download, and the file must not lose what it names.
        LoadLocalFileList();
        _localRemoteABFileToMd5[ab] = new(md5, new FileInfo(PathOf(ab)).Length);
        FlushLocalFileList();
    }

    private void FlushLocalFileList() => FileLists.WriteLocal(Paths.localFileList, _localRemoteABFileToMd5);

    private void DeleteLocalABFile(string abFile)
    {
        _localRemoteABFileToMd5.Remove(abFile);
        CFileSytem.DeleteFile(PathOf(abFile));
    }
}
