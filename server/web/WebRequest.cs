using System.Globalization;
using System.Text;

namespace Tessaroon.Server;

/// <summary>As much of an HTTP request as the game's clients use: a method, a path, and a body of announced length.</summary>
internal sealed record WebRequest(string Method, string Path, byte[] Body)
{
    private const int Longest = 16 * 1024;

    /// <summary>Null when the peer leaves without a word.</summary>
    /// <exception cref="InvalidDataException">The bytes are no request, or too many.</exception>
    public static async Task<WebRequest?> Read(Stream stream, CancellationToken cancel)
    {
        var buffer = new byte[Longest];
        var filled = 0;
        var headSize = -1;
        while (headSize < 0)
        {
            var count = await stream.ReadAsync(buffer.AsMemory(filled), cancel);
            if (count == 0 && filled == 0) return null;

            filled += count;
            headSize = buffer.AsSpan(0, filled).IndexOf("\r\n\r\n"u8);
            Require(headSize >= 0 || (count > 0 && filled < Longest), "the head is cut short or too long");
            Require(char.IsAsciiLetterUpper((char)buffer[0]), "this is no HTTP");
        }

        var lines = Encoding.Latin1.GetString(buffer, 0, headSize).Split("\r\n");
        if (lines[0].Split(' ') is not [var method, ['/', ..] target, "HTTP/1.1" or "HTTP/1.0"])
        {
            throw new InvalidDataException("this is no HTTP");
        }

        // Any page in a browser can send requests to this machine, also under a name of its own that it has pointed here.
        Require(Header(lines, "Host") is not { } host || IsThisMachine($"http://{host}"), "the host is not this machine");
        Require(Header(lines, "Origin") is not { } origin || IsThisMachine(origin), "the origin is not this machine");
        var start = headSize + 4;
        var size = BodySize(lines);
        Require(size <= Longest - start, "the body is too long");
        await stream.ReadExactlyAsync(buffer.AsMemory(filled, Math.Max(0, start + size - filled)), cancel);
        return new WebRequest(method, Uri.UnescapeDataString(target.Split('?')[0]), buffer[start..(start + size)]);
    }

    private static string? Header(string[] lines, string name) =>
        lines.FirstOrDefault(line => line.StartsWith($"{name}:", StringComparison.OrdinalIgnoreCase))?[(name.Length + 1)..].Trim();

    private static bool IsThisMachine(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri is { Scheme: "http", IsLoopback: true };

    private static int BodySize(string[] lines)
    {
        var text = Header(lines, "Content-Length") ?? "0";
        Require(int.TryParse(text, CultureInfo.InvariantCulture, out var size) && size >= 0, "the body's length is no number");
        return size;
    }

    private static void Require(bool holds, string otherwise)
    {
        if (!holds) throw new InvalidDataException(otherwise);
    }
}
