using System.Security.Cryptography;
using System.Text.Json;
using System.Text.Json.Serialization;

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

    /// <summary>The accounts of providers that lead to a city.</summary>
    public List<LinkedAccount> Links { get; init; } = [];

    /// <summary>There are files, but none can be read. Nothing may be entered before <see cref="PutDamagedFilesAside"/>.</summary>
    [JsonIgnore]
    public bool IsUnreadable { get; private init; }

    [JsonIgnore]
    private bool LacksCopy { get; set; }

    public static string FilePath => Path.Combine(Host.Current.DataFolder, FileName);

    /// <summary>The tokens are the only keys to their cities, so they are kept twice.</summary>
    private static string[] Files => [FilePath, Path.ChangeExtension(FilePath, ".copy.json")];

    /// <summary>As they are on the disk now, where another window of the game may have changed them.</summary>
    /// <param name="entered">The account that this window is in. Null before its first login.</param>
    public static StandInAccounts Load(string? entered)
    {
        var found = Files.Where(File.Exists).Select(Read).ToList();
        var readable = found.Find(each => each is not null);
        var accounts = readable ?? new() { IsUnreadable = found.Count > 0 };
        accounts.LacksCopy = readable is not null && (found.Count < Files.Length || found.Contains(null));
        if (entered is not null) accounts.Remember(entered);
        return accounts;
    }

    /// <summary>One window after the other, so that none writes over a token that it has not seen.</summary>
    /// <inheritdoc cref="Load"/>
    public static void Use(string? entered, Action<StandInAccounts> use)
    {
        var folder = Path.GetDirectoryName(FilePath)!;
        if (OperatingSystem.IsWindows()) Directory.CreateDirectory(folder);
        else Directory.CreateDirectory(folder, UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute);
        using var turn = SafeFile.Hold(Path.ChangeExtension(FilePath, ".lock"));
        var accounts = Load(entered);
        if (accounts.LacksCopy) accounts.Save();
        use(accounts);
    }

    /// <summary>Their tokens may still be read by hand.</summary>
    public static void PutDamagedFilesAside()
    {
        foreach (var file in Files.Where(file => File.Exists(file) && Read(file) is null))
        {
            var aside = $"{file}.{DateTime.UtcNow:yyyyMMddHHmmss}.damaged";
            File.Move(file, aside, overwrite: true);
            EngineLog.Warning($"A file of this device's accounts cannot be read. It is kept as {aside}");
        }
    }

    /// <param name="token">Null makes a new account.</param>
    public string Enter(string? token)
    {
        token ??= NewSecret();
        Remember(token);
        Save();
        return token;
    }

    /// <summary>An account that has an address, a password or a link is no longer open to guests.</summary>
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

    public string? TokenOf(int provider, string person) => Links.Find(link => link.Provider == provider && link.Person == person)?.Token;

    /// <summary>Who of that provider is linked to the current account.</summary>
    public string? PersonOf(int provider) => Links.Find(link => link.Provider == provider && link.Token == Current)?.Person;

    public void Link(int provider, string person)
    {
        Links.Add(new(provider, person, Current ?? Enter(null)));
        Save();
    }

    public void Unlink(int provider)
    {
        Links.RemoveAll(link => link.Provider == provider && link.Token == Current);
        Save();
    }

    /// <summary>Somebody who has no city yet gets a new one.</summary>
    public string EnterLinked(int provider, string person)
    {
        var known = TokenOf(provider, person);
        var token = Enter(known);
        if (known is null) Link(provider, person);
        return token;
    }

    public bool IsGuest(string token) =>
        !Addresses.ContainsValue(token) && SubAccounts.Values.All(each => each.Token != token) && Links.All(link => link.Token != token);

    private void Remember(string token)
    {
        if (!Tokens.Contains(token)) Tokens.Add(token);
        Current = token;
    }

    private static StandInAccounts? Read(string file)
    {
        try
        {
            var options = new JsonSerializerOptions { RespectNullableAnnotations = true };
            var accounts = JsonSerializer.Deserialize<StandInAccounts>(File.ReadAllBytes(file), options);
            return accounts?.Current is not { } token || accounts.Tokens.Contains(token) ? accounts : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    private static string NewSecret() => RandomNumberGenerator.GetHexString(32, lowercase: true);

    private static byte[] HashOf(string password, string salt) =>
        Rfc2898DeriveBytes.Pbkdf2(password, Convert.FromHexString(salt), HashRounds, HashAlgorithmName.SHA256, SHA256.HashSizeInBytes);

    private void Save()
    {
        PutDamagedFilesAside();
        foreach (var file in Files) SafeFile.Write(file, JsonSerializer.SerializeToUtf8Bytes(this));
    }

    /// <summary>A person of a provider, and the account that they enter.</summary>
    public sealed record LinkedAccount(int Provider, string Person, string Token);

    /// <summary>Of its password only a salted hash is kept.</summary>
    public sealed record SubAccount(string Token, string Salt, byte[] Hash);
}
