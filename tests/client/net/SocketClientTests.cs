using System.Collections.Concurrent;
using SocketException = System.Net.Sockets.SocketException;

namespace Tessaroon.Client.Tests;

public sealed class SocketClientTests : ClientTest
{
    private readonly ScriptedServer server = new();
    private readonly TcpClient client = new();
    private readonly List<string> seen = [];
    private readonly ConcurrentQueue<string> complaints = [];

    public SocketClientTests()
    {
        EngineLog.Written += Keep;
        client.SetEncrypt(true);
        client.OnConnect = () => seen.Add("connect");
        client.OnConnectFailed = () => seen.Add("failed");
        client.OnClose = () => seen.Add("close");
        MsgHandler.Reg(MsgDef.SCInform, message => seen.Add($"{((SCInform)message).channel}"));
    }

    public override void Dispose()
    {
        EngineLog.Written -= Keep;
        client.Close();
        server.Dispose();
        base.Dispose();
    }

    [Fact]
    public void Frames_arrive_once_and_in_order_however_they_are_chopped_and_all_before_the_close()
    {
        Establish();
        foreach (var single in server.Inform(2)) server.Send([single]);
        server.Send([.. server.Inform(3, new string('x', 262_000)), .. server.Inform(4), .. server.Inform(0)]);
        server.HangUp();
        SpinWait.SpinUntil(() => !client.GetConnectState(), 30_000);
        Assert.Equal(0, client.lastMsgSeq);
        Assert.Equal(("2 3 4 0 close", 4), (PumpToEnd(), client.lastMsgSeq));
        Assert.Empty(complaints);
    }

    [Theory]
    [InlineData("wrong checksum", "2 close", "crc check error")]
    [InlineData("oversized", "2 close", "Too long package length!")]
    [InlineData("negative length", "2 close", "no frame has length")]
    [InlineData("too short", "2 close", "shorter than its header")]
    [InlineData("forged in plain", "2 close", "does not belong")]
    [InlineData("second greeting", "2 close", "second greeting")]
    [InlineData("second key", "2 close", "not asked for")]
    [InlineData("cut", "2 close", "middle of a frame")]
    [InlineData("unknown type", "2 4 close", "type 77")]
    [InlineData("replayed", "2 4 close", "replayed")]
    [InlineData("broken body", "2 4 close", "SCInform cannot be read")]
    public void A_bad_frame_never_reaches_a_handler_and_is_one_line_in_the_log(string kind, string expected, string complaint)
    {
        var key = Establish();
        var first = server.Inform(2);
        var good = server.Inform(3);
        byte[] bad = kind switch
        {
            "wrong checksum" => [.. good[..13], (byte)~good[13], .. good[14..]],
            "oversized" => [0, 4, 0, 5],
            "negative length" => [0xFF, 0xFF, 0xFF, 0xFF],
            "too short" => [0, 0, 0, 6, 0, 0],
            "forged in plain" => [.. good[..4], MsgType.HEARTBEAT, .. good[5..]],
            "second greeting" => ScriptedServer.Greeting,
            "second key" => key,
            "cut" => [0, 0, 1, 0],
            "unknown type" => [.. good[..4], 77, .. good[5..]],
            "replayed" => first,
            _ => server.Frame(MsgDef.SCInform, 3, [0x12, 0x7F]),
        };
        server.Send([.. first, .. bad, .. server.Inform(4)]);
        if (kind == "cut" || expected.Contains('4')) server.HangUp();
        Assert.Equal(expected, PumpToEnd());
        Assert.Contains(complaint, Assert.Single(complaints));
        TakeErrors();
    }

    [Theory]
    [InlineData("hangs up")]
    [InlineData("stays silent")]
    [InlineData("sends data first")]
    [InlineData("sends a key for somebody else")]
    public void A_server_that_gives_no_key_is_a_failed_connect_and_the_next_starts_clean(string manner)
    {
        if (manner == "stays silent") client.ConnectTimeout = TimeSpan.FromSeconds(0.5);
        Connect();
        if (manner != "stays silent")
        {
            var key = server.PrepareKey();
            byte[] foreign = [.. key[..5], .. new byte[128]];
            server.Send(manner switch { "hangs up" => key[..50], "sends data first" => server.Inform(2), _ => foreign });
            if (manner == "hangs up") server.HangUp();
        }

        Assert.Equal("failed", PumpToEnd());
        Assert.Single(complaints);
        TakeErrors();
        client.ConnectTimeout = TimeSpan.Zero;
        Establish();
    }

    [Theory]
    [InlineData("", false)]
    [InlineData("127.0.0.1", true)]
    public void Without_an_address_or_a_key_a_connect_fails_in_a_later_frame(string host, bool isReconnect)
    {
        client.Connect(host, server.Port, "", 0, isReconnect);
        Assert.Empty(seen);
        Assert.Equal("failed", PumpToEnd());
        Assert.Single(complaints);
        TakeErrors();
    }

    [Fact]
    public void Random_bytes_end_the_connection_and_nothing_else()
    {
        var random = new Random(5);
        for (var round = 0; round < 40; round++)
        {
            var noise = new byte[random.Next(5, 200)];
            random.NextBytes(noise);

            // Most noise would already fail at its length, or be passed over for its type.
            if (round % 4 != 0) new byte[] { 0, 0, 0, (byte)noise.Length, (byte)random.Next(4) }.CopyTo(noise, 0);
            var hasKey = round % 2 == 0 || round % 3 == 0;
            if (hasKey) Establish();
            else Connect();
            server.Send(noise);
            server.HangUp();
            Assert.Equal(hasKey ? "close" : "failed", PumpToEnd());
        }

        Assert.All(TakeErrors(), error => Assert.DoesNotContain("   at ", error));
    }

    [Fact]
    public void A_frame_from_before_a_reconnect_is_not_handled_again()
    {
        Establish();
        var old = server.Inform(2);
        server.Send(old);
        Pump(() => seen.Count > 0);

        client.Connect("127.0.0.1", server.Port, "", 0, isReconnect: true);
        server.Accept();
        server.Send([.. ScriptedServer.Greeting, .. old, .. server.Inform(3)]);
        server.HangUp();

        Assert.Equal("2 connect 3 close", PumpToEnd());
        Assert.Contains("replayed", Assert.Single(complaints));
    }

    [Fact]
    public void A_flood_is_held_back_at_the_server_while_no_frame_takes_it()
    {
        Establish();
        var large = server.Inform(0, new string('x', 250_000));
        Assert.Throws<SocketException>(() => Enumerable.Repeat(large, 1000).ToList().ForEach(server.Send));
    }

    [Fact]
    public void A_server_that_reads_nothing_ends_the_connection_and_not_the_game()
    {
        Establish();
        for (var sent = 0; sent < 1000; sent++) client.HotSend(MsgDef.CSGmCmd, new byte[200_000]);
        Assert.Equal("close", PumpToEnd());
    }

    [Fact]
    public void A_failing_handler_spoils_only_its_message_and_one_that_closes_is_the_last()
    {
        MsgHandler.Reg(MsgDef.SCInitFinish, _ => throw new InvalidOperationException("burnt"));
        MsgHandler.Reg(MsgDef.SCKick, _ => client.Close());
        Establish();
        server.Send([.. server.Frame(MsgDef.SCInitFinish, 2, []), .. server.Inform(3)]);
        server.Send([.. server.Frame(MsgDef.SCKick, 4, []), .. server.Inform(5)]);
        Assert.Equal(("3 close", 4), (PumpToEnd(), client.lastMsgSeq));
        Assert.Contains("burnt", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void A_patch_takes_an_id_over_and_hears_it_once()
    {
        void Patched(object message) => seen.Add("patch");
        MsgHandler.RegIL(MsgDef.SCInform, Patched);
        MsgHandler.RegIL(MsgDef.SCInform, Patched);
        Establish();
        server.Send(server.Inform(2));
        server.HangUp();
        Assert.Equal("patch close", PumpToEnd());
    }

    private void Keep(LogLine line)
    {
        if (line.Level < LogLevel.Warning) return;

        // A log as slow as that of a busy machine: whoever hears of an end must still find its reason written.
        Thread.Sleep(20);
        complaints.Enqueue(line.Text);
    }

    private void Connect()
    {
        seen.Clear();
        client.Connect("127.0.0.1", server.Port, "", 0, isReconnect: false);
        server.Accept();
    }

    private byte[] Establish()
    {
        Connect();
        var key = server.PrepareKey();
        server.Send(key);
        Assert.Equal("connect", Pump(() => seen.Count > 0));
        seen.Clear();
        return key;
    }

    private string PumpToEnd() => Pump(() => seen is [.., "close" or "failed"]);

    private string Pump(Func<bool> done)
    {
        Host.StepUntil(() =>
        {
            client.DealMessage();
            return done();
        });
        return string.Join(' ', seen);
    }
}
