namespace Tessaroon.Game.Tests;

/// <summary>Fighting, for the tests of every feature that has fights.</summary>
public static class FightSteps
{
    /// <summary>Lets Auto play the fight that is opening, as fast as frames come, and gives the server's answer to its result.</summary>
    public static SCBattleResult FightByAuto(this TestPlayer player)
    {
        player.Until(() => Screen_Battle.Director is { HasEnded: false });
        var answered = player.Received.OfType<SCBattleResult>().Count();
        Settings.Set(FightSwitches.AutoKey, 1);
        Settings.Set(FightSwitches.FastKey, 1);
        player.Hurry(() => Screen_Battle.Director!.HasEnded);
        Settings.Set(FightSwitches.AutoKey, 0);
        player.Until(() => player.Received.OfType<SCBattleResult>().Count() > answered);
        player.Settle();
        return player.Received.OfType<SCBattleResult>().Last();
    }

    /// <summary>Taps Fight in the open team editor, and lets Auto play.</summary>
    public static SCBattleResult FightWithTheTeam(this TestPlayer player)
    {
        player.Tap("Window/Foot/Go");
        return player.FightByAuto();
    }

    /// <summary>Gives five heroes of five colours at a total level, and saves them as team 1.</summary>
    public static void TakeTeam(this TestPlayer player, int level)
    {
        int[] rows = [HeroIds.Odo, HeroIds.Maud, HeroIds.Pippa, HeroIds.Gorm, HeroIds.Rufus];
        player.Command([.. rows.Select(row => $"hero me {row} {level} 1"), "give me experience 5000"]);
        var places = HeroModel.Instance.All.TakeLast(rows.Length)
            .Select((hero, index) => new DTeamItem { positionId = index + 1, heroId = hero.ID });
        Assert.True(player.Ask<SCSaveTeam>(new CSSaveTeam { teams = [new() { teamType = 1, items = [.. places] }] }).result);
    }
}
