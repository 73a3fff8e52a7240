namespace Tessaroon.Client;

/// <summary>One analytics event, with the player to whom it happened.</summary>
public sealed record GameEvent(string Key, string Type, string Payload, HelpSeeker Role, int ServerId, string AllianceId, string ShortId)
{
    private const int NoVip = -1;
    private const string NoSession = "";

    /// <inheritdoc cref="HelpSeeker.Arguments"/>
    public object?[] Arguments =>
    [
        GlobalConstants.ClientVersion, Role.UserId, $"{Role.RoleId}", ServerId, Role.RoleLevel, Role.CastleLevel, NoVip, AllianceId,
        Key, Payload, Role.UserId, NoSession, Type, ShortId,
    ];
}
