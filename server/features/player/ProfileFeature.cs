/*
 * Names and dates a new player, fills the client's DHuman from the stored profile, and pushes the
 * records and switches at login. It also adds the levels to a player made by the grow command, by
 * way of experience and not by setting the level.
 */
namespace Tessaroon.Server;

/// <summary>Who the player is, and the lists that the client must have at every login even while they are empty.</summary>
internal sealed class ProfileFeature : IFeature
{
    private const int GrownLevel = 33;

    public void Register(Registry on)
    {
        on.NewPlayer(Christen);
        on.Human(Describe);
        on.Login(LoginStage.Record, PushRecord);
        on.Grow(LoginStage.Record, Grow);
    }

    private static void Grow(Player player)
    {
        // Adds up the experience of the rows from the present level to 32 and gives what is
        // lacking. Give then climbs level by level, paying each row's exp, and so brings the
        // energy and gems of each level too. From level 33 on no row matches, and the sum of 0
        // gives nothing.
        var needed = GameRows.Shipped.Of<ConfHuman>().Where(row => row.sn >= player.Get<Profile>().Level && row.sn < GrownLevel);
        player.Give(ResourceIds.Experience, Math.Max(0, needed.Sum(row => row.exp) - player.Amount(ResourceIds.Experience)));
    }

    private static void Christen(Player player)
    {
        var profile = player.Get<Profile>();
        profile.Name = player.Change.World.Accounts.DeveloperName(player.Id)
            ?? player.Get<Locale>().Text("name_before_chosen", [$"{player.Id}"]);
        profile.Created = player.Now;
    }

    private static void Describe(Player player, DHuman human)
    {
        var profile = player.Get<Profile>();
        // Compares before it counts: the first description finds 0, reports a new user and leaves
        // 1. Each further call counts as another login.
        human.isNewUser = profile.Logins++ == 0;
        human.name = profile.Name;
        human.shrotId = player.InviteCode();
        human.level = profile.Level;
        human.medal = profile.Medals;
        human.imageId = player.FaceAddress();
        human.avatarInfo = profile.AvatarInfo;
        human.timeCreate = profile.Created;
        human.freeCnTimes = 1;

        // The client sets its clock by this.
        human.lastLoginDate = player.Now;
    }

    private static void PushRecord(Player player)
    {
        player.Push(new SCHumanRecordInit { humanRecord = player.DescribeGuides() });
        player.Push(new SCGameSwitchList
        {
            switchs =
            {
                new() { switchKey = "avatar_shop_func_open", switchValue = "1" },
                new() { switchKey = "stronghold_level_limit_close", switchValue = $"{GameRows.Shipped.Of<ConfStrongholdLimit>().Count}" },
            },
        });
        player.Push(new SCAbTestInit());
    }
}
