namespace Tessaroon.Client;

/// <summary>What the help centre is told about the player who asks.</summary>
public sealed record HelpSeeker(
    string? UserId, long RoleId, int RoleLevel, string? RoleName, int CastleLevel, long CreateTime, long TotalCost)
{
    /// <summary>In the order and of the kinds that the native side takes.</summary>
    public object?[] Arguments =>
        [UserId, $"{RoleId}", $"{RoleLevel}", RoleName, $"{CastleLevel}", $"{CreateTime}", GlobalConstants.ZoneId, $"{TotalCost}"];
}
