using System.Buffers;
using System.Net;
using System.Net.Sockets;

namespace Tessaroon.Client.Tests;

/// <summary>A game server that says exactly what a test tells it to.</summary>
internal sealed class ScriptedServer : IDisposable
{
    private const int OfferLength = 169, PatienceMilliseconds = 30_000;

    private readonly TcpListener listener = new(IPAddress.Loopback, 0);
    private readonly AESKeyConfig key = AESKeyConfig.CreateRandom();
    private Socket? peer;

    public ScriptedServer() => listener.Start();

    public int Port => ((IPEndPoint)listener.LocalEndpoint).Port;

    public static byte[] Greeting => Convert.FromHexString("0000000D010000046200000001");

    public void Accept()
    {
        peer?.Dispose();
        Assert.True(listener.Server.Poll(TimeSpan.FromMilliseconds(PatienceMilliseconds), SelectMode.SelectRead));
        peer = listener.AcceptSocket();
        peer.NoDelay = true;
        peer.ReceiveTimeout = PatienceMilliseconds;
        peer.SendTimeout = 1000;
    }

    /// <summary>Greets, and gives the answer to the client's offer without sending it.</summary>
    public byte[] PrepareKey()
    {
        Send(Greeting);
        var offer = new byte[OfferLength];
        using var stream = new NetworkStream(peer!);
        stream.ReadExactly(offer);
        return NetMsgEncoder.Encode(KeyExchange.Answer(GameFrames.AfterType(offer), key));
    }

    public byte[] Frame(int messageId, int sequence, byte[] body)
    {
        var output = new ArrayBufferWriter<byte>();
        using var cipher = new PayloadCipher(key);
        GameFrames.Write(output, messageId, sequence, body, cipher);
        return output.WrittenSpan.ToArray();
    }

    public byte[] Inform(int sequence, string content = "") =>
        Frame(MsgDef.SCInform, sequence, MessageCodec.Write(new SCInform { channel = sequence, content = content }));

    public void Send(byte[] bytes) => peer!.Send(bytes);

    public void HangUp() => peer!.Shutdown(SocketShutdown.Send);

    public void Dispose()
    {
        peer?.Dispose();
        listener.Dispose();
    }
}
