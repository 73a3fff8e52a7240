using System.Net;
using System.Net.Sockets;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Tessaroon.Server;

/// <summary>The web port: client settings, notice, lobby and content.</summary>
internal sealed class WebSite(World world, int gamePort, int chatPort)
{
    private readonly ServerOptions options = world.Options;
    private readonly ContentFolder content = new(world.Options.ContentFolder, world.Options.Log);

    public async Task Serve(Socket peer, CancellationToken stop)
    {
        var name = $"web {peer.RemoteEndPoint}";
        await using var stream = new NetworkStream(peer);
        using var deadline = CancellationTokenSource.CreateLinkedTokenSource(stop);
        deadline.CancelAfter(options.Patience);
        try
        {
            if (await Answer(stream, $"http://{peer.LocalEndPoint}", name, deadline.Token) is { } answer)
            {
                deadline.CancelAfter(options.Silence);
                await answer.Write(stream, deadline.Token);
            }
        }
        catch (OperationCanceledException)
        {
            if (!stop.IsCancellationRequested) options.Log($"{name}: dropped: too slow or silent");
        }
        catch (IOException error) when (error.InnerException is SocketException)
        {
            // Clients break off downloads whenever they like.
        }
    }

    private async Task<WebAnswer?> Answer(Stream stream, string site, string peer, CancellationToken cancel)
    {
        try
        {
            return await WebRequest.Read(stream, cancel) is { } request ? Route(request, site) ?? Missing(request, peer) : null;
        }
        catch (Exception error) when (error is InvalidDataException or EndOfStreamException)
        {
            options.Log($"{peer}: refused: {error.Message}");
            return WebAnswer.Empty(HttpStatusCode.BadRequest);
        }
    }

    private WebAnswer? Route(WebRequest request, string site) => (request.Method, request.Path.Split('/')[1..]) switch
    {
        ("GET", [.., "setting_android.xml"]) =>
            WebAnswer.Text("text/xml", ClientSettings.Write(site, options.PackageName, content.Version)),
        ("GET", ["notice", var file]) => Notice(file) ?? Notice("notice_en.json") ?? WebAnswer.Empty(HttpStatusCode.NotFound),
        ("GET", ["store"]) => WebAnswer.Text("text/plain", $"This server plays with version {content.Version.GameVersion} of Tessaroon."),
        ("GET", ["wallet", var language, "wallet"]) => WalletPage.In(language),
        ("GET", ["faces", var file]) => content.Face(file),
        ("GET", ["cdn", .. var path]) => content.Get(path),
        ("POST", ["api"]) => WebAnswer.Text("application/json", CheckIn(SdkTokenIn(request.Body)).ToJsonString()),
        ("POST", ["store", "paid"]) => Till.Take(world, request.Body),
        _ => null,
    };

    /// <summary>It holds the login back, so a language without its own gets the English one.</summary>
    private WebAnswer? Notice(string file) => WebAnswer.FileIn(Path.Combine(options.DataFolder, "notice"), file);

    private WebAnswer Missing(WebRequest request, string peer)
    {
        options.Log($"{peer}: there is no {JsonSerializer.Serialize(request.Path[..Math.Min(request.Path.Length, 200)])}");
        return WebAnswer.Empty(HttpStatusCode.NotFound);
    }

    /// <summary>There is no SDK service to ask, so any token is an account: the same token always the same one.</summary>
    private JsonObject CheckIn(string? sdkToken)
    {
        if (string.IsNullOrEmpty(sdkToken)) return Refuse(HttpStatusCode.Unauthorized, "no account for this request");

        (string Uid, string Token) account = default;
        if (!world.Run(_ => account = world.Accounts.CheckIn(sdkToken)))
        {
            return Refuse(HttpStatusCode.InternalServerError, "the accounts cannot be used");
        }

        return new()
        {
            ["ok"] = 1,
            ["respCode"] = (int)HttpStatusCode.OK,
            ["token"] = account.Token,
            ["uid"] = account.Uid,
            ["serverHost"] = LocalServer.Host,
            ["serverPort"] = gamePort,
            ["chatServerHost"] = LocalServer.Host,
            ["chatServerPort"] = chatPort,
        };

        JsonObject Refuse(HttpStatusCode code, string reason)
        {
            options.Log($"lobby: refused: {reason}");
            return new() { ["ok"] = 1, ["respCode"] = (int)code };
        }
    }

    private static string? SdkTokenIn(byte[] body)
    {
        try
        {
            return JsonSerializer.Deserialize<LobbyRequest>(body, JsonSerializerOptions.Web).Token;
        }
        catch (JsonException)
        {
            throw new InvalidDataException("the body is no lobby request");
        }
    }

    private readonly record struct LobbyRequest(string? Token);
}
