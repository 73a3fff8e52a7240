namespace Tessaroon.Server;

/// <summary>How one class of request is answered, and the answer by which the client knows that it was refused.</summary>
internal sealed record RequestHandler(Action<Player, msg_base> Answer, Func<msg_base, int, msg_base?> Refused);
