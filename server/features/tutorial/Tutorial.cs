namespace Tessaroon.Server;

/// <summary>
/// The client plays the tutorial by itself, so until its end the city stands still here, and then gets in one go what the player has done.
/// </summary>
internal static class Tutorial
{
    public static readonly int Level = LevelIds.Of(chapter: 1, stage: 1);

    private static GameRows Rows => GameRows.Shipped;

    public static bool IsInTutorial(this Player player) => player.Get<GuideMemory>().IsInTutorial;

    public static DHumanRecord DescribeGuides(this Player player) =>
        new() { finishOfflineGuide = !player.IsInTutorial(), guideRecords = [.. player.Get<GuideMemory>().Records] };

    /// <summary>The steps in their order, with the prices and drops of the rows. Time and energy cost nothing.</summary>
    public static void Play(Player player)
    {
        var city = player.Get<City>();
        EmptyStocks(player);
        player.Give(ResourceIds.Bread, TutorialGifts.Bread);
        player.Did(new Collected(BuildingIds.Farm));
        Raise(player, city.At(PlotIds.CityHall)!);
        Build(player, PlotIds.FirstCamp, BuildingIds.TrainingCamp);
        player.WinLevel(Level);

        TrainGorm(player);
        Build(player, PlotIds.FirstForge, BuildingIds.Forge);
        ForgeSip(player);
        MissionFeature.Claim(player, MissionIds.ForgeASip);
    }

    /// <summary>Nothing has been made while the city stood still.</summary>
    public static void EmptyStocks(Player player)
    {
        foreach (var building in player.Get<City>().Standing)
        {
            building.Stocks.Clear();
            building.StartProducing(player.Now);
        }
    }

    private static void TrainGorm(Player player)
    {
        player.Get<KnownFormulas>().Classes.Add(TutorialGifts.Formula);
        Pay(player, WorkshopFormula.Of(Rows.Get<ConfTrainningFormula>(TutorialGifts.Formula)!, teacher: null));
        var gorm = player.GiveHero(HeroIds.Gorm);
        player.Did(new HeroesTrained(1));

        var team = player.Team(1);
        team.Places.Add(new(TutorialGifts.GormsPlace, gorm.Id));
        player.SaveTeam(team);
    }

    private static void ForgeSip(Player player)
    {
        player.Get<KnownFormulas>().Recipes.Add(TutorialGifts.Formula);
        Pay(player, WorkshopFormula.Of(Rows.Get<ConfCraftFormula>(TutorialGifts.Formula)!));
        player.GiveItem(ItemIds.SmallSip, 1);
        player.Did(new Crafted(ItemIds.SmallSip, 1));
    }

    private static void Build(Player player, int plot, int type) =>
        Raise(player, player.Get<City>().Add(plot, BuildingIds.At(type, level: 0), player.Now));

    private static void Raise(Player player, Building building)
    {
        var work = Work.ToGrow(building.Row);
        Pay(player, work.Resource, work.Cost);
        building.RowSn = building.Row.nextLevelSn;
        building.StartProducing(player.Now);
        player.Did(new BuildingFinished(building.Row.buildingClass, building.Row.level));
    }

    /// <summary>The materials were a gift.</summary>
    private static void Pay(Player player, WorkshopFormula formula)
    {
        foreach (var (resource, amount) in formula.Resources)
        {
            Pay(player, resource, amount);
        }
    }

    /// <summary>Whoever has less, by way of the console, must not be kept in the tutorial for that.</summary>
    private static void Pay(Player player, int resource, int amount) => player.Pay(resource, Math.Min(amount, player.Amount(resource)));
}
