using Microsoft.Data.Sqlite;

namespace Tessaroon.Server;

/// <summary>The character login: starts the session and sends the initial data. A feature that fails here spoils only its share.</summary>
internal static class Arrival
{
    public static bool Admit(World world, Session session, Action enter)
    {
        var id = session.PlayerId;
        world.RunDueTimers();
        world.ReadError = null;
        if (HasBetterCopy(world, id)) return false;

        world.Kick(id, LoginVerdict.LoggedInElsewhere);
        foreach (var (feature, equip) in world.Registry.NewPlayerSteps)
        {
            world.Run(id, player => EquipOnce(player, feature, equip));
        }

        world.Run(id, Calendar.TurnPage);
        var admitted = world.Run(id, player =>
        {
            try
            {
                var human = new DHuman { id = id };
                world.Registry.HumanSteps.ForEach(describe => describe(player, human));
                world.Sessions.Open(session);
                player.Change.Then(enter);
                player.Push(new SCCharacterLoginResult
                {
                    resultCode = (int)LoginVerdict.Accepted, human = human, isSub = player.IsSubAccount(),
                });
            }
            catch (StorageException damage)
            {
                world.ReadError = damage;
                throw;
            }
        });
        if (admitted)
        {
            foreach (var (_, step) in world.Registry.LoginSteps.OrderBy(each => each.Stage))
            {
                world.Run(id, step);
            }

            world.Run(id, player => player.Push(new SCInitFinish()));
            world.Presence.Tell();
        }

        return admitted;
    }

    /// <summary>
    /// Whoever has lost one record, such as his bag, could still come in. But only a sound city is copied, so there would never be a copy
    /// again. That is why the game offers the latest one first. Only its own server can do that, and without a copy it lets him in.
    /// </summary>
    private static bool HasBetterCopy(World world, long player)
    {
        if (!world.Options.ObeysPlayers) return false;

        if (FindDamage(world, player) is not { } damage) return false;

        var error = new StorageException(StorageTrouble.DamagedRecord, world.Database.FilePath, damage);
        if (error.Copy is null) return false;

        world.Options.Log(error.Message);
        world.ReadError = error;
        return true;
    }

    private static string? FindDamage(World world, long player)
    {
        lock (world.Gate)
        {
            try
            {
                return Inspection.FindDamage(world.Database, player);
            }
            catch (SqliteException unreadable)
            {
                return unreadable.Message;
            }
        }
    }

    private static void EquipOnce(Player player, string feature, Action<Player> equip)
    {
        if (player.Get<Equipped>().Features.Add(feature)) equip(player);
    }

    private sealed class Equipped
    {
        public HashSet<string> Features { get; set; } = [];
    }
}
