/*
 * Relays each HTTP request to the web server behind it and alters the answer on its way back, one
 * request to a connection. The constructor starts Accept, which hands every socket to a Serve of
 * its own without waiting for it. Serve has Read rebuild the request, sends it upstream, applies
 * the rewrites and then the faults, and writes what is left. Faults can be set or cleared while
 * requests are under way, so they and the noted paths are kept in concurrent collections.
 */
using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Tessaroon.Game.Tests;

/// <summary>Stands before a server's web port, notes what is asked, and spoils the answers that a test names.</summary>
public sealed class WebProxy : IDisposable
{
    public const string SettingsFile = "setting_android.xml", Lobby = "/api";

    private readonly TcpListener listener = new(IPAddress.Loopback, 0);
    private readonly CancellationTokenSource stop = new();
    private readonly HttpClient upstream = new(new SocketsHttpHandler { UseProxy = false });
    private readonly ConcurrentDictionary<string, Func<Answer, Answer>> faults = [];
    private readonly Func<int> serverPort;

    public WebProxy(Func<int> serverPort)
    {
        this.serverPort = serverPort;
        listener.Start();
        _ = Task.Run(Accept);
    }

    public int Port => ((IPEndPoint)listener.LocalEndpoint).Port;
    public ConcurrentQueue<string> Asked { get; } = [];

    public int Count(string pathEnd) => Asked.Count(path => path.EndsWith(pathEnd, StringComparison.Ordinal));

    /// <summary>Changes the lobby's answer before any fault does, so that it can name other proxies.</summary>
    public Func<string, string> Redirect { get; init; } = answer => answer;

    public void Spoil(string pathEnd, Func<Answer, Answer> fault) => faults[pathEnd] = fault;

    /// <summary>
    /// The status becomes 200 whatever the server said, and the text is replaced in the body as
    /// UTF-8.
    /// </summary>
    public void Replace(string pathEnd, string old, string with) => Spoil(pathEnd, answer => new(200, answer.Text.Replace(old, with)));

    public void Mend() => faults.Clear();

    public void Dispose()
    {
        stop.Cancel();
        listener.Dispose();
        upstream.Dispose();
    }

    private async Task Accept()
    {
        while (true) _ = Serve(await listener.AcceptSocketAsync(stop.Token));
    }

    private async Task Serve(Socket peer)
    {
        await using var stream = new NetworkStream(peer, ownsSocket: true);
        using var request = await Read(stream);
        var path = request.RequestUri!.AbsolutePath;
        using var response = await upstream.SendAsync(request, stop.Token);
        var answer = new Answer((int)response.StatusCode, await response.Content.ReadAsByteArrayAsync());
        // Addresses in the settings that name the server's port get this proxy's instead, so that
        // requests to them come through here too.
        if (path.EndsWith(SettingsFile)) answer = new(answer.Status, answer.Text.Replace($":{serverPort()}/", $":{Port}/"));
        if (path == Lobby) answer = new(answer.Status, Redirect(answer.Text));
        foreach (var fault in faults.Where(fault => path.EndsWith(fault.Key, StringComparison.Ordinal))) answer = fault.Value(answer);
        // Noted before anything is written, so a client that has its answer is already counted,
        // and a dropped request counts as well.
        Asked.Enqueue(path);
        if (answer == Answer.Dropped) return;

        await stream.WriteAsync(Encoding.ASCII.GetBytes($"HTTP/1.1 {answer.Status} -\r\nContent-Length: {answer.Body.Length}\r\n\r\n"));
        // The header has promised the full length, so with 9 bytes a stalled answer sends 4 and
        // the client waits for 5 more. The connection then stays open until Dispose cancels the
        // delay.
        await stream.WriteAsync(answer.Body.AsMemory(0, answer.Stalls ? answer.Body.Length / 2 : answer.Body.Length));
        if (answer.Stalls) await Task.Delay(Timeout.Infinite, stop.Token);
    }

    private async Task<HttpRequestMessage> Read(Stream stream)
    {
        // Latin-1 turns each byte into one character and back, so Content-Length also counts
        // characters and the body's bytes survive unchanged.
        using var reader = new StreamReader(stream, Encoding.Latin1, leaveOpen: true);
        var first = (await reader.ReadLineAsync(stop.Token))!.Split(' ');
        var body = Array.Empty<char>();
        while (await reader.ReadLineAsync(stop.Token) is { Length: > 0 } header)
        {
            if (header.Split(": ") is ["Content-Length", var length]) body = new char[int.Parse(length)];
        }

        if (body.Length > 0) await reader.ReadBlockAsync(body, stop.Token);
        var address = $"http://{LocalServer.Host}:{serverPort()}{first[1]}";
        return new(HttpMethod.Parse(first[0]), address) { Content = new ByteArrayContent(Encoding.Latin1.GetBytes(body)) };
    }

    /// <param name="Stalls">Half of the body comes, and then nothing more.</param>
    public sealed record Answer(int Status, byte[] Body, bool Stalls = false)
    {
        /// <summary>
        /// Records compare arrays by reference, so a fault should return this instance to have the
        /// connection closed without an answer.
        /// </summary>
        public static readonly Answer Dropped = new(0, "");

        public Answer(int status, string text) : this(status, Encoding.UTF8.GetBytes(text)) { }

        public string Text => Encoding.UTF8.GetString(Body);
    }
}
