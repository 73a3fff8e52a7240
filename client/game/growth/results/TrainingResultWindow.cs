namespace Tessaroon.Client;

/// <summary>What a training has brought. It leads back to the training while the hero can gain levels at his rank.</summary>
public abstract class TrainingResultWindow : HeroResultWindow
{
    [Child("Page/Front/Lower/Plate/Level")] private readonly LevelBar levelBar = null!;
    [Child("Page/Front/Lower/Plate/Level/Text_AddExp")] private readonly GainTag addedExp = null!;

    protected abstract HeroData Before { get; }
    protected abstract HeroData After { get; }

    protected override void Draw()
    {
        var heading = ArmyResults.LevelHeading(Before.HeroLevel, After.HeroLevel);
        ShowHero(Before, After, Before.DContractHero.skillLevel, heading, ArmyResults.Power(Before.FightNum, After.FightNum));
        levelBar.Show(After.HeroLevel, After.DContractHero.exp, After.ConfHeroUpLevel?.upgradeExp ?? 0);
        addedExp.Show(ExpInRank(After) - ExpInRank(Before), evenIfNone: true);
    }

    protected override void GoOn()
    {
        if (After.HeroLevel < After.LevelCap) HeroModel.OpenWindowLevelUp(After, OpenHeroInfoType.FromHeroLevelUp);
        else HeroModel.OpenWindowInList(After);
        if (GuideManager.Instance.IsGuide) GuideManager.Instance.Next();
    }

    private static int ExpInRank(HeroData hero) => hero.DContractHero.exp + Enumerable.Range(1, hero.HeroLevel - 1)
        .Sum(level => HeroFormula.LevelRow(LoadedRows.Instance, hero.ConfContract, hero.Rank, level)?.upgradeExp ?? 0);
}
