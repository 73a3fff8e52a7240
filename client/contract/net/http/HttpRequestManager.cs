/*
 * Keeps each running request with its timer, from Request until it finishes, fails, times out or
 * is stopped. Apart from chunks, which go straight to the caller, an HttpItem's callbacks only
 * queue the context, and Synchronize later turns the queues into status changes. Remove is the one
 * way out of running, and a queued context no longer found there is passed over, so a late result
 * cannot revive a stopped request.
 */
namespace Tessaroon.Client;

/// <summary>Runs plain web requests, and reports once a frame: all heads first, then all that finished, then all failures.</summary>
public sealed class HttpRequestManager : Singleton<HttpRequestManager>, IMainThreadSync
{
    private readonly Dictionary<WebRequestContext, (HttpItem Item, CoolTimeInfo Timeout)> running = [];
    private readonly Queue<WebRequestContext> responded = [], finished = [], failed = [];

    public HttpRequestManager() => MainThreadSyncScript.AddSynchronizeItem(this);

    /// <summary>A context serves one request.</summary>
    public void Request(WebRequestContext context)
    {
        if (context.Status != WebRequestContextStatus.None) throw new InvalidOperationException("This request has been made already");
        context.SetStatus(WebRequestContextStatus.Init);
        // SetStatus tells the caller, who may stop the request in that very callback; then nothing
        // is sent.
        if (context.Status != WebRequestContextStatus.Init) return;

        var item = new HttpItem
        {
            OnResponse = _ => responded.Enqueue(context),
            OnReadBytes = (_, bytes) => EventHelper.Do(context.OnReadBytes, bytes),
            OnFinished = _ => finished.Enqueue(context),
            OnError = _ => failed.Enqueue(context),
        };
        item.StartRequest(context.RequestData, context.IsActiveOnReadBytes);
        var seconds = context.RequestData.Timeout / 1000f;
        running[context] = (item, CoolTimeManager.Instance.AddCoolTimeEvent(seconds, () => TimeOut(context), this));
        context.Request = item.Request;
        context.SetStatus(WebRequestContextStatus.WaitResponse);
    }

    public void StopResponse(WebRequestContext context)
    {
        // An unknown or ended request gives null here, and SetStatus ignores the call once a final
        // status is reached.
        Remove(context)?.StopRequest();
        context.SetStatus(WebRequestContextStatus.StopResponse);
    }

    public void Synchronize()
    {
        while (responded.TryDequeue(out var context))
        {
            if (!running.TryGetValue(context, out var request)) continue;
            // The timeout covers only the wait for the head, so its timer goes here and the body
            // may take longer.
            CoolTimeManager.Instance.RemoveCoolTimeEvent(request.Timeout);
            context.Response = request.Item.Response;
            context.SetStatus(WebRequestContextStatus.Response);
        }

        while (finished.TryDequeue(out var context))
        {
            if (Remove(context) is not { } item) continue;
            context.SetResponseData(item.WebResponseData);
            context.SetStatus(WebRequestContextStatus.Finished);
        }

        while (failed.TryDequeue(out var context))
            if (Remove(context) is { } item) Fail(context, item.ErrorStatus, item.ErrorText);
    }

    /// <summary>Stops every request without telling its caller.</summary>
    public void Dispose()
    {
        // The keys are copied because Remove changes the dictionary during the loop.
        foreach (var context in running.Keys.ToArray()) Remove(context)?.StopRequest();
    }

    private static void Fail(WebRequestContext context, WebErrorStatus kind, string text)
    {
        context.SetError(kind, text);
        EventHelper.DoException($"请求错误:{kind} {text}");
    }

    private void TimeOut(WebRequestContext context)
    {
        // Removing the context first makes any result still queued for it count for nothing.
        Remove(context)?.StopRequest();
        Fail(context, WebErrorStatus.Timeout, "连接超时！");
    }

    private HttpItem? Remove(WebRequestContext context)
    {
        if (!running.Remove(context, out var request)) return null;
        CoolTimeManager.Instance.RemoveCoolTimeEvent(request.Timeout);
        return request.Item;
    }
}
