using Tessaroon.Art;
using Tessaroon.Config;
using Tessaroon.Rows;

namespace Tessaroon.Content.Tests;

public class RowCheckTests
{
    private static readonly Dictionary<string, IConfRow> Faults = new()
    {
        ["Building, row 9, column nextLevelSn: 10 is not in the table Building"] = new ConfBuilding { sn = 9, nextLevelSn = 10 },
        ["LevelInfo, row 9, column unlock: 7 is not in the table LevelInfo"] = new ConfLevelInfo { sn = 9, unlock = [101, 7] },
        ["NewDropGroups, row 9, column rewardId: 1101 is not in the table NewDropRewards"] =
            new ConfNewDropGroups { sn = 9, rewardId = 1101 },
        ["Item, row 9, column name: no text \"nameless\""] = new ConfItem { sn = 9, name = "nameless" },
        ["Item, row 9, column icon: no picture \"Basko\" in item"] = new ConfItem { sn = 9, icon = "Basko" },
        ["Item, row 4001, column sn: an earlier row has this key"] = new ConfItem { sn = 4001 },
        ["AddTeam, row 99, column sn: keys run without a gap here"] = new ConfAddTeam { sn = 99 },
        ["Key, row k, column German: the text is empty"] = new ConfKey { sn = "k", English = "a" },
        ["Key, row k, column English: the text is empty or has a stray brace"] = new ConfKey { sn = "k", English = "{", German = "a" },
        ["Key, row k, column German: takes 0 arguments, the English text 1"] = new ConfKey { sn = "k", English = "{0}", German = "a" },
        ["NewDropTemplate, row 9, column rewardCount: has 0 entries"] =
            new ConfNewDropTemplate { sn = 9, rewardType = [1], rewardId = [1] },
        ["NewDropRewards, row 9, column bonusId: 4001 is not in the table ContractHero"] =
            new ConfNewDropRewards { sn = 9, bonusType = RewardTypes.Hero, bonusId = 4001 },
        ["NewDropRewards, row 9, column bonusId: there is no reward set 5"] =
            new ConfNewDropRewards { sn = 9, bonusType = RewardTypes.NestedSet, bonusId = 5 },
        ["ContractHero, row 9, column titleLv: 11011 is not in the table HeroUpLevel"] =
            new ConfContractHero { sn = 9, star = 1, relation = 1, maxTitle = 1, titleLv = [11] },
    };

    public static TheoryData<string> Reports => [.. Faults.Keys];

    [Fact]
    public void The_shipped_rows_have_no_problem() => Assert.Empty(Problems(GameRows.Shipped.All));

    [Theory]
    [MemberData(nameof(Reports))]
    public void A_faulty_row_is_reported_once_with_table_row_and_column(string report) =>
        Assert.StartsWith(report, Assert.Single(Problems([.. GameRows.Shipped.All, Faults[report]])));

    [Theory]
    [InlineData("VIP_GET_REWARD_TIME", null, "the row is missing")]
    [InlineData("VIP_GET_REWARD_TIME", "0", "\"0\" has not the form of this constant")]
    [InlineData("SIGNIN7_ITEM", "4001,4004", "4004 is not in the table Item")]
    public void A_faulty_constant_is_reported(string key, string? value, string fault)
    {
        var others = GameRows.Shipped.All.Where(row => !row.Key.Equals(key));

        var problems = Problems(value is null ? others : others.Append(new ConfConstants(key, value)));

        Assert.Equal([$"Constants, row {key}, column value: {fault}"], problems);
    }

    private static List<string> Problems(IEnumerable<IConfRow> rows) =>
        new RowCheck(new GameRows(rows), (set, name) => Catalogue.Find(set, name) is not null).Run().ConvertAll(each => each.ToString());
}
