namespace Tessaroon.Client;

/// <summary>A hero at one rank: on his stage, with level, stripes, values, skill and team cost.</summary>
internal sealed class AscentColumn
{
    [Child("Stage")] private readonly HeroStage stage = null!;
    [Child("Level/Text")] private readonly Text level = null!;
    [Child("Ranks/Rect_Rank")] private readonly RankRow ranks = null!;
    [Child("Values/Stats")] private readonly StatLine[] stats = null!;
    [Child("Values/Skill")] private readonly SkillBadge skill = null!;
    [Child("Values/Rect_SkillTexiao")] private readonly GainTag skillGain = null!;
    [Child("Values/Image_TeamCost")] private readonly GameButton teamCostButton = null!;
    [Child("Values/Image_TeamCost/Text")] private readonly Text teamCost = null!;

    public AscentColumn(SceneObject root)
    {
        root.Bind(this);
        teamCostButton.Clicked += () => RewardDetails.ShowWords(
            "ui_tips_title_TeamCost", "ui_tips_content_TeamCost", teamCostButton.Transform.WorldPosition + Vector2.UnitY);
    }

    public void Show(HeroData hero, int rank, int shownLevel, int skillLevel)
    {
        stage.Show(hero);
        level.Value = $"{shownLevel}";
        ranks.Show(rank, hero.ConfContract.maxTitle);
        StatLine.Show(stats, hero.Stats, hero.StatsAt(rank, shownLevel));
        skill.Show(hero, skillLevel);
        skillGain.Show(skillLevel - hero.DContractHero.skillLevel);
        var cost = hero.GetTeamCost(rank);
        teamCost.Value = $"{cost}";
        teamCost.Colour = BreaksTeam(hero, cost - hero.TeamCost) ? GrowthColours.Red : Colour.White;
    }

    /// <summary>One of his teams would cost too much to fight.</summary>
    private static bool BreaksTeam(HeroData hero, int more) => more > 0
        && (EditTeamNewModel.Instance.GetHeroInTeamList(hero.ID, isNormal: true) ?? []).Exists(team =>
        {
            EditTeamNewModel.Instance.GetTeamData(team).GetTeamCostAndPower(out var cost, out _);
            return cost + more > EditTeamNewModel.CostLimit;
        });
}
