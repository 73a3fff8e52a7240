namespace Tessaroon.Server;

/// <summary>A short cut for looking, testing and measuring: the player of day 30, to whom each feature adds its share.</summary>
internal sealed class GrowFeature : IFeature
{
    public void Register(Registry on) =>
        on.Command("grow", "", "makes a player of day 30, with every kind of building", (player, _) => Grow(player));

    private static void Grow(Player player)
    {
        foreach (var (_, step) in player.Change.World.Registry.GrowSteps.OrderBy(each => each.Stage))
        {
            step(player);
        }
    }
}
