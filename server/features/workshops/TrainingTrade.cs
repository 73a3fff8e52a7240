namespace Tessaroon.Server;

/// <summary>Training camps: each unit is a hero, drawn by the <see cref="TrainingOdds"/> when he is finished.</summary>
internal sealed class TrainingTrade : Trade
{
    private static GameRows Rows => GameRows.Shipped;

    public override ISet<int> Known(Player player) => player.Get<KnownFormulas>().Classes;

    public override IEnumerable<WorkshopFormula> FormulasOf(Building building) =>
        Rows.Of<ConfTrainningFormula>().Select(row => WorkshopFormula.Of(row, building.Leader?.Function));

    public override void RequireStaff(Building building) => Refusal.Unless(building.Leader is not null, WorkshopRefusals.NoTeacher);

    public override List<int> Make(Player player, Building building, int units)
    {
        var formula = Rows.Get<ConfTrainningFormula>(building.Workshop!.BatchSn)!;
        var elementWeights = Rows.ValueOf(GameConstants.COLOR_BASIC_WEIGHT_NUM);
        var odds = new TrainingOdds(formula, building.Leader?.Function, elementWeights, Rows.Of<ConfContractHero>());
        return [.. Enumerable.Range(0, units).Select(_ => odds.Roll(player.Dice).sn)];
    }

    /// <summary>Those who find no place in the list wait in the camp.</summary>
    public override int HandOut(Player player, Building building, List<int> ready)
    {
        Refusal.Unless(player.FreeHeroPlaces() > 0, WorkshopRefusals.NoPlace);
        var leaving = ready.Take(player.FreeHeroPlaces()).Select(HeroOf).ToList();
        player.Grant(leaving, RewardSource.Workshop);
        player.Push(new SCTrainDrawHero
        {
            success = true, buildingId = building.Id, bonusInfo = [.. leaving.Select(hero => hero.Describe())],
        });
        player.Did(new HeroesTrained(leaving.Count));
        return leaving.Count;
    }

    public override msg_base Describe(Player player, Building building, DCommonBuilding record)
    {
        var shop = building.Workshop ?? new();
        return new SCBuildingTrain
        {
            building = record,
            researchId = shop.ResearchSn,
            researchLeftTime = shop.ResearchLeft(player.Now),
            buildId = shop.BatchSn,
            leftTime = shop.BatchLeft(player.Now),
            appointHeroId = building.HeroId,
            unlockIds = [.. Known(player)],
            bonusInfo = shop.Ready.ConvertAll(row => HeroOf(row).Describe()),
        };
    }

    public override msg_base ResearchComplete(int buildingId, int sn) =>
        new SCTrainResearchComplete { buildingId = buildingId, trainSn = sn };

    public override msg_base ResearchCollected(int sn) => new SCTrainDrawResearchItem { success = true, trainSn = sn };

    public override msg_base Made(int buildingId, int sn, List<int> units)
    {
        return new SCTrainAddHero { buildingId = buildingId, bonusInfo = [.. units.Select(row => HeroOf(row).Describe())] };
    }

    public override msg_base Stopped(int buildingId, int sn) => new SCTrainCancelBuild { buildingId = buildingId, trainSn = sn };

    private static Reward HeroOf(int row) => new(RewardTypes.Hero, row);
}
