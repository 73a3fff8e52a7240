namespace Tessaroon.Client.Tests;

public sealed class TableUpdateTests : ClientTest
{
    private static ExcelDataUpdateManager Updater => ExcelDataUpdateManager.Instance;

    [Fact]
    public void Addresses_name_the_version_and_the_platform()
    {
        GlobalConstants.AssetTestUrl = "http://content/";
        GlobalConstants.ClientVersion = "1.2.0";
        Assert.Equal("http://content/exceldata/1.2.0/android/filelist_config.xml", Updater.RemoteFileListUrl);
        Assert.Equal("http://content/exceldata/1.2.0/android/exceldata/Troops.bytes", Updater.DownloadUrl("Troops.bytes"));
    }

    [Fact]
    public void A_downloaded_table_goes_before_the_packaged_one()
    {
        var file = TableWriter.Write(ConfClientSetting.Table, [new ConfClientSetting("HTTP_TIMEOUT", "7.5")]).Single();
        var path = Updater.GetPersistentPath(file.Name);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path, file.Bytes);
        Shell.Boot();
        Assert.Equal(7.5f, GlobalConstants.GetHttpTimeOut());
    }

    [Theory]
    [InlineData("../Troops.bytes")]
    [InlineData("..\\Troops.bytes")]
    [InlineData("/etc/Troops.bytes")]
    [InlineData("settings.json")]
    [InlineData("Troops.bytes\n")]
    [InlineData("")]
    public void Only_plain_names_of_table_files_become_paths(string name) =>
        Assert.Throws<InvalidDataException>(() => Updater.GetPersistentPath(name));
}
