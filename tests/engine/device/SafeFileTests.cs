using System.Diagnostics;

namespace Tessaroon.Engine.Tests;

public sealed class SafeFileTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory().FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    /// <summary>Only Windows refuses to replace a file that somebody holds. A folder in its place is refused everywhere.</summary>
    [Fact]
    public void A_file_that_cannot_be_replaced_for_a_moment_is_written_all_the_same()
    {
        var path = Path.Combine(folder, "settings");
        Directory.CreateDirectory(path);
        var holder = new Thread(() =>
        {
            SpinWait.SpinUntil(() => File.Exists(path + ".draft"));
            Thread.Sleep(100);
            Directory.Delete(path);
        });
        holder.Start();

        SafeFile.Write(path, "new"u8);

        Assert.Equal("new", File.ReadAllText(path));
        holder.Join();
    }

    [Fact]
    public void Nobody_waits_for_a_write_protected_file()
    {
        var path = Path.Combine(folder, "settings");
        Directory.CreateDirectory(path);
        File.SetAttributes(path, FileAttributes.ReadOnly);
        File.WriteAllText(path + ".draft", "new");
        var watch = Stopwatch.StartNew();

        Assert.ThrowsAny<SystemException>(() => SafeFile.Replace(path, path + ".draft"));

        Assert.InRange(watch.Elapsed.TotalSeconds, 0, 0.9);
        File.SetAttributes(path, FileAttributes.Normal);
    }
}
