/*
 * Sends one web request on the thread pool and brings its answer to the main thread. The
 * constructor starts Run, which lets Exchange send the request and Read gather the body, and then
 * posts End, where State leaves Running. The head and the fragments go through the same queue as
 * End and so come before it. Meanwhile a repeating watch aborts the call when its owner is gone,
 * as does the end of the host.
 */
using System.Net;
using System.Text;

namespace Tessaroon.Engine;

/// <summary>A web request on its way, and then its answer. A routine can wait <c>Until</c> it is done.</summary>
public sealed class HttpCall
{
    /// <summary>Anything larger has to be taken in fragments.</summary>
    private const int LargestBody = 64 << 20;

    private readonly Host host = Host.Current;
    private readonly CancellationTokenSource abort = new();
    private readonly IOwner owner;
    private readonly Action<HttpCall>? done;
    private readonly DelayedCall watch;
    private long received;

    internal HttpCall(IOwner owner, HttpRequest request, Action<HttpCall>? done)
    {
        this.owner = owner;
        Request = request;
        this.done = done;
        // Belongs to the host, because a delayed call of the owner would end with it and could no
        // longer notice that it is gone.
        watch = DelayedCalls.Add(host, 0.25f, AbortIfOrphaned, repeatEvery: 0.25f);
        host.Ended += Abort;
        host.WebCalls++;
        _ = Task.Run(Run);
    }

    public HttpRequest Request { get; }
    public HttpState State { get; private set; }
    public bool IsDone => State != HttpState.Running;
    public bool Succeeded => State == HttpState.Finished && Status is >= 200 and < 300;

    /// <summary>0 until the server has answered.</summary>
    public int Status { get; private set; }

    public byte[] Body { get; private set; } = [];
    public string Text => Encoding.UTF8.GetString(Body).TrimStart('\uFEFF');

    /// <summary>Why it did not finish, for the log.</summary>
    public string Error { get; private set; } = "";

    public HttpRequestError Cause { get; private set; }

    public long Received => Interlocked.Read(ref received);

    /// <summary>The announced length of the body, or 0.</summary>
    public long Expected { get; private set; }

    public float Progress
    {
        get
        {
            // With no announced length this stays 0 until the call is done and then jumps to 1,
            // even after a failure.
            if (Expected > 0) return (float)Received / Expected;
            return IsDone ? 1 : 0;
        }
    }

    /// <summary>The call then ends as <see cref="HttpState.Aborted"/>, in a later frame.</summary>
    public void Abort() => abort.Cancel();

    private void AbortIfOrphaned()
    {
        if (!owner.IsAlive) Abort();
    }

    private async Task Run()
    {
        // Fires on an abort as well as on the total time-out. Run reports both as timed out, and
        // End then tells an abort apart by its own token.
        using var limit = CancellationTokenSource.CreateLinkedTokenSource(abort.Token);
        limit.CancelAfter(ToSpan(Request.TotalTimeout));
        var state = HttpState.Finished;
        var error = "";
        var body = Array.Empty<byte>();
        try
        {
            body = await Exchange(limit.Token);
        }
        catch (Exception exception)
        {
            error = exception.Message;
            Cause = (exception as HttpRequestException)?.HttpRequestError ?? (exception as HttpIOException)?.HttpRequestError ?? default;
            state = limit.IsCancellationRequested ? HttpState.TimedOut
                : exception.InnerException is TimeoutException ? HttpState.ConnectionTimedOut
                : HttpState.Error;
        }
        // Posted for the host, since a post for a dead owner is dropped and WebCalls would never
        // be counted down.
        MainThread.Post(host, () => End(state, error, body));
    }

    private async Task<byte[]> Exchange(CancellationToken token)
    {
        if (!Http.TryParseAddress(Request.Address, out var address))
            throw new UriFormatException("The address is no http or https address");

        // Time-out and verifier belong to the handler, so each call has its own.
        using var client = new HttpClient(new SocketsHttpHandler
        {
            ConnectTimeout = ToSpan(Request.ConnectTimeout),
            AutomaticDecompression = DecompressionMethods.All,
            UseProxy = !address.IsLoopback,
            SslOptions = { RemoteCertificateValidationCallback = Request.Verifier },
        });
        // Switches off the client's own limit, which would cut off long calls; the token carries
        // the total time-out instead.
        client.Timeout = Timeout.InfiniteTimeSpan;
        using var message = Compose(address);
        // Returns as soon as the headers are in, so that Status and Expected are known while the
        // body is still arriving.
        using var response = await client.SendAsync(message, HttpCompletionOption.ResponseHeadersRead, token);
        Status = (int)response.StatusCode;
        Expected = response.Content.Headers.ContentLength ?? 0;
        if (Request.OnHead is not null) MainThread.Post(owner, AnnounceHead);
        await using var stream = await response.Content.ReadAsStreamAsync(token);
        return await Read(stream, token);
    }

    private void AnnounceHead()
    {
        if (!abort.IsCancellationRequested) Request.OnHead.Raise(this);
    }

    private HttpRequestMessage Compose(Uri address)
    {
        var message = new HttpRequestMessage(HttpMethod.Parse(Request.Method ?? (Request.Body is null ? "GET" : "POST")), address);
        message.Headers.CacheControl = new() { NoCache = true };
        // This collection refuses headers that describe the body, such as Content-Type, which is
        // why that one is set on the content below.
        foreach (var (name, value) in Request.Headers ?? new Dictionary<string, string>()) message.Headers.Add(name, value);
        if (Request.Body is null) return message;
        message.Content = new ByteArrayContent(Request.Body);
        if (Request.ContentType is not null) message.Content.Headers.Add("Content-Type", Request.ContentType);
        return message;
    }

    private async Task<byte[]> Read(Stream stream, CancellationToken token)
    {
        using var gathered = new MemoryStream();
        var block = new byte[Math.Min(64 << 10, Request.FragmentSize)];
        var room = Request.OnFragment is null ? int.MaxValue : Request.FragmentSize;
        // Never reads past the room left, so a full fragment has exactly the size asked for: with
        // 100000, a full block of 65536 leaves 34464 for the next read. HandOver must empty the
        // buffer at that point, or a read of zero bytes would look like the end of the stream.
        while (await stream.ReadAsync(block.AsMemory(0, Math.Min(block.Length, room - (int)gathered.Length)), token) is > 0 and var count)
        {
            Interlocked.Add(ref received, count);
            gathered.Write(block, 0, count);
            if (gathered.Length == room) await HandOver(gathered, token);
            if (gathered.Length > LargestBody) throw new InvalidDataException("The answer is too large");
        }

        // The last piece may be shorter. HandOver empties the buffer, so Body stays empty for a
        // call that takes fragments.
        if (Request.OnFragment is not null && gathered.Length > 0) await HandOver(gathered, token);
        return gathered.ToArray();
    }

    /// <summary>Waits until the main thread has taken the piece, so that a fast line cannot fill the memory.</summary>
    private async Task HandOver(MemoryStream gathered, CancellationToken token)
    {
        // Keeps SetResult from running the rest of the download on the main thread.
        var taken = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        // A view of the buffer that the next fragment overwrites, so a listener has to copy what
        // it wants to keep.
        var piece = gathered.GetBuffer().AsMemory(0, (int)gathered.Length);
        MainThread.Post(owner, () =>
        {
            try
            {
                if (!token.IsCancellationRequested) Request.OnFragment!(this, piece);
                taken.SetResult();
            }
            catch (Exception exception)
            {
                // A failure in the listener passes through the wait below and ends the call as an
                // error.
                taken.SetException(exception);
            }
        });
        // If the owner is gone, the post is dropped and nobody completes the task; the watch's
        // abort then ends this wait through the token.
        await taken.Task.WaitAsync(token);
        gathered.SetLength(0);
    }

    /// <summary>
    /// An abort that comes after the download but before this runs still wins, and the body is
    /// discarded. The state is set before the listener is told, so it sees the finished call.
    /// </summary>
    private void End(HttpState state, string error, byte[] body)
    {
        watch.Cancel();
        host.Ended -= Abort;
        host.WebCalls--;
        (State, Error, Body) = abort.IsCancellationRequested ? (HttpState.Aborted, "The call was aborted", []) : (state, error, body);
        if (owner.IsAlive) done.Raise(this);
    }

    private static TimeSpan ToSpan(float seconds) => seconds > 0 ? TimeSpan.FromSeconds(seconds) : Timeout.InfiniteTimeSpan;
}
