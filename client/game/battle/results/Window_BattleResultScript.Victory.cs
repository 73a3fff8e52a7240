namespace Tessaroon.Client;

public sealed partial class Window_BattleResultScript
{
    private const int CellsInARow = 5;
    private const float WonHeight = 1520, CellRow = 256, FoundHeight = 360, LootNames = 28, PlaceWidth = 179;
    private const float FirstStarAfter = 0.3f, StarSeconds = 0.3f;

    [Child("Window/Won/Hill/Team")] private readonly SceneObject cheering = null!;
    [Child("Window/Won/Hill/Stars")] private readonly Transform[] stars = null!;
    [Child("Window/Won/Experience")] private readonly TokenForBattleResult experience = null!;
    [Child("Window/Won/Score")] private readonly SceneObject scoreRow = null!;
    [Child("Window/Won/Score/Icon")] private readonly Image scoreIcon = null!;
    [Child("Window/Won/Score/Title")] private readonly Text scoreTitle = null!;
    [Child("Window/Won/Score/Amount")] private readonly Text score = null!;
    [Child("Window/Won/Found")] private readonly Transform found = null!;
    [Child("Window/Won/Found/Line")] private readonly Text foundLine = null!;
    [Child("Window/Won/Found/Gain")] private readonly Text lastingGain = null!;
    [Child("Window/Won/Found/Cells/Viewport/Content")] private readonly ResultRewards cells = null!;

    private static bool IsExperience(DBonus reward) =>
        (RootType)reward.type == RewardLook.PlayerExperience
            || reward is { type: (int)RootType.RESOURCE, amountType: ResourceIds.Experience };

    /// <summary>The hero who has just come is in the list already.</summary>
    private static bool IsDouble(ConfContractHero hero) => HeroModel.Instance.All.Count(each => each.DContractHero.confId == hero.sn) > 1;

    private static HeroDisplayHandle[] FiguresOf(SceneObject row) =>
        [.. row.GetAllBelow<HeroDisplayHandle>(inactiveToo: true)];

    /// <summary>Gives the height that the window needs.</summary>
    private float ShowVictory()
    {
        ShowCast(FiguresOf(cheering), "cheer");

        // An even number of heroes is moved by half a place, so that the row is centred.
        cheering.Transform.AnchoredPosition = new(Cast().Count % 2 == 0 ? PlaceWidth / 2 : 0, 0);
        ShowStars(Ended?.Stars ?? BattleServerModel.Instance.Stars);
        ShowScore(scoreRow, scoreIcon, score);
        scoreTitle.Value = GameText.Of(param.WarPoints is null ? "result_medals" : "result_war_points");
        experience.SceneObject.Active = Score is null;
        var gained = Rewards.Where(IsExperience).Sum(reward => (long)reward.amount);
        if (Score is null) experience.InitUI("icon_resource_exp", gained, param.IsShowEffect, showNum: gained > 0);
        experience.Image_Icon.SceneObject.Active = gained > 0;

        // An attack in a war brings only points; the rewards come when the war is over.
        found.SceneObject.Active = param.WarPoints is null;
        if (!found.SceneObject.Active) return WonHeight - FoundHeight;

        var things = Rewards.FindAll(reward => !IsExperience(reward));
        var isLoot = param.Medals is not null;
        var more = (things.Count > CellsInARow ? CellRow : 0) + (isLoot ? LootNames : 0);
        found.Height = FoundHeight + more;
        var gain = LastingGain.Of(ConfLevelInfo.Get(param.MissonID));

        // What the level gives for good stands below the things, or in their place if there are none.
        lastingGain.Value = things.Count == 0 ? gain : "";
        foundLine.Value = things.Count > 0 ? gain : "";
        if (gain == "") foundLine.Value = LineAbout(things);
        cells.Show(things, Ended?.Start, isLoot, param.IsShowEffect);
        return WonHeight + more;
    }

    private string LineAbout(List<DBonus> things)
    {
        var hero = ConfContractHero.Get(things.Find(reward => reward.type == (int)RootType.HERO)?.amountType ?? 0);
        if (hero is not null) return GameText.Of(IsDouble(hero) ? "result_hero_double" : "result_hero_stays", GameText.Of(hero.name));
        if (things.Count == 0) return GameText.Of("result_nothing");
        return param.IsFirst ? GameText.Of("result_first") : "";
    }

    private void ShowStars(int count)
    {
        foreach (var (index, place) in stars.Index())
        {
            var star = place.Children[0];
            var lands = index < count && param.IsShowEffect;
            star.SceneObject.Active = index < count;
            star.Scale = new(lands ? 0 : 1);
            if (lands) star.ScaleTo(1, StarSeconds).Eased(Ease.OutBack).After(FirstStarAfter + (index * StarSeconds));
        }
    }
}
