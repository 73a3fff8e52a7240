using System.Security.Cryptography;
using System.Text.Json;

namespace Tessaroon.Client;

/// <summary>The accounts of this device. They have a file of their own, because a log-out empties the game's settings.</summary>
internal sealed class StandInAccounts
{
    public const string FileName = "platform/accounts.json";

    private const int HashRounds = 100_000;

    public string DeviceId { get; init; } = NewSecret();
    /// <summary>The token of each account. The lobby knows an account by nothing else, so it never changes.</summary>
    public List<string> Tokens { get; init; } = [];
    /// <summary>The account that logged in last.</summary>
    public string? Current { get; set; }

    /// <summary>The token for each e-mail address.</summary>
    public Dictionary<string, string> Addresses { get; init; } = [];

    public Dictionary<string, SubAccount> SubAccounts { get; init; } = [];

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

    /// <summary>An account that has an address or a password is no longer open to guests.</summary>
    public string EnterAsGuest() => Enter(Current is { } token && IsGuest(token) ? token : Tokens.FindLast(IsGuest));

    /// <inheritdoc cref="Enter"/>
    public string Bind(string address, string? token) => Enter(Addresses[address] = token ?? NewSecret());

    /// <summary>The first use of a name makes its account. Null for a wrong password.</summary>
    public string? EnterSubAccount(string name, string password)
    {
        if (SubAccounts.TryGetValue(name, out var known))
            return CryptographicOperations.FixedTimeEquals(known.Hash, HashOf(password, known.Salt)) ? Enter(known.Token) : null;
        var salt = NewSecret();
        SubAccounts[name] = new(NewSecret(), salt, HashOf(password, salt));
        return Enter(SubAccounts[name].Token);
    }

    private static string NewSecret() => RandomNumberGenerator.GetHexString(32, lowercase: true);

    private static byte[] HashOf(string password, string salt) =>
        Rfc2898DeriveBytes.Pbkdf2(password, Convert.FromHexString(salt), HashRounds, HashAlgorithmName.SHA256, SHA256.HashSizeInBytes);

    private bool IsGuest(string token) => !Addresses.ContainsValue(token) && SubAccounts.Values.All(each => each.Token != token);

    /// <summary>Of its password only a salted hash is kept.</summary>
    public sealed record SubAccount(string Token, string Salt, byte[] Hash);
}
