using static Tessaroon.Client.eBuildingType;

namespace Tessaroon.Client;

/// <summary>Fills a panel with the values of a building, each kind in its own way.</summary>
/// <param name="next">The level to compare with, or null for the present values alone.</param>
internal sealed class BuildingValues(SceneObject panel, ConfBuilding now, ConfBuilding? next, string[] labels)
{
    private const int GrandestHall = 20;
    private const string SleepIcon = "icon_resource_Battle_Research_Lab_Icon";

    /// <returns>The line below the rows, as a key or as finished words, if the kind has one.</returns>
    public string? Fill()
    {
        while (panel.Transform.ChildCount > 0) panel.Transform.Children[0].SceneObject.DestroyNow();
        switch ((eBuildingType)now.buildingClass)
        {
            case Stronghold or Forge or TrainingCamp or Magic or College or HunterLodge: return initOther();
            case House or FoodStorage or IronStorage or AdvancedIronStorage or AdvancedFoodStorage: initStorageTok(); break;
            case Farm or Mine or AdvancedMine or AdvancedFarm: initMadeTok(); break;
            case Watchtower: initDoubleMadeTok(); break;
            case ArtifactFurnace: initArtifactFurnace(); break;
            case AdvancedHouse: initStorageAndOutput(); break;
            case BattleResearchLab: return initBattleResearchLab();

            // A kind without rows of its own. A building site already names its resources.
            case var _ when now.producesResource1 > 0: initMadeTok(); break;
            case var _ when now.storedResource1Type > 0: initStorageTok(); break;
            default: Log.Error($"未处理的类型 ---{now.buildingClass}"); break;
        }

        return OfConversion();
    }

    /// <summary>What a plain building can become later, or null. Its own level is named first.</summary>
    private string? OfConversion() => !HomeModel.MayConvert((eBuildingType)now.buildingClass)
        ? null
        : ConfConvertBuilding.array.Where(each => each.buildingClass == now.buildingClass && each.buildingRank == 1)
            .Select(OfConversion).FirstOrDefault(line => line is not null);

    private string? OfConversion(ConfConvertBuilding way)
    {
        // Of two Forges only one can become the Hunter Lodge.
        var home = HomeModel.Instance;
        var better = (eBuildingType)way.convertList;
        if (home.GetBuildingCount(better) >= home.GetMaxLevelBuildingMaxCount(better)) return null;
        var result = $"<b>{GameText.Of(ConfBuildingClass.Get(way.convertList)?.name)}</b>";
        if (way.convertNeedLevel > now.level) return GameText.Of("building_converts_later", way.convertNeedLevel, result);
        return way.showNeedCastlLevel > home.StrongholdLevel
            ? GameText.Of("building_converts_with_hall", way.showNeedCastlLevel, result)
            : null;
    }

    private static ConfStrongholdLimit? Limits(ConfBuilding hall) => ConfStrongholdLimit.Get(hall.level);

    /// <summary>How much higher troops grow with a lab. Its last levels add nothing, as troops have a top level of their own.</summary>
    private static int TroopSteps(ConfBuilding lab) => TopTroopLevel(lab.level) - TopTroopLevel(lab: 0);

    private static int TopTroopLevel(int lab) =>
        ConfTroops.array.Select(troop => ArmyGrowth.TroopCap(troop, ConfToopsFormula.Get(lab))).DefaultIfEmpty().Max();

    private string initOther()
    {
        switch ((eBuildingType)now.buildingClass)
        {
            case Stronghold:
                Count("building_line_areas", "icon_value_areas", hall => Limits(hall)?.openArea ?? 0);
                Count("building_line_top_level", "icon_value_levels", hall => hall.level);
                if (next is not null) return BuildingOutlook.OfHall(now.level);
                return now.level >= GrandestHall ? "building_more_desc_001_1" : Label(0);
            case Forge or HunterLodge:
                Count("building_line_recipe_count", "icon_value_recipes",
                    row => ConfCraftFormula.array.Count(each => each.buildingClass == row.buildingClass && each.craftLevel <= row.level));
                var recipes = next is null ? Label(0) : BuildingOutlook.OfRecipes(now);
                return OfConversion() is { } later ? $"{GameText.Of(recipes)}\n{later}" : recipes;
            case TrainingCamp:
                Count("building_line_class_count", "icon_value_classes",
                    row => ConfTrainningFormula.array.Count(lesson => lesson.trainLevel <= row.level));
                return next is null ? Label(0) : BuildingOutlook.OfClasses(now.level);
            case Magic:
                Count("building_line_troop_steps", "icon_value_troops", TroopSteps);
                return next is not null && TroopSteps(next) == TroopSteps(now) ? "building_next_nothing" : Label(0);
            case College when next is not null:
                return BuildingOutlook.OfFarewells(now.level);
            case College when ApplicationModel.Instance.Is_HeroDispatch_Open:
                return Label(1);
        }

        return Label(0);
    }

    private void initStorageTok() => Stock(0, isRate: false);

    private void initMadeTok()
    {
        Stock(1, isRate: true);
        Stock(0, isRate: false);
    }

    private void initDoubleMadeTok()
    {
        Pair(1, row => row.resource1PerHour, row => row.resource2PerHour, isRate: true);
        Pair(0, row => row.maxStoredResource1, row => row.maxStoredResource2, isRate: false);
    }

    private void initArtifactFurnace()
    {
        var view = TokenForFurnaceBuild1.GetTokenForFurnaceBuild1(panel);
        view.InitUI(Label(0), NumHelper.ToNumberString(ArtifactModel.Instance.GetArtifactDatas().Count));
        view.ShowGain(null);
    }

    private void initStorageAndOutput()
    {
        Stock(0, isRate: false);
        var guests = TokenForNorMalBuildScript.GetTokenForNorMalBuild(panel);
        guests.SetInfo(Label(1), now, now.resource2PerHour, isShowSurface: true);
        guests.ShowGain(RealGain(row => row.resource2PerHour));
        var seats = TokenForNorMalBuildScript.GetTokenForNorMalBuild(panel);
        seats.SetInfo(Label(2), now, now.maxStoredResource2, isShowSurface: false);
        seats.ShowGain(RealGain(row => row.maxStoredResource2));
    }

    private string? initBattleResearchLab()
    {
        if (labels.Length < 3) return null;
        Sleep(1, now);
        if (ConfBuilding.Get(now.nextLevelSn) is { } following) Sleep(2, following);
        return Label(0);

        void Sleep(int label, ConfBuilding row) =>
            TokenForNorMalBuildScript.GetTokenForNorMalBuild(panel).InitUI(Label(label), BuildingWords.Duration(row.zombieTime), SleepIcon);
    }

    private void Stock(int label, bool isRate)
    {
        var view = TokenForNorMalBuildScript.GetTokenForNorMalBuild(panel);
        view.InitUI(Label(label), now, isRate);
        view.ShowGain(Gain(row => isRate ? row.resource1PerHour : row.maxStoredResource1));
    }

    private void Pair(int label, Func<ConfBuilding, int> first, Func<ConfBuilding, int> second, bool isRate)
    {
        var view = TokenForWatchtowerScript.GetTokenForWatchtowerItem(panel);
        if (next is null) view.InitUI(Label(label), now, isRate);
        else view.SetInfo(Label(label), now, first(now), second(now), isRate);
        view.ShowGain(Gain(first));
        view.ShowSecondGain(Gain(second));
    }

    private void Count(string label, string icon, Func<ConfBuilding, int> value)
    {
        var view = TokenForFurnaceBuild2.GetTokenForFurnaceBuild2(panel);
        view.InitUI(label, NumHelper.ToNumberString(value(now)), icon);
        view.ShowGain(RealGain(value));
    }

    private string Label(int index) => labels.ElementAtOrDefault(index) ?? "";

    private string? Gain(Func<ConfBuilding, int> value) => next is null ? null : $"+{NumHelper.ToNumberString(value(next) - value(now))}";

    /// <summary>For values that grow only now and then: the column stays empty rather than say "+0".</summary>
    private string? RealGain(Func<ConfBuilding, int> value) => next is not null && value(next) <= value(now) ? "" : Gain(value);
}
