namespace Tessaroon.Server;

/// <summary>The one way to change a player's medals, which also tells their alliance.</summary>
public static class Medals
{
    public static void AddMedals(this Player player, int change)
    {
        if (change == 0) return;

        var profile = player.Get<Profile>();
        player.Update.medal = profile.Medals += change;
        RecordFeature.Note(player, best => best.MostMedals = Math.Max(best.MostMedals, profile.Medals));
        player.ShowToAlliance();
    }
}
