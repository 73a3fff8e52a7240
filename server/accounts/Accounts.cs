using System.Text.Json;

namespace Tessaroon.Server;

/// <summary>Who may play: accounts of the SDK, which come through the lobby, and developer accounts, which are only a name.</summary>
internal sealed class Accounts(Database database)
{
    private const int LongestName = 32;

    /// <summary>Finds or opens the account behind an SDK token. The lobby token counts until the account asks for the next one.</summary>
    public (string Uid, string Token) CheckIn(string sdkToken)
    {
        var token = Secret.New();
        var uid = database.Write(
            "INSERT INTO accounts (uid, sdk_token, lobby_token) VALUES ($1, $2, $3) " +
            "ON CONFLICT (sdk_token) DO UPDATE SET lobby_token = $3 RETURNING uid",
            row => row.GetString(0),
            Secret.New()[..16], Secret.Hash(sdkToken), Secret.Hash(token));
        return (uid.Single(), token);
    }

    /// <summary>Gives the only account of a person another SDK token. False if there are several or none, or if a known token fits.</summary>
    public bool HandOver(string sdkToken, IEnumerable<string> known)
    {
        var people = database.Read(
            "SELECT id, sdk_token FROM accounts WHERE sdk_token IS NOT NULL AND instr(uid, $1) = 0",
            row => (Id: row.GetInt64(0), Token: (byte[])row[1]), $"{Neighbours.Mark}");
        if (people is not [var only] || known.Any(token => Secret.Hash(token).SequenceEqual(only.Token))) return false;

        database.Write("UPDATE accounts SET sdk_token = $1 WHERE id = $2", Secret.Hash(sdkToken), only.Id);
        return true;
    }

    /// <summary>Opens an account for a player whom the game itself brings, and gives its id.</summary>
    public long Open(string uid, string sdkToken) => database.Write(
        "INSERT INTO accounts (uid, sdk_token) VALUES ($1, $2) RETURNING id", row => row.GetInt64(0), uid, Secret.Hash(sdkToken)).Single();

    /// <summary>The player behind the JSON of a login message, or 0.</summary>
    public long LogIn(string? loginText, bool fromLoopback)
    {
        var (uid, token) = Read(loginText);
        if (!string.IsNullOrEmpty(token))
        {
            // An earlier client that gave up a connection has forgotten its uid, but not its token.
            return database.Number("SELECT id FROM accounts WHERE lobby_token = $1 AND $2 IN (uid, '')", Secret.Hash(token), uid ?? "");
        }

        // A star marks the game's own accounts, and stands for everybody in the console.
        if (!fromLoopback || uid is not { Length: > 0 and <= LongestName } || uid.Any(char.IsControl) || uid.Contains('*')) return 0;

        database.Write("INSERT OR IGNORE INTO accounts (uid) VALUES ($1)", uid);
        return database.Number("SELECT id FROM accounts WHERE uid = $1 AND sdk_token IS NULL", uid);
    }

    public bool Exists(long playerId) => database.Number("SELECT 1 FROM accounts WHERE id = $1", playerId) == 1;

    public List<long> AllIds() => database.Read("SELECT id FROM accounts ORDER BY id", row => row.GetInt64(0));

    public long Find(string uidOrId) => database.Number("SELECT id FROM accounts WHERE uid = $1 OR id = $1 ORDER BY uid != $1", uidOrId);

    /// <summary>The name of a developer account; null for others.</summary>
    public string? DeveloperName(long playerId) =>
        database.Read("SELECT uid FROM accounts WHERE id = $1 AND sdk_token IS NULL", row => row.GetString(0), playerId).SingleOrDefault();

    /// <summary>The key of <see cref="StoreSignature"/>; null for a developer account.</summary>
    public byte[]? StoreKey(long playerId) =>
        database.Read("SELECT sdk_token FROM accounts WHERE id = $1 AND sdk_token IS NOT NULL", row => (byte[])row[0], playerId)
            .SingleOrDefault();

    private static Credentials Read(string? loginText)
    {
        try
        {
            return JsonSerializer.Deserialize<Credentials>(loginText ?? "", JsonSerializerOptions.Web);
        }
        catch (JsonException)
        {
            return default;
        }
    }

    private readonly record struct Credentials(string? Uid, string? Token);
}
