/*
 * Connects titan hunts to logins, deeds, timers, client requests and a console command. The
 * handlers look up the hunt that an alliance shares and leave the passing of its time to
 * TitanCourse. Wake and Turn can first move the hunt's Until to now, since that is the time from
 * which a next titan may get up, and call TitanCourse.Review after it.
 */
namespace Tessaroon.Server;

/// <summary>Brings titans to alliances in which somebody plays, and pays the reward of a hunt.</summary>
internal sealed class TitanFeature : IFeature
{
    public void Register(Registry on)
    {
        on.Login(LoginStage.Rest, Remind);
        on.Deed<CameOnline>((player, _) => Review(player));
        on.Deed<AllianceJoined>((player, _) => Wake(player));
        on.WorldTimer<Due>((change, timer, due) => TitanCourse.Pass(change, change.TitanHunt(timer.Alliance), due));
        on.Request<CSLeagueBossInfo>(Describe, refused: _ => new SCLeagueBossInfo { result = false });
        on.Request<CSClearBossReward>((player, _) =>
        {
            TitanRewards.Collect(player);
            player.Push(new SCClearBossReward());
        });
        on.Command("titan", "[HP]", "ends the hunt or the rest, or sets the titan's health", Turn);
    }

    private static void Remind(Player player)
    {
        // A result stays in TitanPart until it is collected or sent as a letter, so an untaken one
        // is shown again at the next login, decoded from its stored bytes.
        if (player.Get<TitanPart>().Result is { } result) player.Push(MessageCodec.Read<SCLeagueBossResultMsg>(result.Message));
    }

    private static void Review(Player player)
    {
        if (player.Alliance() is { } alliance) TitanCourse.Review(player.Change, alliance);
    }

    /// <summary>A new member finds a titan at once. Leaving and joining again brings no second one on the same day.</summary>
    private static void Wake(Player player)
    {
        var part = player.Get<TitanPart>();
        var hunt = player.Change.TitanHunt(player.Get<Membership>().AllianceId);
        if (player.IsNeighbour() || hunt.IsUp) return;

        // Cuts short a rest that still runs: with Until at 5000 and now at 3000, Until becomes
        // 3000. A rest that is already over does not use up the player's one chance of the day.
        if (hunt.Until > player.Now && part.WokeOneOn < player.Today())
        {
            part.WokeOneOn = player.Today();
            hunt.Until = player.Now;
        }

        Review(player);
    }

    private static void Describe(Player player, CSLeagueBossInfo request)
    {
        Refusal.Unless(player.Alliance()?.Id == request.leagueId, TitanMessageTexts.NoAlliance);
        var hunt = player.Change.TitanHunt(request.leagueId);
        player.Push(new SCLeagueBossInfo { result = true, isOpen = hunt.IsUp, bossInfo = Titans.Describe(player.Change, hunt) });
    }

    private static void Turn(Player player, Arguments words)
    {
        var alliance = player.Alliance() ?? throw new FormatException("The player has no alliance.");
        var hunt = player.Change.TitanHunt(alliance.Id);
        if (!hunt.IsUp)
        {
            hunt.Until = player.Now;
            TitanCourse.Review(player.Change, alliance);
        }
        else if (words.Rest == "")
        {
            TitanCourse.End(player.Change, hunt, TitanStatus.GotAway, player.Now);
        }
        else
        {
            // Kept from 1 to the monster's full health. A 0 becomes 1, so this branch cannot bring
            // the titan to no health; the command without words ends the hunt.
            hunt.Health = Math.Clamp(words.Number<int>(), 1, hunt.Monster.hp);
            Titans.TellAlliance(player.Change, hunt);
        }
    }

    /// <summary>The next thing happens in the hunt of that alliance.</summary>
    internal sealed record Due(long Alliance);
}
