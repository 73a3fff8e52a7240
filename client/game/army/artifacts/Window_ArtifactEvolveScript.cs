namespace Tessaroon.Client;

/// <summary>More artifacts of the same kind wake an artifact's next skill.</summary>
[Window(WindowType.Window_ArtifactEvolve, "Window_Artifact/Window_ArtifactEvolve", Level = 2)]
public sealed class Window_ArtifactEvolveScript : ArtifactGrowthWindow
{
    [Child("Window/Target/Rect_Rank")] private readonly RankRow rank = null!;
    [Child("Window/Target/Rect_Skills")] private readonly ArtifactEvolveSkillItem2Script[] skills = null!;
    [Child("Window/Text_SortList")] private readonly Text wanted = null!;

    protected override ArtifactData Target => ((Param)Data!).ArtifactData;
    protected override ArtifactState State => ArtifactState.AS_Evolve;
    protected override string AnswerEvent => ApplicationCMD.SCEquipmentUpgrade;
    protected override ExchangeKind ExchangeType => ExchangeKind.EvolveArtifact;
    protected override string QuestionTitle => "UI_Artifact_Panel_Evolve_btn";
    protected override string ValuableQuestion => "level_up_high_rarity_artifact_desc_002";
    protected override int Limit => Step?.artifactsCost ?? 0;
    protected override bool IsCapped => !Target.CanEvolve || Step is null;
    protected override bool IsReady => !IsCapped && Chosen.Count == Limit && Prices().All(price => price.Missing == 0);

    private ConfArtifactsEvolve? Step => Target.ConfArtifactsEvolve;

    protected override IEnumerable<ArtifactData> Candidates() => ArtifactOrder.ForEvolving(Others, Target);

    protected override bool CanBeUsed(ArtifactData material) => material.Sn == Target.Sn && base.CanBeUsed(material);

    protected override bool IsValuable(ArtifactData material) => IsGrown(material);

    protected override Price[] Prices() => Step is { } step
        ? [new(TokenNames.Serum, step.needSerum * Chosen.Count), new(TokenNames.Qorb, ArmyGrowth.CoinsToEvolve(step, Chosen.Count))]
        : [];

    protected override void SayLimitIsReached() =>
        TipManager.Instance.ShowErrorTip(GameText.Of("artifact_evolve_total_select_txt", Limit), isKey: false);

    protected override void SayWhyNot()
    {
        if (IsCapped || Chosen.Count < Limit) base.SayWhyNot();
        else SayPriceIsMissing();
    }

    protected override void ShowTarget()
    {
        base.ShowTarget();
        rank.Show(Target.Rank, Target.SkillIds.Count);
        ArtifactSkillRow.Show(skills, Target, (row, place, skill) =>
            row.SetData(place, ArtifactEvolveSkillItem2Script.BeforeEvolving, Target, Target.ConfArtifacts, skill));
    }

    protected override void ShowPreview() => wanted.SetI18N("Artifact_Evolve_Panel_title_2", Chosen.Count, Limit, Target.Name);

    protected override msg_base Request()
    {
        var request = new CSEquipmentUpgrade { targetId = Target.Id };
        request.useIds.AddRange(ChosenIds);
        return request;
    }

    protected override DEquipment? GrownIn(object? answer) => (answer as SCEquipmentUpgrade)?.upgradeEquip;

    protected override void OpenResult(ArtifactData before, ArtifactData after, Dictionary<int, ArtifactData> used) =>
        WindowManager.ShowWindow(WindowType.Window_ArtifactEvolveResult, new Window_ArtifactEvolveResultScript.Param(before, after, used));

    public record struct Param(ArtifactData ArtifactData);
}
