namespace Tessaroon.Client;

/// <summary>One web request as its caller follows it. Every callback comes on the main thread.</summary>
public sealed class WebRequestContext
{
    /// <summary>Free for the caller.</summary>
    public string? ID { get; set; }

    /// <summary>Sends the body to <see cref="OnReadBytes"/> in place of collecting it.</summary>
    public bool IsActiveOnReadBytes { get; set; }

    /// <summary>The last chunk is empty.</summary>
    public Action<byte[]>? OnReadBytes { get; set; }

    public WebRequestData RequestData { get; set; } = new();
    public HttpRequest? Request { get; internal set; }

    /// <summary>Knows status and announced length once the head has come.</summary>
    public HttpCall? Response { get; internal set; }

    public Action<WebRequestContext>? OnStatusChange { get; set; }
    public WebResponseData? ResponseData { get; private set; }
    public WebRequestContextStatus Status { get; private set; }
    public WebErrorStatus ErrorStatus { get; private set; }
    public string ErrorText { get; private set; } = "";

    /// <summary>The status only moves forward, and not beyond a final one.</summary>
    public void SetStatus(WebRequestContextStatus value)
    {
        if (value <= Status || Status >= WebRequestContextStatus.Finished) return;
        Status = value;
        EventHelper.Do(OnStatusChange, this);
    }

    public void SetError(WebErrorStatus errorStatus, string errorText)
    {
        ErrorStatus = errorStatus;
        ErrorText = errorText;
        SetStatus(WebRequestContextStatus.Error);
    }

    public void SetResponseData(WebResponseData? data) => ResponseData = data;
}
