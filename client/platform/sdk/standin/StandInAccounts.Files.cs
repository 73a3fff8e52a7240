using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tessaroon.Client;

// The tokens are the only keys to their cities, so they are kept in two files, and either mends the other.
internal sealed partial class StandInAccounts
{
    /// <summary>There are files, but all are damaged. They are put aside when somebody enters all the same.</summary>
    [JsonIgnore]
    public bool IsUnreadable { get; private init; }

    public static string FilePath => InDataFolder("platform", "accounts.json");

    /// <summary>In another folder, so that nobody deletes both at once.</summary>
    private static string CopyPath => InDataFolder("platform.copy", "accounts.copy.json");

    private static string FormerCopyPath => InDataFolder("platform", "accounts.copy.json");

    private static string[] Files => [FilePath, CopyPath];

    /// <summary>A file is missing or damaged, or lacks a token that the other one has.</summary>
    [JsonIgnore]
    private bool NeedsSaving { get; set; }

    /// <summary>A damaged file can still be good JSON, but then it may name an account whose token it does not have.</summary>
    private bool IsSound => Current is { } current && BoundTokens.Append(current).All(Tokens.Contains);

    /// <summary>The accounts as they are on the disk now, where another window of the game may have changed them.</summary>
    /// <param name="own">
    /// The account that this window is in. It becomes <see cref="Current"/>, whatever another window has entered since. Null before the
    /// first login.
    /// </param>
    public static StandInAccounts Load(string? own)
    {
        var stored = Files.Where(File.Exists).Select(Read).ToList();
        var sound = stored.FindAll(each => each is { IsSound: true });
        var accounts = sound.MaxBy(each => each!.Tokens.Count(IsWhole)) ?? new() { IsUnreadable = stored.Count > 0 };

        // A token that looks damaged may still be one of an earlier version, so it stays. But it must not be the last, who enters as a guest.
        var tokens = stored.SelectMany(each => each?.Tokens ?? []).Distinct().ToList();
        accounts.NeedsSaving = sound.Count > 0 && sound.Count(each => each!.Tokens.Count == tokens.Count) < Files.Length;
        accounts.Tokens.InsertRange(0, [.. tokens.Except(accounts.Tokens)]);
        if (own is not null) accounts.Remember(own);
        return accounts;
    }

    /// <summary>One window after the other, so that none writes over a token that it has not seen.</summary>
    /// <inheritdoc cref="Load"/>
    public static void Use(string? own, Action<StandInAccounts> use)
    {
        foreach (var file in Files) MakePrivateFolder(Path.GetDirectoryName(file)!);
        using var turn = SafeFile.Hold(Path.ChangeExtension(FilePath, ".lock"));

        // Earlier versions kept both files in one folder.
        if (File.Exists(FormerCopyPath) && !File.Exists(CopyPath)) File.Move(FormerCopyPath, CopyPath);
        var accounts = Load(own);
        if (accounts.NeedsSaving) accounts.Save();
        use(accounts);
    }

    private static string InDataFolder(string folder, string name) => Path.Combine(Host.Current.DataFolder, folder, name);

    private static void MakePrivateFolder(string folder)
    {
        if (OperatingSystem.IsWindows()) Directory.CreateDirectory(folder);
        else Directory.CreateDirectory(folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
    }

    /// <summary>Null for a file that makes no sense or lies on a bad sector.</summary>
    /// <exception cref="IOException">It cannot be opened. That is no damage: another process holds it for a moment.</exception>
    private static StandInAccounts? Read(string file)
    {
        using var stream = File.OpenRead(file);
        try
        {
            return JsonSerializer.Deserialize<StandInAccounts>(stream, new JsonSerializerOptions { RespectNullableAnnotations = true });
        }
        catch (Exception exception) when (exception is JsonException or IOException)
        {
            return null;
        }
    }

    /// <summary>Their tokens may still be read by hand.</summary>
    private static void PutDamagedFilesAside()
    {
        foreach (var file in Files.Where(file => File.Exists(file) && Read(file) is not { IsSound: true }))
        {
            var aside = $"{file}.{DateTime.UtcNow:yyyyMMddHHmmss}.damaged";
            File.Move(file, aside, overwrite: true);
            EngineLog.Warning($"A file of this device's accounts is damaged. It is kept as {aside}");
        }
    }

    private void Save()
    {
        PutDamagedFilesAside();
        foreach (var file in Files) SafeFile.Write(file, JsonSerializer.SerializeToUtf8Bytes(this));
    }
}
