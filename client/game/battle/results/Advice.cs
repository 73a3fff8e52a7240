namespace Tessaroon.Client;

/// <summary>One thing that would help after a lost fight.</summary>
/// <param name="Go">Runs in the city. Null leads to another try, where the team can be changed.</param>
internal sealed record Advice(string Icon, string TitleKey, string Text, Action? Go)
{
    /// <summary>What helps most comes first. Nothing is named that the player cannot do now.</summary>
    /// <param name="takesPotions">Not so in a war.</param>
    public static IEnumerable<Advice> For(List<HeroData> team, bool takesPotions)
    {
        var room = EditTeamNewModel.CostLimit - team.Sum(hero => hero.TeamCost);
        var waiting = HeroModel.Instance.All.Except(team).Where(hero => hero.TeamCost <= room).MaxBy(hero => hero.FightNum);
        if (team.Count < TeamRules.Positions && waiting is not null) yield return Of("People", "advice_fill", null, waiting.Name);

        if (team.Where(hero => hero.HeroLevel < hero.LevelCap).MinBy(hero => hero.FightNum) is { } pupil)
        {
            yield return Of("Hero", "advice_train", () => ShowHero(pupil), pupil.Name, pupil.LevelCap);
        }
        else if (team.Find(hero => hero.Rank < hero.ConfContract.maxTitle) is { } master)
        {
            yield return Of("Rise", "advice_ascend", () => ShowHero(master), master.Name);
        }

        var owned = ArtifactModel.Instance.GetArtifactDatas();
        if (ArtifactModel.Instance.HasArtifactFurnace && owned.Exists(CanGrow))
        {
            yield return Of("Artifact", "advice_artifacts", Open(WindowType.Window_ArtifactInventory), owned.Count);
        }

        if (TroopModel.LabLevel is not null && TroopModel.Instance.All.Where(CanGrow).MaxBy(troop => troop.TeamPower) is { } troop)
        {
            var name = GameText.Of(troop.ConfTroops?.name);
            yield return Of("Troop", "advice_troops", Open(WindowType.Window_TroopList), name, TroopModel.LevelCap(troop));
        }

        if (Visit(eBuildingType.TrainingCamp) is { } toCamp) yield return Of("Star", "advice_recruit", toCamp);

        // The places for potions are filled from the bag before a fight.
        var lacksPotions = takesPotions && EditTeamNewModel.BattleItems().Count < TeamRules.ItemPlaces;
        if (lacksPotions && Visit(eBuildingType.Forge) is { } toForge) yield return Of("Potion", "advice_potions", toForge);
        yield return Of("Swap", "advice_colours", null);
    }

    private static bool CanGrow(TroopData troop) => troop.Level < TroopModel.LevelCap(troop);

    private static bool CanGrow(ArtifactData artifact) => !artifact.IsForLearning && (artifact.CanLevelUp || artifact.CanEvolve);

    private static void ShowHero(HeroData hero) => HeroModel.OpenWindowHeroInfo(hero, OpenHeroInfoType.FromHeroList);

    private static Action Open(int window) => () => WindowManager.ShowWindow(window);

    /// <summary>Null while a builder is at work there, too.</summary>
    private static Action? Visit(eBuildingType type) =>
        HomeModel.Instance.GetBuildings(type).FindAll(each => !each.IsBusy).MaxBy(each => each.level) is { } building
            ? () => JumpManager.Instance.Jump(eJumpType.HomeBuilding, building.buildingId)
            : null;

    private static Advice Of(string icon, string key, Action? go, params object?[] arguments) =>
        new(icon, key, GameText.Of($"{key}_text", arguments), go);
}
