/*
 * Looks up the hunt of an alliance and turns it into the DLeagueBoss that clients get, for a
 * single request or, through TellAlliance, for the members. Names and pictures are read from the
 * players at the time of describing, since a TitanHit holds just the id, the damage and the time.
 */
namespace Tessaroon.Server;

/// <summary>Finds the hunt of an alliance, and describes it.</summary>
internal static class Titans
{
    /// <summary>At so many hits the reward grows.</summary>
    public static IReadOnlyList<int> DartStages { get; } = [10, 30, 60];

    /// <summary>
    /// The id as text is the key, so callers with the same alliance id ask for the same hunt.
    /// </summary>
    public static TitanHunt TitanHunt(this Change change, long allianceId) => change.Shared<TitanHunt>($"{allianceId}");

    public static DLeagueBoss Describe(Change change, TitanHunt hunt) => new()
    {
        sn = hunt.Titan,
        hp = hunt.Health,
        status = (int)hunt.Status,
        nextTime = hunt.Until,
        events = hunt.Hits.ConvertAll(hit => Describe(change, hit)),
        harpoonAttackNum = hunt.DartHits,
        harpoonNumConfig = [.. DartStages],
    };

    public static void TellAlliance(Change change, TitanHunt hunt)
    {
        // A hunt whose alliance is not found is told to nobody.
        if (change.FindAlliance(hunt.AllianceId) is { } alliance)
        {
            AllianceReports.TellMembers(change, alliance, new() { bossInfo = Describe(change, hunt) });
        }
    }

    private static DLeagueBossEvent Describe(Change change, TitanHit hit)
    {
        var player = change.Player(hit.PlayerId);
        var profile = player.Get<Profile>();
        return new()
        {
            humanId = player.Id,
            name = profile.Name,
            imageId = player.FaceAddress(),
            avatarInfo = profile.AvatarInfo,
            medal = profile.Medals,
            damage = hit.Damage,
            logTime = hit.Time,
        };
    }
}
