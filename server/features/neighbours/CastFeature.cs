namespace Tessaroon.Server;

/// <summary>
/// Brings the neighbours into the world, and to each player the letter that explains them, a moment after the player's first login and so
/// in nobody's way.
/// </summary>
internal sealed class CastFeature : IFeature
{
    private const int Delay = 3000;

    public void Register(Registry on)
    {
        on.NewPlayer(player => player.SetTimer(new Introduction(), player.Now + Delay));
        on.Timer<Introduction>((player, _, _) => Introduce(player));
    }

    private static void Introduce(Player player)
    {
        var host = Cast.Enter(player.Change);
        player.SendLetter(new("letter_neighbours_title", "letter_neighbours")
        {
            SenderKey = "letter_sender_ubo",
            Arguments = [host.InviteCode()],
        });
    }

    private sealed record Introduction;
}
