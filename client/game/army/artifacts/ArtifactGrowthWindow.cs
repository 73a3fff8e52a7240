namespace Tessaroon.Client;

/// <summary>What the level-up and the evolution of an artifact share: materials, questions, request and the way to the result.</summary>
public abstract class ArtifactGrowthWindow : FeedingWindow<ArtifactData, ArtifactItem2Script>
{
    [Child("Window/Target")] private readonly ElementStage stage = null!;
    [Child("Window/Target/ArtifactItem1")] private readonly ArtifactItem1Script card = null!;

    // Both are kept from the moment of the request, since the update that follows the answer changes the one and removes the others.
    private ArtifactData m_OldArtifactData = new();
    private List<ArtifactData> spent = [];

    protected abstract ArtifactData Target { get; }
    protected abstract ArtifactState State { get; }

    /// <summary>The event that brings the server's answer.</summary>
    protected abstract string AnswerEvent { get; }

    protected abstract ExchangeKind ExchangeType { get; }

    /// <summary>The text key of the question that names the valuable materials.</summary>
    protected abstract string ValuableQuestion { get; }

    protected override string CellTemplate => ArtifactItem2Script.Template;
    protected IEnumerable<ArtifactData> Others => ArtifactModel.Instance.GetArtifactDatas(Target.Id);
    protected IEnumerable<int> ChosenIds => Chosen.Select(artifact => artifact.Id);

    /// <summary>Asks to pay what is missing with gems. No button offers that.</summary>
    [Uncalled]
    public void CSExchangeFunc()
    {
        var request = new CSExchangeFunc { funcType = (int)ExchangeType, msgParams = { Target.Id } };
        request.msgParams.AddRange(Chosen.Select(IdOf));
        Net.Send(request, isWait: true);
    }

    protected abstract bool IsValuable(ArtifactData material);

    /// <summary>Trained or evolved before: an artifact comes with level 1.</summary>
    protected static bool IsGrown(ArtifactData material) => material.Rank > 0 || material.Level > 1;

    protected abstract msg_base Request();

    protected abstract DEquipment? GrownIn(object? answer);

    protected abstract void OpenResult(ArtifactData before, ArtifactData after, Dictionary<int, ArtifactData> used);

    protected override long IdOf(ArtifactData material) => material.Id;

    protected override bool CanBeUsed(ArtifactData material) => material.Hindrance is null;

    protected override void Fill(ArtifactItem2Script cell, ArtifactData material, bool isChosen, Action<ArtifactData> tapped)
    {
        cell.SetData(material, State, isEvolve: material.Sn == Target.Sn, isShowTeam: true, heroStar: 0, tapped);
        cell.SetLightActive(isChosen);
    }

    protected override void ShowTarget()
    {
        stage.Show(Target.ConfArtifacts?.relation ?? 0);
        card.SetData(Target, isShowTeam: false);
    }

    protected override string NameOf(ArtifactData material) => material.Name;

    protected override IEnumerable<string> Questions() =>
    [
        .. QuestionAbout(Chosen.Where(IsValuable), ValuableQuestion),
        .. QuestionAbout(
            Chosen.Where(artifact => EditTeamNewModel.Instance.IsArtifactInAllianceWarDefTeam(artifact.Id, false)),
            "alliance_war_chosen_war_artifact_txt"),
    ];

    protected static void SayPriceIsMissing() => Window_TwiceNotarizeScript.Tell(
        GameText.Of("insufficient_resources_title_001"), GameText.Of("insufficient_artifact_resources_desc_001"));

    protected override void Send()
    {
        if (Prices().Any(price => price.Missing > 0))
        {
            SayPriceIsMissing();
            return;
        }

        m_OldArtifactData = new();
        m_OldArtifactData.SetArtifactData(Target);
        spent = [.. Chosen];
        Net.Send(Request(), isWait: true);
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(AnswerEvent, Reveal);
        Listen(ApplicationCMD.SCEquipmentUpdate, OnSCEquipmentUpdate);
    }

    private void OnSCEquipmentUpdate() => Refill();

    private void Reveal(object? answer)
    {
        if (GrownIn(answer) is not { } record) return;
        var (before, after) = (m_OldArtifactData, ArtifactData.From(record));
        var used = spent.ToDictionary(artifact => artifact.Id);
        GiveWay(() => WindowManager.ShowWindow(
            WindowType.Window_ArtifactAnimation,
            new Window_ArtifactAnimationScript.Param(after, spent, () => OpenResult(before, after, used))));
    }
}
