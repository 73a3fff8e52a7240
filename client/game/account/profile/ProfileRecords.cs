namespace Tessaroon.Client;

/// <summary>The values of the profile's twenty records.</summary>
internal static class ProfileRecords
{
    private const int SecondMapRow = 17, ThirdMapRow = 19;
    private const string None = "-";

    private static PlayerModel Player => PlayerModel.Instance;

    private static WorldMapModel Campaign => WorldMapModel.Instance;

    private static bool HasSecondMap => Campaign.CurLevelId > ConfHumanAttribute.Get(SecondMapRow)?.display;

    private static bool HasThirdMap => Campaign.GetCurChapterInfo(3)?.CurLevelInfo?.Id >= ConfHumanAttribute.Get(ThirdMapRow)?.display;

    /// <summary>Null for the record of a map that the player has not reached.</summary>
    public static string? ValueOf(ConfHumanAttribute row) => row.sn switch
    {
        1 => PlaceOn(Season.S1),
        2 => Whole(Campaign.PassNomalLevelIds.Count),
        3 => Whole(Campaign.GetPassHardLevels(Season.S1).Count),
        4 => AllianceModel.Instance.HasLeague ? Markup.Quote(AllianceModel.Instance.MyAllianceInfo.Name) : None,
        5 => StrongestHero(),
        6 => Whole(HomeModel.Instance.StrongholdLevel),
        7 => Whole(DefencePower()),
        8 => Whole(Player.HighestCombo),
        9 => Whole(Player.MedalNum),
        10 => Whole(Player.HighestTrophies),
        11 => Whole(Player.RaidWins),
        12 => Whole(Player.LongestRaidWinStreak),
        13 => Whole(Player.TitansDefeated),
        14 => Player.StrongestTitansDefeated < 1 ? None : Whole(Player.StrongestTitansDefeated),
        15 => Whole(Player.HighestTitanDamage),
        16 => Whole(Player.FinishingTitanStrikes),
        17 when HasSecondMap => PlaceOn(Season.S2),
        18 when HasSecondMap => HardLevels(Season.S2, row),
        19 when HasThirdMap => PlaceOn(Season.S3),
        20 when HasThirdMap => HardLevels(Season.S3, row),
        _ => null,
    };

    private static string Whole(int number) => NumHelper.ToNumberString(number);

    private static string PlaceOn(Season map)
    {
        var chapter = Campaign.GetCurChapterInfo((int)map);

        // A lookout may wait beside a road that is won to its end.
        var level = chapter?.CurLevelInfo is { LevelType: LevelType.Pvp } ? chapter.GetLastLevelInfo() : chapter?.CurLevelInfo;
        return level is null ? None : GameText.Of("human_attribute_desc_001", chapter!.Index, level.Index);
    }

    private static string HardLevels(Season map, ConfHumanAttribute row) => $"{Campaign.GetPassHardLevels(map).Count}/{row.p1}";

    private static string StrongestHero()
    {
        var hero = Player.MostPowerfulHero != 0
            ? ConfContractHero.Get(Player.MostPowerfulHero)
            : HeroModel.Instance.All.MaxBy(each => each.FightNum)?.ConfContract;
        return hero is null ? None : GameText.Of(hero.name);
    }

    private static int DefencePower()
    {
        var teams = EditTeamNewModel.Instance;
        teams.GetTeamData(teams.DefendTeamId).GetTeamCostAndPower(out _, out var power);
        return power;
    }
}
