namespace Tessaroon.Server;

/// <summary>Head pictures: kept as rows of <see cref="ConfHeadPhoto"/>, and named to clients by an address on the web port.</summary>
/// <remarks>The port may be another at the next start, so store the row or the player, never the address.</remarks>
public static class Faces
{
    /// <summary>What every player starts with.</summary>
    public const int First = 200;

    private const int Portrait = 2;

    /// <summary>For the <c>imageId</c> of any record that shows this player.</summary>
    public static string FaceAddress(this Player player) => player.Change.FaceAddress(player.Get<Profile>().Head);

    /// <summary>Writes on the record what everybody may see of the player.</summary>
    public static T Showing<T>(this T card, Player player) where T : IPlayerCard
    {
        var profile = player.Get<Profile>();
        card.name = profile.Name;
        card.imageId = player.FaceAddress();
        card.avatarInfo = profile.AvatarInfo;
        card.level = profile.Level;
        card.medal = profile.Medals;
        return card;
    }

    public static string FaceAddress(this Change change, int head) => $"{change.World.Site}/faces/{head}.png";

    /// <summary>The row behind such an address, or a row's number as it is; 0 for anything else.</summary>
    public static int HeadOf(string? address) => int.TryParse(Path.GetFileNameWithoutExtension(address), out var head) ? head : 0;

    /// <summary>Null for a row that is no face.</summary>
    public static ConfHeadPhoto? Row(int head) => GameRows.Shipped.Get<ConfHeadPhoto>(head) is { type: Portrait } row ? row : null;
}
