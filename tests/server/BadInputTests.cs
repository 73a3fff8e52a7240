/*
 * Checks that malformed, silent or slow peers lose their connection, leave a short log and do not
 * disturb players. Most tests start a server, send raw bytes through SendAndAwaitClose to the
 * game, chat or web port, and then read the log. The options Patience and Silence are shortened
 * where a timeout is the point, and Patience is stretched to an hour where the bytes alone must
 * cause the drop.
 */
using System.Net.Sockets;
using System.Text;

namespace Tessaroon.Server.Tests;

public sealed class BadInputTests
{
    /// <summary>
    /// The length at the front counts its own four bytes: 0000000D announces 13 in all. The
    /// replayed chat case is one 12-byte frame sent twice.
    /// </summary>
    [Theory]
    [InlineData("game", "00040005")] // too long
    [InlineData("game", "80000000")]
    [InlineData("game", "0000000500")] // no header
    [InlineData("game", "0000000D090000045500000001")] // no such type
    [InlineData("game", "0000000DBB0000006F00000001")] // a login in a heartbeat
    [InlineData("game", "0000000D000000006F00000001")] // data before the key
    [InlineData("game", "0000000901FFFF0102")] // no key in the offer
    [InlineData("game", "0000000E020000007300000001FF")] // a damaged body
    [InlineData("chat", "00040005")]
    [InlineData("chat", "0000000800000000")]
    [InlineData("chat", "0000000C7FFFFFFF00000001")] // no such request
    [InlineData("chat", "0000000C00000455000000010000000C0000045500000001")] // replayed
    [InlineData("web", "160301020001")]
    public void A_broken_frame_ends_its_connection_with_one_line_and_nothing_else(string port, string hex) =>
        AssertDropped(port, Convert.FromHexString(hex));

    /// <summary>
    /// A thousand repeats make 22,000 bytes of head without the blank line that would end it. The
    /// last request has a matching length and valid JSON, so it is its content that is refused.
    /// </summary>
    [Theory]
    [InlineData("GET\r\n\r\n", 1)]
    [InlineData("GET / HTTP/1.1\r\nA: b\r\n", 1000)]
    [InlineData("POST /api HTTP/1.1\r\nContent-Length: 2000000000\r\n\r\n", 1)]
    [InlineData("POST /api HTTP/1.1\r\nContent-Length: -1\r\n\r\n", 1)]
    [InlineData("POST /api HTTP/1.1\r\nContent-Length: 3\r\n\r\n[1]", 1)]
    public void A_broken_web_request_is_refused_with_one_line(string text, int times) =>
        AssertDropped("web", Encoding.ASCII.GetBytes(string.Concat(Enumerable.Repeat(text, times))));

    [Theory]
    [InlineData("game", "")]
    [InlineData("game", "0000")]
    [InlineData("chat", "0000000C0000045500000001")]
    [InlineData("web", "")]
    [InlineData("web", "474554")]
    public void A_peer_that_does_not_get_to_the_point_is_dropped(string port, string hex)
    {
        // These bytes are incomplete or lead nowhere, so only the time limit can end the
        // connection.
        using var server = new TestServer(options => options with { Patience = TimeSpan.FromMilliseconds(200) });
        SendAndAwaitClose(server, port, Convert.FromHexString(hex));

        Assert.Contains("too slow or silent", server.TakeLogLine());
    }

    [Fact]
    public void A_silent_player_is_dropped_and_may_come_back()
    {
        // Silence applies here after a login, and the drop must not bar the same player from
        // returning.
        using var server = new TestServer(options => options with { Silence = TimeSpan.FromMilliseconds(200) });
        var ada = server.LogIn();
        ada.AwaitClose();

        Assert.Contains("too slow or silent", server.TakeLogLine());
        server.Reconnect(ada);
    }

    [Fact]
    public void A_player_who_does_not_read_is_dropped()
    {
        using var server = new TestServer();
        server.LogIn();
        // The client never reads, so messages of 200,000 letters pile up until the server gives
        // up. The loop stops at the first log line, or after about 100 MB.
        for (var count = 0; count < 500 && server.Log.IsEmpty; count++)
        {
            server.Command($$"""send ada SCInform {"content":"{{new string('a', 200_000)}}"}""");
        }

        Assert.Contains("does not read", server.TakeLogLine());
    }

    [Fact]
    public void A_request_with_a_wrong_checksum_is_not_carried_out()
    {
        using var server = TestServer.With(new Bakery());
        var ada = server.LogIn();
        var order = ada.Encode(Bakery.Order(7));
        // The head takes 13 bytes, so this flips one bit in the first byte of the body, after
        // Encode has finished the frame.
        order[13] ^= 1;
        ada.SendBytes(order);
        ada.AwaitClose();

        Assert.Contains("crc check error", server.TakeLogLine());
        // The untouched 100 diamonds show that the order was not carried out.
        Assert.Equal(100, server.LogIn().Human.diamond);
    }

    [Theory]
    [InlineData("game")]
    [InlineData("chat")]
    [InlineData("web")]
    public void Noise_costs_one_line_a_peer_and_disturbs_no_player(string port)
    {
        const int Peers = 200;
        using var server = new TestServer();
        var ada = server.LogIn();
        var random = new Random(5);
        for (var peer = 0; peer < Peers; peer++)
        {
            // At most 199 bytes, so the length with its own four still fits the last byte of the
            // prefix.
            var noise = new byte[random.Next(5, 200)];
            random.NextBytes(noise);

            // Every second one gets past the length check.
            byte[] length = peer % 2 == 0 ? [0, 0, 0, (byte)(noise.Length + 4)] : [];
            SendAndAwaitClose(server, port, [.. length, .. noise], thenLeave: true);
        }

        Assert.Equal(Peers, server.Log.Count);
        Assert.DoesNotContain(server.Log, line => line.Contains('\n'));
        Assert.Empty(ada.Drain());
    }

    private static void AssertDropped(string port, byte[] bytes)
    {
        // With an hour of patience, a server that merely waited would run into the peer's
        // 30-second timeout and fail the test.
        using var server = new TestServer(options => options with { Patience = TimeSpan.FromHours(1) });
        SendAndAwaitClose(server, port, bytes);

        Assert.DoesNotContain('\n', server.TakeLogLine());
    }

    /// <summary>
    /// Returns once the server has closed the connection. With thenLeave the peer ends its sending
    /// side, so the server does not wait for the rest of a frame that noise happened to announce.
    /// </summary>
    private static void SendAndAwaitClose(TestServer server, string port, byte[] bytes, bool thenLeave = false)
    {
        var number = port == "game" ? server.Local.GamePort : port == "chat" ? server.Local.ChatPort : server.Local.WebPort;
        using var peer = new TcpClient(LocalServer.Host, number) { ReceiveTimeout = 30_000 };
        var stream = peer.GetStream();
        try
        {
            stream.Write(bytes);
            if (thenLeave) peer.Client.Shutdown(SocketShutdown.Send);

            // Reads until the server closes; what it sends is thrown away.
            stream.CopyTo(Stream.Null);
        }
        catch (Exception error) when ((error.InnerException ?? error) is SocketException { SocketErrorCode: not SocketError.TimedOut })
        {
            // A socket that is closed with bytes unread resets the connection.
        }
    }
}
