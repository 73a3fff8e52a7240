namespace Tessaroon.Server;

/// <summary>A raid from the side of one of the two players. The changes are that player's own.</summary>
/// <param name="Id">Counts up from 1 for each player.</param>
internal sealed record RaidLog(int Id, PvpLogType Kind, bool IsAttacker, bool IsWin, long OtherId, long Time)
{
    public int Medals { get; init; }

    public int Bread { get; init; }

    public int Iron { get; init; }

    /// <summary>How often the player may still pay it back.</summary>
    public int Revenges { get; set; }

    internal DBattleLog Describe(Change change)
    {
        var other = change.Player(OtherId);
        var profile = other.Get<Profile>();
        return new()
        {
            id = Id,
            type = (int)Kind,
            isAttacker = IsAttacker,
            isWin = IsWin,
            targetId = OtherId,
            targetName = profile.Name,
            imageId = other.FaceAddress(),
            avatarInfo = profile.AvatarInfo,
            targetMedal = profile.Medals,
            isRobot = other.IsNeighbour(),
            createTime = Time,
            revengeAmount = Revenges,
            medalChange = Medals,
            foodChange = Bread,
            ironChange = Iron,
        };
    }
}
