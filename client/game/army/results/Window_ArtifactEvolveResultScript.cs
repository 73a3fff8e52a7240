namespace Tessaroon.Client;

/// <summary>The skill that an artifact's new rank has woken. OK leads back to its evolution while skills are left.</summary>
[Window(WindowType.Window_ArtifactEvolveResult, "Window_Artifact/Window_ArtifactEvolveResult", Level = 2)]
public sealed class Window_ArtifactEvolveResultScript : GrowthResultWindow
{
    [Child("Page/Front/Show/Picture")] private readonly ArtifactPicture picture = null!;
    [Child("Page/Front/Show/Rect_Rank")] private readonly RankRow rank = null!;
    [Child("Page/Front/Lower/Plate/Rect_Skills")] private readonly ArtifactEvolveSkillItem2Script[] skills = null!;

    private ArtifactData Artifact => ((Param)Data!).CurArtifactData;

    protected override void Draw()
    {
        picture.Show(Artifact);
        rank.Show(Artifact.Rank, Artifact.SkillIds.Count);
        ArtifactSkillRow.Show(skills, Artifact, (row, place, skill) =>
            row.SetData(place, ArtifactEvolveSkillItem2Script.AfterEvolving, Artifact, Artifact.ConfArtifacts, skill));
        ShowResult(
            Artifact.ConfArtifacts?.relation ?? 0, GameText.Of("army_result_rank", Artifact.Rank),
            [ArmyResults.Power(((Param)Data!).OldArtifactData.Power, Artifact.Power)]);
    }

    protected override void GoOn()
    {
        if (Artifact.CanEvolve) WindowManager.ShowWindow(WindowType.Window_ArtifactEvolve, new Window_ArtifactEvolveScript.Param(Artifact));
        else Window_ArtifactInfoScript.OpenToGrow(Artifact);
    }

    /// <param name="ArtifactDataDict">What was used up, by id.</param>
    public record struct Param(ArtifactData OldArtifactData, ArtifactData CurArtifactData, Dictionary<int, ArtifactData> ArtifactDataDict);
}
