namespace Tessaroon.Client;

public sealed partial class Window_BattleResultScript
{
    private const float LostHeightWithoutAdvice = 1004, AdviceHeight = 176, FoeScale = 1.3f;

    [Child("Window/Lost/Stage")] private readonly Image stage = null!;
    [Child("Window/Lost/Stage/Team")] private readonly SceneObject sleeping = null!;
    [Child("Window/Lost/Stage/Foe/Figure")] private readonly MonsterFigure foe = null!;
    [Child("Window/Lost/Stage/Left")] private readonly Slider foeHealth = null!;
    [Child("Window/Lost/Stage/Left/Text")] private readonly Text foeHealthText = null!;
    [Child("Window/Lost/Back")] private readonly SceneObject cameBack = null!;
    [Child("Window/Lost/Back/Cells")] private readonly SceneObject cameBackCells = null!;
    [Child("Window/Lost/Score")] private readonly SceneObject scoreChip = null!;
    [Child("Window/Lost/Score/Icon")] private readonly Image scoreChipIcon = null!;
    [Child("Window/Lost/Score/Text")] private readonly Text scoreLost = null!;
    [Child("Window/Lost/Advice")] private readonly AdviceRow[] adviceRows = null!;

    private List<Advice> advice = [];

    /// <summary>Gives the height that the window needs.</summary>
    private float ShowDefeat()
    {
        var field = Ended?.Start.Battlefield is > 0 and var named ? named : Arena.PlainField;
        stage.Sprite = AssetManager.Instance.LoadSpriteItem("levelstage", $"stage_{field}");
        ShowCast(FiguresOf(sleeping), "sleep");
        ShowWhoStands();
        ShowScore(scoreChip, scoreChipIcon, scoreLost);

        var returned = Rewards.Find(reward => reward.type == (int)RootType.RESOURCE);
        cameBack.Active = returned is not null && Score is null;
        EngineUtil.ClearChildrenImmediate(cameBackCells.Transform);
        if (returned is not null)
        {
            var cell = ItemForDefeatBattleResultScript.GetItemForDefeatBattleResult(cameBackCells);
            cell.InitUI(new(returned.amountType, returned.amount, IconType.Token));
        }

        ShowAdvice();
        return LostHeightWithoutAdvice + (advice.Count * AdviceHeight);
    }

    /// <summary>The share that is left of all opponents together, those included who have not even come.</summary>
    private static float HealthLeft(Fight fight)
    {
        var cards = fight.Start.Waves.SelectMany(wave => wave);
        var coming = fight.Start.Waves.Skip(fight.Waves.Count).SelectMany(wave => wave);
        var left = fight.Waves.SelectMany(wave => wave).Where(each => each.IsAwake).Sum(each => (long)each.Health)
            + coming.Sum(card => (long)(card.StartHealth ?? card.Health));
        return (float)left / cards.Sum(card => (long)card.Health);
    }

    private void ShowWhoStands()
    {
        var strongest = Ended?.Foes.Where(each => each.IsAwake).MaxBy(each => each.Card.Health);
        var isTitan = Ended?.Start.Type == Rules.BattleType.Titan;
        foe.Show(strongest?.Card.Looks.Figure, isTitan ? FoeScale / 2 : FoeScale);
        foeHealth.SceneObject.Active = strongest is not null;
        if (strongest is null) return;
        foeHealth.Value = HealthLeft(Ended!);
        foeHealthText.Value = GameText.Of("result_health_left", (int)Math.Ceiling(foeHealth.Value * 100));
    }

    /// <summary>An attack in a war has no second try: who has fought may not come again.</summary>
    private void ShowAdvice()
    {
        var team = Ended?.Heroes.Select(hero => HeroModel.Instance.Find(hero.Card.Record?.heroId ?? 0)).OfType<HeroData>();
        var useful = Advice.For([.. team ?? []], takesPotions: param.WarPoints is null)
            .Where(each => each.Go is not null || onward is not null);
        advice = [.. useful.Take(adviceRows.Length)];
        adviceRows.Fill(advice, static (row, each) => row.Show(each));
    }
}
