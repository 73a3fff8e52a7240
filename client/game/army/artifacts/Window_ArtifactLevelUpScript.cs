namespace Tessaroon.Client;

/// <summary>An artifact learns from up to ten others.</summary>
[Window(WindowType.Window_ArtifactLevelUp, "Window_Artifact/Window_ArtifactLevelUp", Level = 2)]
public sealed class Window_ArtifactLevelUpScript : ArtifactGrowthWindow
{
    private const string SavedOrder = "saveArtifactListTypeName1";
    private const int RareStars = 3;

    [Child("Window/Sort")] private readonly SortMenu sortMenu = null!;
    [Child("Window/Target/Level")] private readonly LevelBar levelBar = null!;
    [Child("Window/Target/Rect_Power/Text")] private readonly Text power = null!;
    [Child("Window/Target/Rect_Property")] private readonly ArtifactPropertyItemScript[] values = null!;
    [Child("Window/Target/Rect_Rank")] private readonly RankRow rank = null!;
    [Child("Window/Target/Rect_Special")] private readonly BuffRow[] specials = null!;

    protected override ArtifactData Target => ((Param)Data!).ArtifactData;
    protected override ArtifactState State => ArtifactState.AS_LevelUp;
    protected override string AnswerEvent => ApplicationCMD.SCEquipmentLevelUp;
    protected override ExchangeKind ExchangeType => ExchangeKind.FeedArtifact;
    protected override string QuestionTitle => "UI_Artifact_Panel_LevelUp_btn";
    protected override string ValuableQuestion => "level_up_high_rarity_artifact_desc_001";
    protected override int Limit => ArmyGrowth.MostMaterials;
    protected override bool IsCapped => Gain.IsCapped;
    protected override bool OpensAtEnd => CommonUtil.GetArtifactSortType(SavedOrder) == ArtifactSortType.Power;

    private ConfArtifacts Kind => Target.ConfArtifacts!;

    private LevelGain Gain => LevelGain.Of(
        Target.Level, Target.Exp + Chosen.Sum(WorthOf), Kind.maxLevel,
        level => ConfArtifactsUpLevel.Get(ArmyGrowth.Key(Kind.star, level))?.upgradeExp ?? 0);

    protected override void OnInit()
    {
        base.OnInit();
        sortMenu.Offer(ArtifactOrder.Names, order =>
        {
            CommonUtil.SetArtifactSortType(SavedOrder, (ArtifactSortType)order);
            Begin();
        });
    }

    protected override IEnumerable<ArtifactData> Candidates() => ArtifactOrder.Sorted(Others, CommonUtil.GetArtifactSortType(SavedOrder));

    protected override bool IsValuable(ArtifactData material) =>
        !material.IsForLearning && (material.ConfArtifacts?.star >= RareStars || IsGrown(material));

    protected override Price[] Prices() =>
    [
        new(TokenNames.Food, (Target.ConfArtifactsUpLevel?.cardIron ?? 0) * Chosen.Count),
        new(TokenNames.Serum, (Target.ConfArtifactsUpLevel?.cardSerum ?? 0) * Chosen.Count),
    ];

    protected override void ShowTarget()
    {
        base.ShowTarget();
        sortMenu.Show((int)CommonUtil.GetArtifactSortType(SavedOrder));
        levelBar.Show(Target.Level, Target.Exp, Target.ExpToLeaveLevel);
        rank.Show(Target.Rank, Target.SkillIds.Count);
        specials.Fill(Target.Specials, (row, buff) => row.Show(buff));
    }

    protected override void ShowPreview()
    {
        var gain = Gain;
        levelBar.Preview(gain);
        power.Value = NumHelper.ToNumberString(ArtifactStats.Power(Kind, gain.Level, Target.Rank));
        power.Colour = GrowthColours.OfGain(gain.Levels);
        var now = Target.Stats;
        var then = ArtifactStats.Of(Kind, gain.Level);
        values[0].SetData(BuffKind.Attack.Icon, now.Attack, then.Attack - now.Attack, isShowGray: false, isAdd: true);
        values[1].SetData(BuffKind.Defence.Icon, now.Defence, then.Defence - now.Defence, isShowGray: false, isAdd: true);
        values[2].SetData(BuffKind.Health.Icon, now.Health, then.Health - now.Health, isShowGray: false, isAdd: true);
    }

    protected override msg_base Request()
    {
        var request = new CSEquipmentLevelUp { targetId = Target.Id };
        request.useIds.AddRange(ChosenIds);
        return request;
    }

    protected override DEquipment? GrownIn(object? answer) => (answer as SCEquipmentLevelUp)?.upgradeEquip;

    protected override void OpenResult(ArtifactData before, ArtifactData after, Dictionary<int, ArtifactData> used) =>
        WindowManager.ShowWindow(
            WindowType.Window_ArtifactLevelUpResult, new Window_ArtifactLevelUpResultScript.Param(before, after, used));

    private int WorthOf(ArtifactData material) =>
        material is { ConfArtifacts: { } kind, ConfArtifactsUpLevel: { } level } ? ArmyGrowth.ArtifactWorth(kind, level, Kind) : 0;

    public record struct Param(ArtifactData ArtifactData);
}
