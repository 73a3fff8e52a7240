namespace Tessaroon.Game.Tests;

/// <summary>The ways into alliances and wars, for the tests of every feature that needs one.</summary>
internal static class AllianceSteps
{
    /// <summary>The id of the first alliance that is founded after those of the neighbours.</summary>
    public const long FirstOfPeople = 5;

    /// <summary>Joins the Early Birds, neighbours who take in everybody at once.</summary>
    public static void JoinTheEarlyBirds(this TestPlayer player)
    {
        player.AwaitNeighbours();
        var birds = player.Ask<SCLeagueSearch>(new CSLeagueSearch { name = "Early Birds" }).leagueInfo.Single();
        player.Do(() => AllianceModel.Instance.CSLeagueRequest(birds.leagueId, ""));
        player.Do(WindowManager.HideAllWindow);
    }

    /// <summary>Ends the stages of the alliance's war before their time until this one has come.</summary>
    public static void SkipToWarStage(this TestPlayer player, AllianceWarStage stage)
    {
        var war = AllianceModel.Instance.MyAllianceData.AllinaceWarData.AllianceWarInfo;
        for (var ended = 0; ended < 6 && war.WarStage != stage; ended++) player.Command("war me");
        Assert.Equal(stage, war.WarStage);
    }
}
