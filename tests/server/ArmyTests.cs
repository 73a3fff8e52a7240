/*
 * Checks over a running server how troops and artifacts grow by using up others of their kind. The
 * constructor gives ada a known army and sets the locks, and each test then sends requests and
 * reads the answers. Team stands in for the feature that knows which gear is carried, and notes
 * what is reported as used up. AssertRefused ties a refusal to its reason and to the absence of
 * updates.
 */
namespace Tessaroon.Server.Tests;

public sealed class ArmyTests : ServerTest
{
    // Troops: two-star riders, three one-star riders, archers. Artifacts: three hammers, two boots.
    private const int Target = 101, Plain = 102, Locked = 103, Carried = 104, OtherKind = 105;

    public ArmyTests() : base(new Team())
    {
        // The order of the commands settles the ids: the rider of 30102 becomes 101, those of
        // 30101 become 102 to 104, and the archer 105.
        Server.Command(
            "put ada 1001 106", "put ada 1005 1001", "give ada bread 5000", "give ada zest 25", "troop ada 30102 1", "troop ada 30101 3",
            "troop ada 30201 1", "artifact ada 40101 3", "artifact ada 40103 2");
        Ask(new CSTroopLock { targetId = Locked, locked = true });
        Ask(new CSEquipmentLock { targetId = Locked, locked = true });
    }

    /// <summary>
    /// An empty list, the target itself and a material named twice are refused as a whole, before
    /// anything is used up.
    /// </summary>
    [Theory]
    [InlineData(RefusalKeys.NotNow)]
    [InlineData(RefusalKeys.NotNow, Target)]
    [InlineData(RefusalKeys.NotNow, Plain, Plain)]
    [InlineData(ArmyRefusals.Unknown, Plain, 999)]
    [InlineData(ArmyRefusals.Unknown, 1)]
    [InlineData(ArmyRefusals.Locked, Plain, Locked)]
    [InlineData(ArmyRefusals.InTeam, Plain, Carried)]
    public void Bad_materials_are_refused_for_every_kind_of_growth(string reason, params int[] ids)
    {
        AssertRefused(reason, Filled(new CSTroopUpgrade { targetId = Target }, request => request.useIds, ids));
        AssertRefused(reason, Filled(new CSEquipmentLevelUp { targetId = Target }, request => request.useIds, ids));
        AssertRefused(reason, Filled(new CSEquipmentUpgrade { targetId = Target }, request => request.useIds, ids));
    }

    [Fact]
    public void Troops_need_their_own_element_and_an_evolution_its_own_kind_and_number()
    {
        Server.Command("artifact ada 40101 1");
        AssertRefused(ArmyRefusals.WrongKind, new CSTroopUpgrade { targetId = Target, useIds = { OtherKind } });
        AssertRefused(ArmyRefusals.WrongKind, new CSEquipmentUpgrade { targetId = Target, useIds = { OtherKind } });
        // Artifact 106 is the hammer just added. Both materials are of the right kind, but this
        // evolution takes one, so two are refused.
        AssertRefused(ArmyRefusals.WrongKind, new CSEquipmentUpgrade { targetId = Target, useIds = { Plain, 106 } });
    }

    /// <summary>
    /// Each command takes away one thing that the constructor gave: 20 of the 25 zest, or the 106
    /// at place 1001.
    /// </summary>
    [Theory]
    [InlineData("give ada zest -20", RefusalKeys.NotEnough)]
    [InlineData("put ada 1001 105", ArmyRefusals.ArtifactsClosed)]
    public void An_evolution_needs_zest_and_a_hall_that_is_high_enough(string lack, string reason)
    {
        Server.Command(lack);
        AssertRefused(reason, new CSEquipmentUpgrade { targetId = Target, useIds = { Plain } });
    }

    [Fact]
    public void The_answer_comes_before_the_update_and_a_second_request_finds_its_material_gone()
    {
        var request = new CSTroopUpgrade { targetId = Target, useIds = { Plain } };
        var answers = Ask(request).FindAll(message => message is SCTroopUpgrade or SCTroopUpdate);

        Assert.Equal(25, Assert.IsType<SCTroopUpgrade>(answers[0]).upgradeTroop!.exp);
        Assert.Equal([Plain], Assert.IsType<SCTroopUpdate>(answers[1]).del);
        Assert.Equal([Plain], Server.Feature<Team>().Gone);
        // The same request is sent again; its material is gone by now, so the id is unknown.
        AssertRefused(ArmyRefusals.Unknown, request);
    }

    [Fact]
    public void The_lab_caps_a_troop()
    {
        // These eleven troops get the ids 106 to 116. Ten are fed to reach the cap, and the last
        // is kept to show that a capped troop takes no more.
        Server.Command("troop ada 30103 11");
        var request = Filled(new CSTroopUpgrade { targetId = Target }, each => each.useIds, Enumerable.Range(106, 10));
        var troop = Ask<SCTroopUpgrade>(request);

        Assert.Equal(5, troop.upgradeTroop!.level);
        AssertRefused(ArmyRefusals.Capped, new CSTroopUpgrade { targetId = Target, useIds = { 116 } });
    }

    [Fact]
    public void Without_a_lab_no_troop_grows()
    {
        Server.Command("put ada 1005 301");
        AssertRefused(ArmyRefusals.Capped, new CSTroopUpgrade { targetId = Target, useIds = { Plain } });
    }

    [Fact]
    public void Growing_twice_gives_the_army_once_and_it_outlasts_a_restart()
    {
        Server.Command("grow ada", "grow ada");
        Server.Restart();
        var data = LogInAgain().InitialData;

        // The 5 are the constructor's troops; a second grow that added again would exceed the sum.
        Assert.Equal(5 + ShowArmy.Troops.Count, data.OfType<SCTroopInit>().Single().troops.Count);
        Assert.True(data.OfType<SCEquipmentInit>().Single().equipments.Single(each => each.id == Locked).locked);
    }

    /// <summary>
    /// The request types are reached through a selector for their useIds. The list is filled in
    /// place and the same request is returned.
    /// </summary>
    private static T Filled<T>(T request, Func<T, List<int>> list, IEnumerable<int> ids)
    {
        list(request).AddRange(ids);
        return request;
    }

    private void AssertRefused(string reason, msg_base request)
    {
        var answers = Ask(request);
        Assert.Equal(reason, Tip(answers));
        Assert.DoesNotContain(answers, message => message is SCTroopUpdate or SCEquipmentUpdate or SCHumanUpdate);
    }

    private sealed class Team : IFeature
    {
        public List<int> Gone { get; } = [];

        public void Register(Registry on)
        {
            // Only the id is looked at, so troop 104 and artifact 104 both count as carried.
            on.GearInUse((_, _, id) => id == Carried);
            on.Deed<UsedUp>((_, deed) => Gone.AddRange(deed.Ids));
        }
    }
}
