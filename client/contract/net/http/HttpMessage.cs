/*
 * Offers requests to callers who want only a body or an error. Every overload ends in Start, which
 * wraps the data in a WebRequestContext, turns its status changes into the callbacks and hands it
 * to HttpRequestManager. The message returned is the same object that onError receives, so the
 * error can be read from its RequestContext.
 */
using System.Text;

namespace Tessaroon.Client;

/// <summary>A plain web request in one call, for a text or for bytes.</summary>
public sealed class HttpMessage
{
    private HttpMessage(WebRequestContext context) => RequestContext = context;

    public WebRequestContext RequestContext { get; }

    public static HttpMessage RequestHttp(
        string url, string method, byte[]? postData, Action<string>? onResponse, Action<HttpMessage>? onError) =>
        RequestHttp(url, contentType: null, method, postData, onResponse, onError);

    /// <summary>
    /// Runs just as RequestHttp does and starts no thread itself.
    /// </summary>
    public static HttpMessage RequestHttpThread(
        string url, string method, byte[]? postData, Action<string>? onResponse, Action<HttpMessage>? onError) =>
        RequestHttp(url, method, postData, onResponse, onError);

    /// <summary>
    /// Report is put before onError, so a failure reaches EventHelper.DoException even when onError
    /// is null.
    /// </summary>
    public static HttpMessage RequestHttp(
        string url, string? contentType, string method, byte[]? postData, Action<string>? onResponse, Action<HttpMessage>? onError) =>
        Start(
            new() { URL = url, Method = method, ContentType = contentType, RequestBytes = postData },
            isStreamed: false,
            bytes => EventHelper.Do(onResponse, Encoding.UTF8.GetString(bytes)),
            Report + onError);

    /// <param name="onFinish">Takes the body; when streaming, each chunk of it and then an empty one.</param>
    public static HttpMessage RequestHttpReturnByte(
        string url, string method, bool isActiveOnReadBytes, byte[]? postData, Action<byte[]>? onFinish, Action<HttpMessage>? onError) =>
        Start(new() { URL = url, Method = method, RequestBytes = postData }, isActiveOnReadBytes, onFinish, onError);

    private static void Report(HttpMessage failed) => EventHelper.DoException("连接错误:" + failed.RequestContext.ErrorText);

    private static HttpMessage Start(WebRequestData request, bool isStreamed, Action<byte[]>? onBytes, Action<HttpMessage>? onError)
    {
        var message = new HttpMessage(new() { RequestData = request, IsActiveOnReadBytes = isStreamed, OnReadBytes = onBytes });
        // Must be set before Request, which moves the status on at once.
        message.RequestContext.OnStatusChange = context =>
        {
            // In a streamed request the chunks have reached onBytes through OnReadBytes already,
            // so the finished body is passed on only when it was collected.
            if (context.Status == WebRequestContextStatus.Finished && !isStreamed) EventHelper.Do(onBytes, context.ResponseData!.Bytes);
            if (context.Status == WebRequestContextStatus.Error) EventHelper.Do(onError, message);
        };
        HttpRequestManager.Instance.Request(message.RequestContext);
        return message;
    }
}
