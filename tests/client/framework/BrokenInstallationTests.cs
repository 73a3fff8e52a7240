using System.Security.Cryptography;
using System.Text;

namespace Tessaroon.Client.Tests;

public sealed class BrokenInstallationTests() : ClientTest(new() { PackagedFolder = Directory.CreateTempSubdirectory().FullName })
{
    private const string Manifest = $"{AssetNames.ContainerFolder}/{AssetNames.ManifestContainer}";
    private const string Theme = $"{AssetNames.ContainerFolder}/assets/gameassets/views/theme.pack";

    [Theory]
    [InlineData(GameConfigManager.FileName)]
    [InlineData(GameUpdateManager.GameVersionTxt)]
    [InlineData("exceldata/Item.bytes")]
    [InlineData(Manifest)]
    [InlineData(Theme)]
    public void A_file_of_the_game_that_breaks_off_is_told(string damaged) =>
        AssertTold(damaged, content => content[..(content.Length / 2)]);

    [Fact]
    public void A_flipped_bit_that_leaves_a_table_readable_is_told() => AssertTold("exceldata/Item.bytes", content =>
    {
        for (var place = content.Length / 2; ; place++)
        {
            content[place] ^= 4;
            if (IsReadable(content)) return content;
            content[place] ^= 4;
        }
    });

    [Fact]
    public void A_table_that_a_build_writes_anew_is_taken_with_its_new_sum()
    {
        foreach (var content in new[] { "one", "two" })
        {
            Write("exceldata/Item.bytes", content);
            var sum = Convert.ToHexString(MD5.HashData(Encoding.UTF8.GetBytes(content)));
            Write("exceldata/filelist.xml", $"""<FileList><file filename="Item.bytes" md5="{sum}" /></FileList>""");
            ConfigUtil.OpenPackaged("Item.bytes")!.Dispose();
        }
    }

    [Fact]
    public void A_damaged_file_in_a_folder_of_a_similar_name_is_not_the_games()
    {
        var told = new List<string>();
        Host.FoundDamage += told.Add;
        Host.ReportDamage($"{Host.PackagedFolder}-of-ada/theme.pack");
        Host.StepFrames(2);
        Assert.Empty(told);
    }

    [Theory]
    [InlineData(null)]
    [InlineData("")]
    [InlineData("{\"TestPattern\":tr")]
    public void Missing_and_broken_files_are_named_and_the_start_up_goes_on(string? content)
    {
        string[] files = [GameConfigManager.FileName, GameUpdateManager.GameVersionTxt, "exceldata/Key.bytes"];
        if (content is not null) Array.ForEach(files, file => Write(file, content));
        Shell.Start();
        Host.StepFrames(3);
        Host.Settle();
        Assert.Equal(InitializeState.None, GlobalConstants.initializeState);
        var errors = string.Join('\n', TakeErrors());
        Assert.All(files, file => Assert.Contains(Path.GetFileName(file), errors));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_players_build_has_log_and_debug_panel_only_with_the_marker_file(bool marked)
    {
        Write(GameConfigManager.FileName, "{}");
        if (marked) File.WriteAllText(Path.Combine(Host.DataFolder, Log.MarkerFile), "");
        Shell.Start();
        Host.StepFrames(3);
        Assert.Equal((marked, marked), (Log.ShowLog, DebugTools.AreInstalled));
        TakeErrors();
    }

    public override void Dispose()
    {
        Directory.Delete(Host.PackagedFolder, recursive: true);
        base.Dispose();
    }

    private void AssertTold(string damaged, Func<byte[], byte[]> damage)
    {
        var tables = Directory.GetFiles(Path.Combine(ContentFolders.Data, "exceldata")).Select(file => $"exceldata/{Path.GetFileName(file)}");
        foreach (var file in tables.Concat([GameConfigManager.FileName, GameUpdateManager.GameVersionTxt, Manifest, Theme]))
        {
            var content = File.ReadAllBytes(Path.Combine(ContentFolders.Data, file));
            Write(file, file == damaged ? damage(content) : content);
        }

        var told = new List<string>();
        Host.FoundDamage += told.Add;
        Shell.Boot();
        Host.StepFrames(2);
        TakeErrors();

        Assert.Equal(Path.GetFileName(damaged), Path.GetFileName(Assert.Single(told)));
    }

    private static bool IsReadable(byte[] table)
    {
        try
        {
            TableFile.Read(new MemoryStream(table));
            return true;
        }
        catch (InvalidDataException)
        {
            return false;
        }
    }

    private void Write(string file, string content) => Write(file, Encoding.UTF8.GetBytes(content));

    private void Write(string file, byte[] content)
    {
        var path = Path.Combine(Host.PackagedFolder, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllBytes(path, content);
    }
}
