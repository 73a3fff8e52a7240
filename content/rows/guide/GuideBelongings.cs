using static Tessaroon.Config.BuildingIds;

namespace Tessaroon.Rows;

/// <summary>What the player owns at a moment of the first tutorial. Prices and rewards are those of the other tables.</summary>
internal sealed class GuideBelongings
{
    /// <summary>The ids that the server gives to the first buildings and heroes.</summary>
    public const int HallId = 1, PantryId = 2, FarmId = 3, CampId = 4, ForgeId = 5, GormId = 4;

    private static readonly GameRows Prices = new(
        new RowSet[] { new BuildingRows(), new RecipeRows(), new TrainingRows(), new CampaignDropRows(), new MissionRows(), new PlayerRows() }
            .SelectMany(set => set.Collect()));

    /// <summary>In the order in which a row counts them.</summary>
    private static readonly int[] Amounts =
        [ResourceIds.Gems, ResourceIds.Bread, ResourceIds.Iron, ResourceIds.People, ResourceIds.Experience];

    private readonly SortedDictionary<int, (int Id, int Row)> buildings = new()
    {
        [PlotIds.CityHall] = (HallId, At(CityHall, 1)),
        [PlotIds.FirstPantry] = (PantryId, At(Pantry, 1)),
        [PlotIds.FirstFarm] = (FarmId, At(Farm, 1)),
    };

    private readonly SortedDictionary<int, int> heroes = new() { [1] = HeroIds.Basko, [2] = HeroIds.Pippa, [3] = HeroIds.Maud };
    private readonly SortedDictionary<int, int> items = [];

    private readonly Dictionary<int, int> amounts = new()
    {
        [ResourceIds.Gems] = 100, [ResourceIds.Bread] = 600, [ResourceIds.Iron] = 600,
        [ResourceIds.People] = 20, [ResourceIds.Experience] = 0,
    };

    /// <summary>What lies ready at the farm.</summary>
    public int FarmStock { get; set; } = TutorialGifts.Bread;

    /// <summary>The areas, counted from 0, from which the sleepwalkers are gone.</summary>
    public int FreeAreas { get; set; }

    /// <summary>The level whose win belongs to the next step alone.</summary>
    public int JustWon { get; set; }

    /// <summary>A hero's id and place in the first team.</summary>
    public int[] Joined { get; set; } = [];

    public void Harvest()
    {
        amounts[ResourceIds.Bread] += FarmStock;
        FarmStock = 0;
    }

    /// <summary>The building stands at once. The builder's time is what the steps show.</summary>
    public void Build(int plot, int id, int type)
    {
        Pay(At(type, 0));
        buildings[plot] = (id, At(type, 1));
    }

    /// <summary>Pays for the next level of the City Hall, which comes with <see cref="RaiseHall"/>.</summary>
    public void PayForHall() => Pay(buildings[PlotIds.CityHall].Row);

    public void RaiseHall() => buildings[PlotIds.CityHall] = (HallId, buildings[PlotIds.CityHall].Row + 1);

    public void Win(int level)
    {
        JustWon = level;
        Receive(DropIds.FirstWin(level));
    }

    /// <summary>The experience of the first win is just enough for it, so that none is left.</summary>
    public void Rise(int level) => amounts[ResourceIds.Gems] += Prices.Get<ConfHuman>(level)!.sendGem;

    public void Claim(int mission) => Receive(MissionIds.Drop(mission));

    public void PayForTraining(int sn)
    {
        var row = Prices.Get<ConfTrainningFormula>(sn)!;
        amounts[row.produce1Resource] -= row.produce1ResourceNum;
        amounts[row.produce2Resource] -= row.produce2ResourceNum;
    }

    public void Welcome(int id, int hero) => heroes[id] = hero;

    public void PayForCraft(int sn)
    {
        var row = Prices.Get<ConfCraftFormula>(sn)!;
        amounts[row.produceResource] -= row.produceResourceNum;
        foreach (var (item, count) in row.produceCostItem.Zip(row.produceCostItemNum)) Find(item, -count);
    }

    public void Find(int item, int count = 1) => items[item] = items.GetValueOrDefault(item) + count;

    public ConfGuidePlayerData RowOf(int step) => new()
    {
        sn = step,
        getBuildingConfId = [.. buildings.Values.Select(each => each.Row)],
        getBuildingGrid = [.. buildings.Keys],
        getBuildingInstanceId = [.. buildings.Values.Select(each => each.Id)],
        getBuildingLevel = [.. buildings.Values.Select(each => each.Row % 100)],
        getBuildingResource = [.. buildings.Keys.Select(plot => plot == PlotIds.FirstFarm ? FarmStock : -1)],
        showQipao = FarmStock > 0 ? 1 : 0,
        passZombieArea = FreeAreas,
        missionId = JustWon,
        heroCodeId = [.. heroes.Keys],
        getHero = [.. heroes.Values],
        heroGroup = Joined,
        getResType = [.. Enumerable.Range(1, Amounts.Length)],
        getResNumber = [.. Amounts.Select(resource => amounts[resource])],
        getItemId = [.. items.Keys],
        getItemNum = [.. items.Values],
    };

    private void Pay(int building)
    {
        var row = Prices.Get<ConfBuilding>(building)!;
        amounts[row.upgradeResource] -= row.upgradeCost;
    }

    private void Receive(int drop)
    {
        var row = Prices.Get<ConfNewDropTemplate>(drop)!;
        amounts[ResourceIds.Gems] += row.Gem;
        amounts[ResourceIds.Bread] += row.food;
        amounts[ResourceIds.Iron] += row.iron;
        amounts[ResourceIds.People] += row.trainee;
    }
}
