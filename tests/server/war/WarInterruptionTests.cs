namespace Tessaroon.Server.Tests;

/// <summary>What happens to a fight when its war goes on without it. Cy fights beside Ada, and Dot beside Bob.</summary>
public sealed class WarInterruptionTests : WarTest
{
    private readonly RawClient cy;

    public WarInterruptionTests()
    {
        Joined("cy", Ada);
        Joined("dot", Bob);
        SkipTo(Battle);
        cy = Server.LogIn("cy");
    }

    [Fact]
    public void Of_two_who_choose_the_same_camp_at_once_one_gets_it()
    {
        RawClient[] rivals = [Ada, cy];
        foreach (var rival in rivals) rival.Send(new CSLockTarget { targetId = Bob.Human.id });

        Assert.Single(rivals, rival => rival.Drain().OfType<SCLockTarget>().Single().result);
    }

    [Fact]
    public void A_fight_that_the_war_does_not_wait_for_earns_nothing_and_says_so()
    {
        var fight = Played(Begin(Ada, Bob.Human.id));
        Server.Command("war ada");

        Assert.Equal((false, (int)FightRefusal.TooLate), Answer(Ada, fight));
        BothLogInAgain();
        Assert.All(WarOf(Ada).warInfos, side => Assert.Equal(0, side.warPoint));
    }

    [Fact]
    public void Who_is_dismissed_in_a_fight_frees_the_camp_and_gets_a_letter_after_the_war()
    {
        var fight = Played(Begin(cy, Bob.Human.id));
        Ask(new CSLeagueKick { leagueId = AdasAlliance, humanId = cy.Human.id });

        Assert.Equal((false, (int)FightRefusal.NoMember), Answer(cy, fight));
        BothLogInAgain();
        Assert.True(WarOf(Ada).warInfos.SelectMany(side => side.grids).Single(grid => grid.humanId == cy.Human.id).leaveLeague);
        Begin(Ada, Bob.Human.id);

        Server.Command("war ada");
        Assert.Single(cy.Drain().OfType<SCNewMailNotifyMessage>());
        Assert.Empty(Server.LogIn("cy").InitialData.OfType<SCLeagueWarReward>());
    }

    [Fact]
    public void Who_comes_back_has_a_name_again_but_only_watches()
    {
        Ask(new CSLeagueKick { leagueId = AdasAlliance, humanId = cy.Human.id });
        cy.Ask(new CSLeagueRequest { leagueId = AdasAlliance });
        var news = Ask(new CSLeagueRequestAccept { leagueId = AdasAlliance, humanId = cy.Human.id });

        Assert.False(news.OfType<SCUpdateWarGrid>().Last().grids.Single().leaveLeague);
        var back = Server.LogIn("cy");
        Assert.Equal((false, true), (CampOf(back).leaveLeague, WarOf(back).spectator));
    }

    [Fact]
    public void A_forged_result_gives_the_attack_and_the_heroes_back()
    {
        var forged = Played(Begin(Ada, Bob.Human.id));
        forged.result!.heros[0].endHp++;

        Assert.Equal((false, (int)FightRefusal.NotTrue), Answer(Ada, forged));
        BothLogInAgain();
        Assert.Equal((3, 0), (WarOf(Ada).energy, WarOf(Ada).heroRecord.Count));
        Begin(Ada, Bob.Human.id);
    }

    private static (bool, int) Answer(RawClient player, CSBattleResult result)
    {
        var answer = player.Ask<SCBattleResult>(result);
        return (answer.result, answer.errorCode);
    }
}
