/*
 * Runs a DownloadTask in two steps: a HEAD request for the length, then a fetch into a draft
 * beside the target. OnUpdate must be called again and again, as it drives the fetch and moves a
 * complete draft into place. IsLoad stays true until End has set the final state.
 */
namespace Tessaroon.Client;

/// <summary>Asks for a file's length before it fetches it, and counts it as fetched only when that many bytes have come.</summary>
public sealed class DownLoader(IOwner owner)
{
    private const float SecondsForLength = 5;

    private readonly NewDownloader body = new();
    private DownloadTask? task;
    private DownloadTask? attempt;
    private long length;

    public bool IsLoad => task is not null;

    public void Load(DownloadTask next)
    {
        task = next;
        next.state = DownloadState.Downloading;
        // Asks for uncompressed content, so that the announced length is that of the file itself.
        var headers = new Dictionary<string, string> { ["Accept-Encoding"] = "identity" };
        var head = StartRequests.ToContent(next.url) with { Method = "HEAD", Headers = headers, TotalTimeout = SecondsForLength };
        Http.Send(owner, head, call =>
        {
            length = call.IsOk ? call.Expected : 0;
            // An unknown or zero length fails at once, so an empty file never succeeds.
            if (length < 1) End(next, isWhole: false);
            else body.Load(attempt = new() { url = next.url, savePath = next.savePath + UpdateFiles.Unchecked });
        });
    }

    public void OnUpdate()
    {
        body.OnUpdate();
        // Until the length has come, attempt is null and there is nothing to finish.
        if (task is not { } running || attempt is not { HasEnded: true, savePath: var draft }) return;
        var isWhole = attempt.state == DownloadState.Succeed && new FileInfo(draft).Length == length
            && UpdateFiles.Try(running.savePath, () => SafeFile.Replace(running.savePath, draft));
        CFileSytem.DeleteFile(draft);
        End(running, isWhole);
    }

    private void End(DownloadTask running, bool isWhole)
    {
        running.state = isWhole ? DownloadState.Succeed : DownloadState.Fail;
        task = attempt = null;
    }
}
