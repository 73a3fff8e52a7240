using System.Buffers;
using System.Net;
using System.Net.Sockets;
using msg;
using Tessaroon.Protocol;
using Utils;

namespace Tessaroon.Server.Tests;

/// <summary>A client with nothing but the wire: it sends what it is told, and blocks until the next message has come.</summary>
public sealed class RawClient : IDisposable
{
    private static readonly RSAKeyConfig KeyPair = RSACrypto.CreateRSAKey();

    private readonly Socket socket = new(SocketType.Stream, ProtocolType.Tcp) { NoDelay = true, ReceiveTimeout = 30_000 };
    private readonly FrameCutter cutter = new();
    private readonly bool isChat;
    private PayloadCipher? cipher;
    private int sent;

    /// <summary>Connects, and on the game port takes the greeting.</summary>
    public RawClient(int port, bool isChat = false)
    {
        this.isChat = isChat;
        socket.Connect(LocalServer.Host, port);
        Port = ((IPEndPoint)socket.LocalEndPoint!).Port;
        if (!isChat) Expect<SCHandshake>();
    }

    /// <summary>Its own end of the connection, by which the server's log names it.</summary>
    public int Port { get; }

    public string SessionId { get; private set; } = "";

    public string Token { get; private set; } = "";

    /// <summary>The last sequence number above 1 that has come.</summary>
    public int Received { get; set; }

    /// <summary>The player as the character login gave them.</summary>
    public DHuman Human { get; private set; } = new();

    /// <summary>What came between the character login and the end of the initial data.</summary>
    public List<msg_base> InitialData { get; private set; } = [];

    public RawClient ExchangeKeys()
    {
        SendBytes(NetMsgEncoder.Encode(KeyExchange.Offer(KeyPair)));
        var answer = NextFrame();
        lock (KeyPair)
        {
            cipher = new PayloadCipher(KeyExchange.ReadAnswer(GameFrames.AfterType(answer), KeyPair));
        }

        return this;
    }

    /// <summary>Sends the first of the two logins and gives its result code.</summary>
    public int LogInAccount(string uid, string token = "", string language = "en")
    {
        Send(new CSLogin { loginStr = $$"""{"uid":"{{uid}}","token":"{{token}}","fbId":null,"ptToken":null}""", device = "Desktop", language = language });
        var answers = Until<SCLoginResult>();
        var result = (SCLoginResult)answers[^1];
        SessionId = answers.OfType<SCSessionId>().SingleOrDefault()?.sessionId ?? "";
        Token = result.token ?? "";
        return result.resultCode;
    }

    /// <summary>The whole road, up to the end of the initial data.</summary>
    public RawClient LogIn(string uid, string token = "", string language = "en")
    {
        ExchangeKeys().LogInAccount(uid, token, language);
        Send(new CSCharacterLogin { token = Token });
        Human = Expect<SCCharacterLoginResult>().human ?? throw new IOException("The login was refused.");
        InitialData = Until<SCInitFinish>()[..^1];
        return this;
    }

    /// <summary>Leaves this connection and asks to go on with its session on a new one, whose first message is the result.</summary>
    public RawClient Reconnect(int port)
    {
        Dispose();
        var next = new RawClient(port) { cipher = cipher, SessionId = SessionId, Token = Token, Received = Received, Human = Human };
        next.Send(new CSAccountReconnect { oldSessionId = SessionId, token = Token, num = Received });
        return next;
    }

    /// <summary>The frame that would carry the message, for tests that tamper with it.</summary>
    public byte[] Encode(msg_base message) => Encode(message._msgid(), MessageCodec.Write(message));

    public byte[] Encode(int messageId, byte[] body)
    {
        var frame = new ArrayBufferWriter<byte>();
        if (isChat) ChatFrames.Write(frame, messageId, ++sent, body);
        else GameFrames.Write(frame, messageId, ++sent, body, cipher);

        return frame.WrittenSpan.ToArray();
    }

    public void Send(msg_base message) => SendBytes(Encode(message));

    public void SendBytes(byte[] bytes) => socket.Send(bytes);

    /// <summary>Sends a request and gives all that it brings. What came before is dropped.</summary>
    public List<msg_base> Ask(msg_base request)
    {
        Drain();
        Send(request);
        return Drain();
    }

    /// <summary>Sends a request and gives its one answer of that class, whatever else it brings.</summary>
    public T Ask<T>(msg_base request)
        where T : msg_base
    {
        var answers = Ask(request);
        return answers.OfType<T>().ToList() is [var answer]
            ? answer
            : throw new InvalidDataException($"Expected one {typeof(T).Name}, but got: {string.Join(", ", answers)}");
    }

    /// <summary>The very next message, which must be of that class. Reports of farms, news of others and pings are passed over.</summary>
    public T Expect<T>()
        where T : msg_base
    {
        var message = Next();
        while (message is SCBuildingResource or SCGetTopPalyer or SCPing && message is not T) message = Next();

        return message as T ?? throw new InvalidDataException($"Expected {typeof(T).Name}, but got {message}.");
    }

    /// <summary>All messages up to and including the next of that class.</summary>
    public List<msg_base> Until<T>()
        where T : msg_base
    {
        List<msg_base> messages = [Next()];
        while (messages[^1] is not T) messages.Add(Next());

        return messages;
    }

    /// <summary>Everything that the server has to say by now, but for pings. It answers in order, so a question marks the end.</summary>
    public List<msg_base> Drain()
    {
        Send(isChat ? new CSPing() : new CSHandshake());
        var messages = isChat ? Until<SCPing>() : Until<SCHandshake>();
        return [.. messages.SkipLast(1).Where(message => message is not SCPing)];
    }

    /// <summary>Returns when the server has closed the connection, whatever it sent before.</summary>
    public void AwaitClose()
    {
        try
        {
            var ignored = new byte[4096];
            while (socket.Receive(ignored) > 0)
            {
            }
        }
        catch (SocketException error) when (error.SocketErrorCode == SocketError.ConnectionReset)
        {
        }
    }

    public void Dispose() => socket.Dispose();

    private msg_base Next()
    {
        var frame = isChat ? ChatFrames.Read(NextFrame()) : GameFrames.Read(NextFrame(), cipher);
        Received = frame.Sequence > 1 ? frame.Sequence : Received;
        return MsgParser.Parse(frame.MessageId, frame.Body);
    }

    private Span<byte> NextFrame()
    {
        Span<byte> frame;
        while (!cutter.TryCut(out frame))
        {
            var count = socket.Receive(cutter.GetSpace().Span);
            cutter.Advance(count > 0 ? count : throw new EndOfStreamException("The server has closed the connection."));
        }

        return frame;
    }
}
