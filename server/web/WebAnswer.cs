using System.Net;
using System.Text;

namespace Tessaroon.Server;

/// <summary>An HTTP answer. Each connection carries one.</summary>
internal sealed record WebAnswer(HttpStatusCode Status, string ContentType, Stream Body)
{
    public static WebAnswer Empty(HttpStatusCode status) => new(status, "text/plain", Stream.Null);

    public static WebAnswer Text(string contentType, string text) =>
        new(HttpStatusCode.OK, $"{contentType}; charset=utf-8", new MemoryStream(Encoding.UTF8.GetBytes(text)));

    /// <summary>A file of the folder; null when there is none, or the name leads elsewhere.</summary>
    public static WebAnswer? FileIn(string folder, string name)
    {
        var root = Path.GetFullPath(folder + Path.DirectorySeparatorChar);
        var path = name.Contains('\0') ? "" : Path.GetFullPath(name, root);
        return path.StartsWith(root, StringComparison.Ordinal) && File.Exists(path)
            ? new(HttpStatusCode.OK, "application/octet-stream", File.OpenRead(path))
            : null;
    }

    public async Task Write(Stream stream, CancellationToken cancel)
    {
        await using (Body)
        {
            var head = $"HTTP/1.1 {(int)Status} {Status}\r\nContent-Type: {ContentType}\r\nContent-Length: {Body.Length}\r\n" +
                "Cache-Control: no-store\r\nConnection: close\r\n\r\n";
            await stream.WriteAsync(Encoding.ASCII.GetBytes(head), cancel);
            await Body.CopyToAsync(stream, cancel);
        }
    }
}
