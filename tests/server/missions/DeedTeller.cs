namespace Tessaroon.Server.Tests;

/// <summary>Lets a test tell any deed in a player's name.</summary>
internal sealed class DeedTeller : IFeature
{
    private IDeed[] deeds = [];

    public void Register(Registry on) => on.Command("tell", "", "", (player, _) => Array.ForEach(deeds, player.Did));

    public void Tell(TestServer server, params IDeed[] told)
    {
        deeds = told;
        server.Command("tell ada");
    }
}
