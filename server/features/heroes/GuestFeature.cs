/*
 * Keeps a list of sleeping guests for each player and mirrors it to the client. Admit adds guests
 * for rewards, the command and Grow; SeeOff removes those who are awake and grants zest for them.
 * Only the arrival is stored: WakesAt works out the end of the stay from the houses standing at
 * that moment, and Describe turns it into the arrival that the client is told.
 */
namespace Tessaroon.Server;

/// <summary>Sleepwalkers who come as rewards, sleep for a day, less with a better Snooze House, and leave zest when they wake up.</summary>
internal sealed class GuestFeature : IFeature
{
    private const int MostAtOnce = 100;

    private static GameRows Rows => GameRows.Shipped;

    public void Register(Registry on)
    {
        on.Login(LoginStage.Army, PushGuests);
        on.Reward(RewardTypes.Sleepwalker, (player, reward) => Admit(player, reward.Id, reward.Count, player.Now));
        on.Request<CSResolveZombie>(SeeOff, refused: _ => new SCResolveZombie { result = false });
        on.Deed<BuildingFinished>(ShortenStays);
        on.Deed<BadgeCleared>(MarkSeen);
        on.Grow(LoginStage.Rest, Grow);
        on.Command("sleeper", "ROW", "brings a guest, such as 50001", (player, words) => Admit(player, words.Number<int>(), 1, player.Now));
    }

    private static void PushGuests(Player player)
    {
        player.Push(new SCZombieInit { zombies = [.. player.Get<Guests>().All.Select(guest => Describe(player, guest))] });
    }

    private static void Admit(Player player, int rowSn, int count, long since)
    {
        Refusal.Unless(Rows.Get<ConfZombie>(rowSn) is not null && count <= MostAtOnce);
        var guests = player.Get<Guests>();
        var update = new SCZombieUpdate();
        for (var i = 0; i < count; i++)
        {
            // LastId only rises, so an id is not used again after its guest has left, and SeeOff
            // can pick guests by id alone.
            guests.All.Add(new(++guests.LastId, rowSn, since, IsNew: true));
            update.add.Add(Describe(player, guests.All[^1]));
        }

        player.Push(update);
    }

    private static void SeeOff(Player player, CSResolveZombie request)
    {
        var guests = player.Get<Guests>().All;
        var leaving = guests.FindAll(guest => request.localIds.Contains(guest.Id));
        // Equal counts mean that each id was found and none was repeated: [5, 5] finds one guest
        // for two ids and is refused, as are an unknown id and an empty list.
        Refusal.Unless(leaving.Count > 0 && leaving.Count == request.localIds.Count, HeroRefusals.GuestGone);
        // One sleeper refuses the whole request, before anybody is removed or paid for.
        Refusal.Unless(leaving.TrueForAll(guest => WakesAt(player, guest) <= player.Now), HeroRefusals.GuestAsleep);
        guests.RemoveAll(leaving.Contains);
        player.Push(new SCZombieUpdate { del = [.. request.localIds] });

        var zest = leaving.Sum(guest => Rows.Get<ConfZombie>(guest.RowSn)?.breakToken ?? 0);
        player.Grant([Reward.Resource(ResourceIds.Zest, zest)], RewardSource.Farewell);
        player.Push(new SCResolveZombie { result = true, resultSerum = zest });
    }

    private static void ShortenStays(Player player, BuildingFinished finished)
    {
        if (finished is not (BuildingIds.SnoozeHouse, _)) return;
        // No stored guest changes here. WakesAt already counts the new house, but the client holds
        // arrivals worked out with the old ones and needs them again.
        player.Push(new SCZombieUpdate { mod = [.. player.Get<Guests>().All.Select(guest => Describe(player, guest))] });
    }

    private static void MarkSeen(Player player, BadgeCleared cleared)
    {
        if (cleared.Badge == RedDotType.Zombie)
        {
            // Guests are immutable records, so the list is replaced by one of copies.
            player.Get<Guests>().All = player.Get<Guests>().All.ConvertAll(guest => guest with { IsNew = false });
        }
    }

    private static void Grow(Player player)
    {
        // LastId stays above 0 after the guests have left, so this fills the list only for a
        // player who never had one.
        if (player.Get<Guests>().LastId > 0) return;

        foreach (var (index, row) in Rows.Of<ConfZombie>().Take(4).Index())
        {
            // The arrivals lie 0, 8, 16 and 24 hours back, so the guests wake at different times.
            Admit(player, row.sn, 1, player.Now - (index * 8 * TimeSpan.MillisecondsPerHour));
        }
    }

    private static long WakesAt(Player player, Guest guest)
    {
        var houses = player.Get<City>().Standing.Select(building => building.Row)
            .Where(row => row is { buildingClass: BuildingIds.SnoozeHouse, level: > 0 });
        // The shortest stay wins, and the appended full stay keeps Min from failing when no house
        // stands. Stays are in seconds, times in milliseconds: with a full stay of 86400 and a
        // house of 72000, the guest wakes 72000000 after Since, and Describe tells an arrival
        // 14400000 before it.
        return guest.Since + (1000L * houses.Select(house => house.zombieTime).Append(FullStay(guest)).Min());
    }

    private static int FullStay(Guest guest) => Rows.Get<ConfZombie>(guest.RowSn)?.time ?? 0;

    /// <summary>The client counts a full stay from the arrival, so a shorter stay is told as an earlier arrival.</summary>
    private static DZombie Describe(Player player, Guest guest) =>
        new() { id = guest.Id, confId = guest.RowSn, isNew = guest.IsNew, createTime = WakesAt(player, guest) - (1000L * FullStay(guest)) };

    private sealed record Guest(long Id, int RowSn, long Since, bool IsNew);

    private sealed class Guests
    {
        public List<Guest> All { get; set; } = [];

        public long LastId { get; set; }
    }
}
