using System.Net.Security;

namespace Tessaroon.Engine;

/// <summary>What to ask a web server: a GET, or with a body a POST.</summary>
public sealed record HttpRequest(string Address)
{
    /// <summary>For any other method.</summary>
    public string? Method { get; init; }

    public byte[]? Body { get; init; }
    public string? ContentType { get; init; } = "application/json";
    public IReadOnlyDictionary<string, string>? Headers { get; init; }

    /// <summary>In seconds; 0 for none.</summary>
    public float ConnectTimeout { get; init; } = 10;

    /// <summary>For the whole call, in seconds; 0 for none, as downloads want it.</summary>
    public float TotalTimeout { get; init; } = 30;

    /// <summary>Judges the server's certificate in place of the system's check.</summary>
    public RemoteCertificateValidationCallback? Verifier { get; init; }

    /// <summary>Called on the main thread when status and length are known, before any of the body is handed over.</summary>
    public Action<HttpCall>? OnHead { get; init; }

    /// <summary>
    /// Takes the body piece by piece on the main thread, in place of <see cref="HttpCall.Body"/>. A piece is valid during the
    /// call.
    /// </summary>
    public Action<HttpCall, ReadOnlyMemory<byte>>? OnFragment { get; init; }

    public int FragmentSize { get; init; } = 1 << 20;
}
