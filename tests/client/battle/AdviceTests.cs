namespace Tessaroon.Client.Tests;

public sealed class AdviceTests() : ShellTest(new MadeUpPlayer())
{
    [Fact]
    public void A_lost_fight_names_the_best_of_the_troops_that_can_still_grow()
    {
        MadeUpCity.Grown();
        MadeUpArmy.Load();
        var best = TroopModel.Instance.All.MaxBy(troop => troop.TeamPower)!;
        Assert.Equal(TroopModel.LevelCap(best), best.Level);

        var window = Open(WindowType.Window_BattleResult, new Window_BattleResultScript.Param(0, 0, false, [], true, 1));

        var lines = window.GetAllBelow<AdviceRow>().Select(row => row.SceneObject.Find<Text>("Line")!.Value);
        Assert.Contains("Dawn Guard, up to level 12", lines);
    }

    [Fact]
    public void A_lost_attack_in_a_war_is_not_told_to_change_a_team_that_may_not_fight_again()
    {
        MadeUpHeroes.Load();

        var window = Open(WindowType.Window_BattleResult, new Window_BattleResultScript.Param(0, 0, false, [], true, (int)BattleType.War));

        Assert.Empty(window.GetAllBelow<AdviceRow>());
    }
}
