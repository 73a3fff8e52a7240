/*
 * Supplies the update base class with the addresses and local paths of the table files and their
 * lists. Both methods that build a path from a file name send it through Checked first, which
 * throws for a name of the wrong form.
 */
using System.Text.RegularExpressions;

namespace Tessaroon.Client;

/// <summary>Updates the table files from the content server.</summary>
public sealed partial class ExcelDataUpdateManager : HotUpdateManagerBase<ExcelDataUpdateManager>
{
    public override string UpdateToLocalFileListPath => Paths.updateConfigFileList;
    public override string RemoteFileListUrl => $"{RemoteRoot}/{Paths.configFileList}";

    private static CPathManager Paths => CPathManager.Instance;

    /// <summary>
    /// The anchors demand that the whole name fits: "skill_1.bytes" passes, while
    /// "../skill_1.bytes" fails on its dots and slash. Unlike $, \z also refuses a line break at
    /// the end.
    /// </summary>
    [GeneratedRegex(@"\A[A-Za-z0-9_]+\.bytes\z")]
    private static partial Regex TableFileName { get; }

    /// <summary>
    /// No slash is put between the first two parts, so one of them must bring any that is needed.
    /// </summary>
    private string RemoteRoot => $"{DownloadServer}{Paths.remoteConfigRootDir}/{GlobalConstants.ClientVersion}/{CPathManager.Platform}";

    public override string DownloadUrl(string fileName) => $"{RemoteRoot}/{Paths.configSaveDir}/{Checked(fileName)}";

    public override string GetPersistentPath(string fileName) => $"{Paths.outerRootDir}/{Paths.configSaveDir}/{Checked(fileName)}";

    private static string Checked(string fileName) =>
        TableFileName.IsMatch(fileName) ? fileName : throw new InvalidDataException($"\"{fileName}\" is not the name of a table file");
}
