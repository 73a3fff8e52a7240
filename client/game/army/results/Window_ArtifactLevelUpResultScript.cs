namespace Tessaroon.Client;

/// <summary>What an artifact has learnt. OK leads back to its level-up while it can learn more.</summary>
[Window(WindowType.Window_ArtifactLevelUpResult, "Window_Artifact/Window_ArtifactLevelUpResult", Level = 2)]
public sealed class Window_ArtifactLevelUpResultScript : GrowthResultWindow
{
    [Child("Page/Front/Show/Picture")] private readonly ArtifactPicture picture = null!;
    [Child("Page/Front/Lower/Plate/Level")] private readonly LevelBar levelBar = null!;

    private ArtifactData Artifact => ((Param)Data!).CurArtifactData;

    protected override void Draw()
    {
        var old = ((Param)Data!).OldArtifactData;
        var specialsBefore = old.Specials.ToDictionary();
        picture.Show(Artifact);
        levelBar.Show(Artifact.Level, Artifact.Exp, Artifact.ExpToLeaveLevel);
        ShowResult(Artifact.ConfArtifacts?.relation ?? 0, ArmyResults.LevelHeading(old.Level, Artifact.Level),
        [
            ArmyResults.Power(old.Power, Artifact.Power),
            ArmyResults.Points(BuffKind.Attack, old.Stats.Attack, Artifact.Stats.Attack),
            ArmyResults.Points(BuffKind.Defence, old.Stats.Defence, Artifact.Stats.Defence),
            ArmyResults.Points(BuffKind.Health, old.Hp, Artifact.Hp),
            .. Artifact.Specials.Select(buff => ArmyResults.Percent(buff.Kind, specialsBefore.GetValueOrDefault(buff.Kind), buff.Value)),
        ]);
    }

    protected override void GoOn()
    {
        if (!Artifact.CanLevelUp) Window_ArtifactInfoScript.OpenToGrow(Artifact);
        else WindowManager.ShowWindow(WindowType.Window_ArtifactLevelUp, new Window_ArtifactLevelUpScript.Param(Artifact));
    }

    /// <param name="ArtifactDataDict">What was used up, by id.</param>
    public record struct Param(ArtifactData OldArtifactData, ArtifactData CurArtifactData, Dictionary<int, ArtifactData> ArtifactDataDict);
}
