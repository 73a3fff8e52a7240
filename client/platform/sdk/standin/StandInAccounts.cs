using System.Security.Cryptography;
using System.Text.Json;

namespace Tessaroon.Client;

/// <summary>The accounts of this device. They have a file of their own, because a log-out empties the game's settings.</summary>
internal sealed class StandInAccounts
{
    public const string FileName = "platform/accounts.json";

    public string DeviceId { get; init; } = NewSecret();
    /// <summary>The token of each account. The lobby knows an account by nothing else, so it never changes.</summary>
    public List<string> Tokens { get; init; } = [];
    /// <summary>The account that logged in last.</summary>
    public string? Current { get; set; }

    private static string FilePath => Path.Combine(Host.Current.DataFolder, FileName);

    public static StandInAccounts Load()
    {
        if (!File.Exists(FilePath)) return new();
        try
        {
            var options = new JsonSerializerOptions { RespectNullableAnnotations = true };
            return JsonSerializer.Deserialize<StandInAccounts>(File.ReadAllBytes(FilePath), options) ?? throw new JsonException("Empty");
        }
        catch (JsonException)
        {
            // Its tokens may still be read by hand, and they are the only keys to their cities.
            var aside = $"{FilePath}.{DateTime.UtcNow:yyyyMMddHHmmss}.damaged";
            File.Move(FilePath, aside, overwrite: true);
            EngineLog.Error($"The accounts of this device cannot be read. The file is kept as {aside}");
            return new();
        }
    }

    /// <param name="token">Null makes a new account.</param>
    public string Enter(string? token)
    {
        token ??= NewSecret();
        if (!Tokens.Contains(token)) Tokens.Add(token);
        Current = token;

        var folder = Path.GetDirectoryName(FilePath)!;
        if (OperatingSystem.IsWindows()) Directory.CreateDirectory(folder);
        else Directory.CreateDirectory(folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
        SafeFile.Write(FilePath, JsonSerializer.SerializeToUtf8Bytes(this));
        return token;
    }

    private static string NewSecret() => RandomNumberGenerator.GetHexString(32, lowercase: true);
}
