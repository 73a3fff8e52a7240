using System.Diagnostics.CodeAnalysis;

namespace Tessaroon.Engine;

/// <summary>Web requests. Every call ends exactly once, on the main thread and in a later frame, unless its owner ends first.</summary>
public static class Http
{
    public static HttpCall Get(IOwner owner, string address, Action<HttpCall>? done = null) => Send(owner, new(address), done);

    public static HttpCall Send(IOwner owner, HttpRequest request, Action<HttpCall>? done = null) => new(owner, request, done);

    /// <summary>Accepts absolute http and https addresses, and nothing else.</summary>
    public static bool TryParseAddress(string? text, [NotNullWhen(true)] out Uri? address) =>
        Uri.TryCreate(text, UriKind.Absolute, out address) && address.Scheme is "http" or "https";
}
