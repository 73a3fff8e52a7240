/*
 * Turns the outcome of one HTTP request into a success or an error callback. The first DownFile
 * sends the request; the other two build on it and tell an unreachable host from other failures by
 * comparing the error with NoHost.
 */
namespace Tessaroon.Client;

/// <summary>Fetches a small file into memory, without queue or repeats.</summary>
public sealed class Download : Component
{
    public const string NoHost = "couldn't connect to host";

    /// <summary>
    /// Found on the stage by name, or created on first use.
    /// </summary>
    public static Download Instance => Stage.Find(nameof(Download))?.Get<Download>() ?? new SceneObject(nameof(Download)).Add<Download>();

    public void DownFile(string path, Action<HttpCall>? onDownFileFinished, Action<string>? onError) => Http.Get(this, path, call =>
    {
        if (call.Succeeded) EventHelper.Do(onDownFileFinished, call);
        else EventHelper.Do(onError, ErrorOf(call));
    });

    /// <summary>A host that cannot be reached gives no bytes. Any other failure is only logged.</summary>
    public void DownFile(string path, Action<byte[]>? onDownFileFinished) =>
        DownFile(path, call => EventHelper.Do(onDownFileFinished, call.Body), error =>
        {
            if (error == NoHost) EventHelper.Do(onDownFileFinished, []);
            else Log.Error(error);
        });

    /// <summary>
    /// finishedParam comes back untouched with the call. Every failure reaches onError, also that
    /// of an unreachable host.
    /// </summary>
    public void DownFile(string path, object? finishedParam, Action<HttpCall, object?>? onDownFileFinished, Action<string>? onError) =>
        DownFile(path, call => EventHelper.Do(onDownFileFinished, call, finishedParam), error =>
        {
            if (error == NoHost) Log.Info(path);
            EventHelper.Do(onError, error);
        });

    /// <summary>
    /// A failed connection and a name that does not resolve both become NoHost; the rest keep their
    /// own text.
    /// </summary>
    private static string ErrorOf(HttpCall call) =>
        call.Cause is HttpRequestError.ConnectionError or HttpRequestError.NameResolutionError ? NoHost : call.Failure;
}
