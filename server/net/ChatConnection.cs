using System.Buffers;
using System.Net.Sockets;

namespace Tessaroon.Server;

/// <summary>A client on the chat port. It proves itself with the token of its game session; what it says about itself is ignored.</summary>
internal sealed class ChatConnection(Socket socket, World world) : Connection("chat", socket, world)
{
    protected override Dictionary<long, Connection> Present => World.InChat;

    protected override void Write(IBufferWriter<byte> output, int messageId, int sequence, ReadOnlySpan<byte> body) =>
        ChatFrames.Write(output, messageId, sequence, body);

    protected override void Receive(Span<byte> frame)
    {
        if (Read(ChatFrames.Read(frame)) is not { } request || IsDismissed) return;

        if (request is CSZChatLogin login) LogIn(login);
        else World.Answer(this, World.Registry.ChatRequests, request);
    }

    private void LogIn(CSZChatLogin login)
    {
        if (!World.Sessions.HasToken(login.humanId, login.token) || (PlayerId != 0 && PlayerId != login.humanId))
        {
            Refuse("a chat login with a wrong token", new SCZChatLoginResult { resultCode = (int)LoginVerdict.NotBelieved });
            return;
        }

        if (PlayerId == 0) Enter(login.humanId);

        Send(new SCZChatLoginResult { resultCode = (int)LoginVerdict.Accepted });
        foreach (var step in World.Registry.ChatLoginSteps) World.Run(login.humanId, step);
    }
}
