namespace Tessaroon.Server;

/// <summary>Tells the players who come with the world from the people who play.</summary>
public static class Neighbours
{
    /// <summary>Ends each of their names. No person's name may contain it.</summary>
    internal const char Mark = '*';

    /// <summary>True for a player whom nobody plays.</summary>
    public static bool IsNeighbour(this Player player) => player.Get<Neighbour>().Number > 0;

    /// <summary>All of them, the weakest first. Empty until the first login has brought them.</summary>
    public static IReadOnlyList<Player> AllNeighbours(this Change change) =>
    [
        .. from known in change.Survey<Neighbour>()
           where known.Value.Number > 0
           orderby known.Value.Number
           select change.Player(known.Key),
    ];
}
