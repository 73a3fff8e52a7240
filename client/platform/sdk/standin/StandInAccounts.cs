using System.Security.Cryptography;
using System.Text;

namespace Tessaroon.Client;

/// <summary>The accounts of this device. They have a file of their own, because a log-out empties the game's settings.</summary>
internal sealed partial class StandInAccounts
{
    private const int HashRounds = 100_000, RandomDigits = 32, CheckDigits = 2;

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

    /// <summary>The tokens of accounts that are no longer open to guests: they have an address, a password or a link.</summary>
    private IEnumerable<string> BoundTokens =>
        [.. Addresses.Values, .. SubAccounts.Values.Select(each => each.Token), .. Links.Select(each => each.Token)];

    public string Enter(string token)
    {
        Remember(token);
        Save();
        return token;
    }

    public string EnterNew() => Enter(NewSecret());

    /// <summary>Enters the guest who was here last, or a new one if there is none.</summary>
    public string EnterAsGuest() => Enter((Current is { } token && IsGuest(token) ? token : Tokens.FindLast(IsGuest)) ?? NewSecret());

    /// <param name="token">Null makes a new account.</param>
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
        Links.Add(new(provider, person, Current ?? EnterNew()));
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
        var token = Enter(known ?? NewSecret());
        if (known is null) Link(provider, person);
        return token;
    }

    public bool IsGuest(string token) => !BoundTokens.Contains(token);

    private void Remember(string token)
    {
        if (!Tokens.Contains(token)) Tokens.Add(token);
        Current = token;
    }

    /// <summary>Random digits, and two more that tell whether the others are still what they were.</summary>
    public static string NewSecret()
    {
        var digits = RandomNumberGenerator.GetHexString(RandomDigits, lowercase: true);
        return digits + CheckOf(digits);
    }

    /// <summary>Tokens of earlier versions have no check, and count as whole.</summary>
    private static bool IsWhole(string token) =>
        token.Length != RandomDigits + CheckDigits || token[RandomDigits..] == CheckOf(token[..RandomDigits]);

    private static string CheckOf(string digits) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(digits)))[..CheckDigits];

    private static byte[] HashOf(string password, string salt) =>
        Rfc2898DeriveBytes.Pbkdf2(password, Convert.FromHexString(salt), HashRounds, HashAlgorithmName.SHA256, SHA256.HashSizeInBytes);

    /// <summary>A person of a provider, and the account that they enter.</summary>
    public sealed record LinkedAccount(int Provider, string Person, string Token);

    /// <summary>Of its password only a salted hash is kept.</summary>
    public sealed record SubAccount(string Token, string Salt, byte[] Hash);
}
