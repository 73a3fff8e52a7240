namespace Tessaroon.Server;

/// <summary>Tells features who has come and gone. Connections end at any moment, so it is told later, between two changes.</summary>
internal sealed class Presence(World world)
{
    private readonly HashSet<long> online = [];
    private readonly Queue<long> moved = [];

    public void Note(long playerId)
    {
        if (!moved.Contains(playerId)) moved.Enqueue(playerId);
    }

    public void Tell()
    {
        while (moved.TryDequeue(out var id))
        {
            if (world.InGame.ContainsKey(id))
            {
                online.Add(id);
                world.Run(id, player => player.Did(new CameOnline()));
            }
            else if (online.Remove(id))
            {
                world.Run(id, player => player.Did(new WentOffline()));
            }
        }
    }
}
