/*
 * Checks how a drop template unfolds into three reward lists: the full one, the brief one and the
 * one for item boxes. The constructor fills the tables of groups and rewards, and a test hands its
 * template to Expect, which stores it, runs the three expansions and compares them as text. The
 * lists differ in order, in merging and in how they open a group, so a change to one rule may move
 * only one of the expected strings.
 */
namespace Tessaroon.Client.Tests;

// Rewards are written as kind:id×count.
public sealed class DropTests : ClientTest
{
    private const int Drawn = 10, Neighbour = 11, Pictured = 20, WithoutIcon = 21, Unknown = 99;

    public DropTests()
    {
        // Group 10 leads to two rewards: item 3001 in a count of 1 to 4, and a row of type -1
        // whose bonusId 2 points on to the rewards of group 11. The last two groups have no
        // rewards and differ only in the icon.
        ConfNewDropGroups.Table.Fill(
        [
            new ConfNewDropGroups { sn = Drawn, rewardId = 1 },
            new ConfNewDropGroups { sn = Neighbour, rewardId = 2 },
            new ConfNewDropGroups { sn = Pictured, icon = "box", name = "box", tipContent = "box" },
            new ConfNewDropGroups { sn = WithoutIcon, name = "box", tipContent = "box" },
        ]);
        ConfNewDropRewards.Table.Fill(
        [
            new ConfNewDropRewards { sn = 1, rewardId = 1, bonusType = 2, bonusId = 3001, bonusCountMin = 1, bonusCountMax = 4 },
            new ConfNewDropRewards { sn = 2, rewardId = 1, bonusType = -1, bonusId = 2 },
            new ConfNewDropRewards { sn = 3, rewardId = 2, bonusType = 3, bonusId = 77, bonusCountMin = 1, bonusCountMax = 1 },
        ]);
    }

    /// <summary>
    /// Gold, written 1:7, shows only in the brief list, and Qorb, written 9:9, is missing from the
    /// boxes.
    /// </summary>
    [Fact]
    public void Each_expansion_has_its_own_order_of_resources() => Expect(
        new() { exp = 10, Gem = 20, Qorb = 30, Gold = 40, food = 50, iron = 60, trainee = 70 },
        all: "1:2×50 1:3×60 1:101×10 1:1×20 1:4×70 9:9×30",
        brief: "1:2×50 1:3×60 1:4×70 1:101×10 1:1×20 1:7×40 9:9×30",
        boxes: "Token:101×10 Token:1×20 Token:2×50 Token:3×60 Token:4×70");

    /// <summary>
    /// Food 500 and the reward 1:2×100 join as 600, and the two counts of 2:2 join as 5. The boxes
    /// keep them apart, and the reward with count 0 appears nowhere.
    /// </summary>
    [Fact]
    public void Rewards_merge_only_where_kind_and_id_agree() => Expect(
        new() { food = 500, rewardType = [2, 1, 2, 3, 2], rewardId = [2, 2, 2, 2, 5], rewardCount = [2, 100, 3, 1, 0] },
        all: "1:2×600 2:2×5 3:2×1",
        brief: "1:2×600 2:2×5 3:2×1",
        boxes: "Token:2×500 Item:2×2 Token:2×100 Item:2×3 HeroIcon:2×1");

    /// <summary>
    /// The full list follows group 10 into its nested reward, so 3:77 comes twice; the brief list
    /// takes only the first reward of a group. Both show the least count, 1, where the boxes show
    /// the most, 4. A group with an icon stands for itself as 999:20, one without rewards or icon
    /// adds nothing, and id 0 is skipped.
    /// </summary>
    [Fact]
    public void Groups_show_all_their_first_or_their_most() => Expect(
        new() { dropGroupId = [Drawn, Neighbour, Pictured, WithoutIcon, 0] },
        all: "2:3001×1 3:77×1 3:77×1 999:20×1",
        brief: "2:3001×1 3:77×1 999:20×1",
        boxes: "Item:3001×4 HeroIcon:77×1 HeroIcon:77×1");

    [Fact]
    public void A_closed_token_is_not_promised()
    {
        ApplicationModel.Instance.SetSwitch([new() { switchKey = SwitchConstants.QORB_FUNCTION_CLOSE, switchValue = "1" }]);
        Expect(new() { Qorb = 10 }, all: "", brief: "", boxes: "");
    }

    [Fact]
    public void An_unknown_group_is_passed_over()
    {
        Expect(new() { Gem = 1, dropGroupId = [Unknown] }, all: "1:1×1", brief: "1:1×1", boxes: "Token:1×1");
        // Three expansions meet the unknown group, yet one error in total is expected.
        Assert.Contains("ConfNewDropGroups id:99", Assert.Single(TakeErrors()));
    }

    private static void Expect(ConfNewDropTemplate drop, string all, string brief, string boxes)
    {
        // The templates here set no sn, so they are stored and looked up under 0.
        ConfNewDropTemplate.Table.Fill([drop]);
        Assert.Equal(all, Written(DropHelper.GetDropInfo(drop.sn)));
        Assert.Equal(brief, Written(DropHelper.GetBonusList_New(drop.sn)));
        var shown = DropHelper.GetReqBaseDatas(drop.sn).Select(box => $"{box.IconType}:{box.ListID}×{box.NeedNum}");
        Assert.Equal(boxes, string.Join(' ', shown));
    }

    private static string Written(List<DBonus> rewards) =>
        string.Join(' ', rewards.Select(one => $"{one.type}:{one.amountType}×{one.amount}"));
}
