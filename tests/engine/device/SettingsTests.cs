namespace Tessaroon.Engine.Tests;

public sealed class SettingsTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory().FullName;

    private string FilePath => Path.Combine(folder, Settings.FileName);

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void Values_survive_a_restart_and_a_crash_in_the_middle_of_writing()
    {
        using (Start())
        {
            Settings.Set("count", -3);
            Settings.Set("volume", 0.25f);
            Settings.Set("name", "Zoë \"|\" 王");
        }
        File.WriteAllText(FilePath + ".draft", "{ \"count\": 9");

        using (Start())
        {
            Assert.Equal((-3, 0.25f, "Zoë \"|\" 王", 7), (
                Settings.GetInt("count"), Settings.GetFloat("volume"), Settings.GetText("name"), Settings.GetInt("name", 7)));
        }
    }

    [Fact]
    public void A_change_reaches_the_disk_without_anybody_saving()
    {
        using var host = Start();
        Settings.Set("count", 3);
        host.StepSeconds(1);
        Assert.Contains("count", File.ReadAllText(FilePath));
    }

    [Theory]
    [InlineData("")]
    [InlineData("{ \"count\": 9")]
    [InlineData("[1]")]
    [InlineData("{ \"count\": 9, \"count\": 8 }")]
    public void A_broken_file_gives_the_defaults(string content)
    {
        File.WriteAllText(FilePath, content);
        using (Start()) Assert.Equal(5, Settings.GetInt("count", 5));
    }

    [Fact]
    public void What_another_window_has_written_counts_unless_it_cannot_be_read()
    {
        using var host = Start();
        Assert.Equal(0, Settings.GetInt("count"));
        foreach (var content in (string[])["{ \"count\": 3 }", "{ \"count\": 9"])
        {
            File.WriteAllText(FilePath, content);
            Settings.ReadAgain();
            Assert.Equal(3, Settings.GetInt("count"));
        }
    }

    private Host Start() => new(new() { DataFolder = folder });
}
