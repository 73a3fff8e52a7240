using System.Buffers;
using System.Net.Sockets;

namespace Tessaroon.Server;

/// <summary>A client on the game port: greeting, then keys and the two logins or a reconnect, then the player's requests.</summary>
internal sealed class GameConnection(Socket socket, World world) : Connection("game", socket, world)
{
    private byte[] key = [];
    private PayloadCipher? cipher;
    private Session? offered;

    protected override Dictionary<long, Connection> Present => World.InGame;

    protected override void Greet() => GameFrames.WriteGreeting(Outlet.Writer, sequence: 1);

    protected override void Write(IBufferWriter<byte> output, int messageId, int sequence, ReadOnlySpan<byte> body) =>
        GameFrames.Write(output, messageId, sequence, body, cipher);

    protected override void Receive(Span<byte> frame)
    {
        var type = GameFrames.TypeOf(frame);
        if (IsDismissed && type != MsgType.HEARTBEAT) return;

        if (type == MsgType.CONNECT)
        {
            AnswerOffer(GameFrames.AfterType(frame));
            return;
        }

        switch (Read(GameFrames.Read(frame, cipher)))
        {
            case CSLogin login:
                LogIn(login);
                break;
            case CSCharacterLogin login:
                LogInCharacter(login);
                break;
            case CSAccountReconnect reconnect:
                Resume(reconnect);
                break;
            case CSHandshake:
                Send(new SCHandshake());
                break;
            case { } request:
                World.Answer(this, World.Registry.GameRequests, request, GameFrames.VectorOf(frame).ToArray());
                break;
        }
    }

    private void AnswerOffer(ReadOnlySpan<byte> offer)
    {
        var fresh = cipher is null ? AESKeyConfig.CreateRandom() : throw new FrameException("a second key offer");
        Outlet.Writer.Write(NetMsgEncoder.Encode(KeyExchange.Answer(offer, fresh)));
        UseKey(fresh.Key!);
    }

    private void LogIn(CSLogin login)
    {
        if (offered is not null || PlayerId != 0)
        {
            Refuse("a second login", new SCLoginResult { resultCode = (int)LoginVerdict.OutOfTurn });
            return;
        }

        var playerId = 0L;
        if (!World.Run(_ => playerId = World.Accounts.LogIn(login.loginStr, IsLoopback)))
        {
            Refuse("the accounts cannot be used", new SCLoginResult { resultCode = (int)LoginVerdict.Broken });
            return;
        }

        if (playerId == 0)
        {
            Refuse("the login names no account that it may enter", new SCLoginResult { resultCode = (int)LoginVerdict.NotBelieved });
            return;
        }

        SCHumanBaninfoUpdate? bans = null;
        World.Run(playerId, player => bans = player.IsBanned(BanType.ACCOUNT) ? player.DescribeBans() : null);
        if (bans is not null)
        {
            // The client shows how long the ban still lasts, and has no other way to know the time before its login.
            Send(new SCPing { date = World.Clock.Now });
            Refuse("the account is banned", bans);
            return;
        }

        World.Run(playerId, player => player.Get<Locale>().Choose(login.language));
        offered = new Session(playerId, Secret.New(), Secret.New(), key);
        Send(new SCSessionId { sessionId = offered.Id });
        Send(new SCLoginResult { resultCode = (int)LoginVerdict.Accepted, token = offered.Token, serverTimeStamp = World.Clock.Now });
    }

    private void LogInCharacter(CSCharacterLogin login)
    {
        var session = offered;
        offered = null;
        if (session is null)
        {
            Refuse("a character login out of turn", new SCCharacterLoginResult { resultCode = (int)LoginVerdict.OutOfTurn });
        }
        else if (!Secret.Equal(login.token, session.Token))
        {
            Refuse("a character login with a wrong token", new SCCharacterLoginResult { resultCode = (int)LoginVerdict.NotBelieved });
        }
        else if (!Arrival.Admit(World, session, () => Enter(session.PlayerId)))
        {
            Refuse("the player cannot be loaded", new SCCharacterLoginResult { resultCode = (int)LoginVerdict.Broken });
        }
    }

    private void Resume(CSAccountReconnect reconnect)
    {
        var session = World.Sessions.Find(reconnect.oldSessionId, reconnect.token);
        if (session is not null && session.PlayerId == PlayerId)
        {
            // The client asks again when the answer is slow; what it missed is on its way already.
            Send(new SCAccountReconnectResult { resultCode = (int)LoginVerdict.Accepted });
            return;
        }

        if (session is null || cipher is not null || World.Sessions.SentAfter(session.PlayerId, reconnect.num) is not { } missed)
        {
            Refuse("no such session to go on with", new SCAccountReconnectResult { resultCode = (int)LoginVerdict.NotBelieved });
            return;
        }

        UseKey(session.Key);
        Enter(session.PlayerId);
        Send(new SCAccountReconnectResult { resultCode = (int)LoginVerdict.Accepted });
        foreach (var (messageId, sequence, body) in missed)
        {
            Send(messageId, sequence, body);
        }
    }

    private void UseKey(byte[] bytes)
    {
        key = bytes;
        cipher = new PayloadCipher(new AESKeyConfig { Key = bytes });
    }
}
