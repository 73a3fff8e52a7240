/*
 * Turns a WebRequestData into one HTTP call and reports its course through four callbacks.
 * StartRequest sends the call; TakeHead then judges the status and either keeps the answer or
 * fails, and End closes the request with a body or an error. With streaming on, chunks go to
 * OnReadBytes as they come. Set the callbacks before StartRequest, and read WebResponseData or the
 * error fields once OnFinished or OnError has been raised.
 */
namespace Tessaroon.Client;

/// <summary>One plain web request in flight. It raises at most one of finished and error, and nothing once it is stopped.</summary>
public sealed class HttpItem
{
    private const int FirstErrorStatus = 400;

    private HttpCall? call;

    public Action<HttpItem>? OnResponse { get; set; }
    public Action<HttpItem, byte[]>? OnReadBytes { get; set; }
    public Action<HttpItem>? OnFinished { get; set; }
    public Action<HttpItem>? OnError { get; set; }

    public WebResponseData? WebResponseData { get; private set; }
    public HttpRequest? Request => call?.Request;
    public HttpCall? Response { get; private set; }
    public bool IsAbort { get; private set; }
    public WebErrorStatus ErrorStatus { get; private set; }
    public string ErrorText { get; private set; } = "";

    /// <summary>Never fails and never waits: even a senseless address is an error of a later frame.</summary>
    public void StartRequest(WebRequestData webRequestData, bool isActiveOnReadBytes)
    {
        // Zip pairs keys with values and drops whatever the longer array has beyond the shorter. A
        // name given twice is joined below: keys A, A with values 1, 2 become one header A with
        // the value 1,2.
        var headers = (webRequestData.HeaderKeys ?? []).Zip(webRequestData.HeaderValues ?? []);
        var request = new HttpRequest(webRequestData.URL)
        {
            Method = webRequestData.Method,
            Headers = headers.GroupBy(pair => pair.First, pair => pair.Second)
                .ToDictionary(name => name.Key, name => string.Join(',', name)),
            Body = webRequestData.RequestBytes,
            ContentType = webRequestData.ContentType,
            ConnectTimeout = webRequestData.Timeout / 1000f,
            TotalTimeout = 0,
            OnHead = TakeHead,
            OnFragment = isActiveOnReadBytes ? (_, piece) => EventHelper.Do(OnReadBytes, this, piece.ToArray()) : null,
        };
        call = Http.Send(Host.Current, request, End);
    }

    public void StopRequest()
    {
        IsAbort = true;
        call?.Abort();
    }

    private static WebErrorStatus KindOf(HttpCall failed) => failed switch
    {
        { State: HttpState.ConnectionTimedOut } => WebErrorStatus.Timeout,
        { Cause: HttpRequestError.NameResolutionError } => WebErrorStatus.NameResolutionFailure,
        { Cause: HttpRequestError.ConnectionError } => WebErrorStatus.ConnectFailure,
        { Cause: HttpRequestError.SecureConnectionError } => WebErrorStatus.SecureChannelFailure,
        { Cause: HttpRequestError.InvalidResponse } => WebErrorStatus.ServerProtocolViolation,
        { Cause: HttpRequestError.ResponseEnded } => WebErrorStatus.ConnectionClosed,
        _ => WebErrorStatus.UnknownError,
    };

    private void TakeHead(HttpCall answer)
    {
        if (answer.Status >= FirstErrorStatus)
        {
            // The abort comes first, so that End can tell this call by its Aborted state and stays
            // silent; otherwise one request could report both an error and an end.
            answer.Abort();
            Fail(WebErrorStatus.ProtocolError, $"The server answered with status {answer.Status}");
            return;
        }

        Response = answer;
        EventHelper.Do(OnResponse, this);
    }

    private void End(HttpCall ended)
    {
        if (ended.State == HttpState.Aborted) return;
        if (ended.State != HttpState.Finished)
        {
            Fail(KindOf(ended), ended.Error);
            return;
        }

        // A streaming caller learns from the empty chunk that the body is complete. It may call
        // StopRequest from that callback, which is why IsAbort is tested before OnFinished.
        if (ended.Request.OnFragment is not null) EventHelper.Do(OnReadBytes, this, []);
        WebResponseData = new(ended.Body, ended.Request.Address);
        if (!IsAbort) EventHelper.Do(OnFinished, this);
    }

    private void Fail(WebErrorStatus kind, string text)
    {
        ErrorStatus = kind;
        ErrorText = text;
        EventHelper.Do(OnError, this);
    }
}
