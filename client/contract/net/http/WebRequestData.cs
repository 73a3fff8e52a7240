namespace Tessaroon.Client;

/// <summary>A web request as its caller describes it.</summary>
public sealed class WebRequestData
{
    public string URL { get; init; } = "";
    public string Method { get; init; } = HttpMethods.Get;

    /// <summary>Milliseconds until the head of the answer; its body may take any time.</summary>
    public int Timeout { get; init; } = 10000;

    public string[]? HeaderKeys { get; init; }
    public string[]? HeaderValues { get; init; }
    public string? ContentType { get; init; }
    public byte[]? RequestBytes { get; init; }
}
