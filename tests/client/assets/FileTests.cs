/*
 * Checks how files are read from the download folder with a packaged backup folder behind it, and
 * how the names of downloaded assets are saved by type. The reading tests put real files in either
 * folder, call the helper and then take the logged errors, so that a fallback is checked together
 * with what it reports.
 */
using System.IO.Compression;

namespace Tessaroon.Client.Tests;

public sealed class FileTests : ClientTest
{
    private string Backup => Path.Combine(Host.DataFolder, "backup");

    /// <summary>
    /// 0x41 alone is the letter A. 0x41 0xC3 ends in a UTF-8 lead byte without its continuation, so
    /// the download counts as damaged, one error is logged and the packaged text is returned.
    /// </summary>
    [Theory]
    [InlineData(null, "packaged", 0)]
    [InlineData(new byte[] { 0x41 }, "A", 0)]
    [InlineData(new byte[] { 0x41, 0xC3 }, "packaged", 1)]
    public void A_text_is_the_downloaded_one_unless_that_is_missing_or_damaged(byte[]? downloaded, string text, int errors)
    {
        FileHelper.WriteAllText($"{Backup}/lists/a.txt", "packaged");
        if (downloaded is not null) FileHelper.WriteBytes(CFileSytem.RelativePathToOutterPath("lists/a.txt"), downloaded);

        Assert.Equal(text, CFileSytem.ReadAStringFileWithBackup("lists/a.txt", Backup));
        Assert.Equal(errors, TakeErrors().Length);
    }

    [Fact]
    public void A_damaged_compressed_file_falls_back_and_one_that_is_nowhere_answers_404()
    {
        Assert.Null(CFileSytem.ReadBinaryFileWithBackup("a.bytes", out var code, Backup));
        Assert.Equal(404, code);
        // The stream must be disposed before the read, because deflate writes its last block only
        // then.
        using (var packed = new DeflateStream(AppPersistentDataPathFileHelper.CreateLocalFile("backup/a.bytes"), CompressionLevel.Fastest))
            packed.Write([1, 2, 3]);
        // The low three bits of 0xFF announce a final block of the reserved type 3, which deflate
        // does not allow, so unpacking this copy fails.
        FileHelper.WriteBytes(CFileSytem.RelativePathToOutterPath("a.bytes"), [0xFF, 0xFF]);

        Assert.Equal([1, 2, 3], CFileSytem.ReadBinaryFileWithBackup("a.bytes", out _, Backup));
        Assert.StartsWith("read binary file error1 a.bytes", Assert.Single(TakeErrors()));
    }

    [Theory]
    [InlineData("../a.txt")]
    [InlineData("lists/../../a.txt")]
    [InlineData(@"..\a.txt")]
    [InlineData("/a.txt")]
    public void A_name_that_leaves_its_folder_is_refused(string name)
    {
        // This file lies one level above the backup folder, where "../a.txt" would find it if the
        // name were let through.
        FileHelper.WriteAllText($"{Host.DataFolder}/a.txt", "secret");

        Assert.False(CFileSytem.WriteAStringFile(name, "spoilt"));
        Assert.Equal("", CFileSytem.ReadAStringFileWithBackup(name, Backup));
        Assert.Throws<ArgumentException>(() => AppPersistentDataPathFileHelper.DeleteFile(name));
        Assert.All(TakeErrors(), error => Assert.Contains("leaves its folder", error));
    }

    [Fact]
    public void The_names_of_downloaded_assets_are_saved_once_each_under_their_type()
    {
        // Only the last part of a path is kept as the name. Greta and GRETA differ in case alone,
        // so they give one entry, in the spelling that came first.
        foreach (var path in new[] { "a/heropic/x/Greta", "a/HeroPic/GRETA", "a/exceldata/Key", "a/3/Greta", "a/b" })
            AssetLoadTypeManager.Instance.AddAssetLoadTypeItem(path);

        Assert.Equal(
            """{"AssetLoadTypeItemList":[{"AssetType":3,"StringNames":["Greta"]},{"AssetType":1,"StringNames":["Key"]}]}""",
            FileHelper.ReadAllText(FileHelper.GetPersistentDataPath(AssetLoadTypeManager.assetLoadTypeDataName)));
        Assert.Equal(2, TakeErrors().Length);
    }
}
