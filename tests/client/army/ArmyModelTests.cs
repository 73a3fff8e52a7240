namespace Tessaroon.Client.Tests;

public sealed class ArmyModelTests : ShellTest
{
    public ArmyModelTests() : base(new MadeUpPlayer())
    {
        MadeUpCity.Grown();
        MadeUpArmy.Load();
    }

    private static ArtifactModel Artifacts => ArtifactModel.Instance;

    [Theory]
    [InlineData(3, 101)]
    [InlineData(2, 110)]
    [InlineData(2, 114, 110)]
    [InlineData(0, 1)]
    public void A_hero_gets_the_best_free_troop_that_his_stars_allow_or_the_default_one(int stars, int expected, params int[] placed) =>
        Assert.Equal(expected, TroopModel.Instance.GetTeamTroopID(placed.Index().ToDictionary(), relation: 1, stars));

    [Theory]
    [InlineData(1, 4, 101)]
    [InlineData(1, 4, 102, 101)]
    [InlineData(1, 4, 0, 101, 102, 110, 111)]
    [InlineData(1, 3, 0)]
    [InlineData(5, 3, 0)]
    public void A_hero_gets_the_strongest_free_artifact_of_three_stars_or_more(int element, int stars, int expected, params int[] placed) =>
        Assert.Equal(expected, Artifacts.GetTeamArtifactId(placed.Index().ToDictionary(), element, stars));

    [Fact]
    public void An_update_refills_a_known_artifact_in_place_and_a_removal_comes_last()
    {
        var hammer = Artifacts.GetArtifactData(101)!;
        DEquipment grown = new() { id = 101, confId = hammer.Sn, level = 9, rank = 3 }, passing = new() { id = 900, confId = hammer.Sn };

        Artifacts.OnSCEquipmentUpdate(new() { add = { grown, passing }, del = { 900, 901 } });

        Assert.Equal((409, 404), (hammer.ConfArtifactsUpLevel!.sn, hammer.ConfArtifactsEvolve!.sn));
        Assert.Null(Artifacts.GetArtifactData(900));
    }

    [Theory]
    [InlineData(TroopListSortType.Rarity, 101, 102, 106)]
    [InlineData(TroopListSortType.Element, 108, 103, 111)]
    public void Troops_are_listed_by_stars_or_by_element(TroopListSortType order, params int[] first) =>
        Assert.Equal(first, Window_TroopListScript.Sorted(TroopModel.Instance.All, order).Take(3).Select(troop => troop.ID));
}
