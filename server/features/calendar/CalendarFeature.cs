namespace Tessaroon.Server;

/// <summary>Brings the new day to those who are online at midnight. The others get it when they come back.</summary>
internal sealed class CalendarFeature : IFeature
{
    public void Register(Registry on)
    {
        on.Deed<CameOnline>((player, _) => KeepUp(player));
        on.Timer<Midnight>((player, _, _) => KeepUp(player));
    }

    private static void KeepUp(Player player)
    {
        if (player.IsOnline)
        {
            Calendar.TurnPage(player);
            player.SetTimer(new Midnight(), Calendar.StartOf(player.Today() + 1));
        }
    }

    private sealed record Midnight;
}
