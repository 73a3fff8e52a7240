namespace Tessaroon.Client;

/// <summary>An artifact that can be chosen, as material or for a hero. A cover says why it cannot.</summary>
public sealed class ArtifactItem2Script : ArtifactCell
{
    public const string Template = "Window_Artifact/ArtifactItem2";

    private static readonly Hindrance TooManyStars = new("UI_Window_Artifact_Not_Use", "Star") { TipKey = "army_more_stars_than_hero" };
    private static readonly Hindrance OtherKind = new("UI_Window_Artifact_Not_Same", Icon: null) { TipKey = "army_refusal_wrong_kind" };

    [Child("GameButton_Info")] private readonly GameButton GameButton_Info = null!;
    [Child("Rect_Light")] private readonly SceneObject Rect_Light = null!;
    [Child("Image_NoTouch")] private readonly CellCover Image_NoTouch = null!;

    private Action<ArtifactData>? m_Callback;

    [Uncalled]
    public static ArtifactItem2Script GetArtifactItem2(SceneObject parent) => CellTemplates.Add<ArtifactItem2Script>(Template, parent);

    /// <param name="isEvolve">It is of the kind that is to evolve.</param>
    public void SetData(
        ArtifactData? artifact, ArtifactState state, bool isEvolve, bool isShowTeam, int heroStar, Action<ArtifactData>? callback)
    {
        m_Callback = callback;
        Show(artifact, isShowTeam);
        if (artifact?.ConfArtifacts is not { } kind) return;
        GameButton_Info.SceneObject.Active = callback is not null;
        SetLightActive(state == ArtifactState.AS_EditArtifact && artifact.Id == EditTeamNewModel.Instance.OperateDataId);
        Image_NoTouch.Show(state switch
        {
            ArtifactState.AS_EditArtifact when heroStar < kind.star => TooManyStars,
            ArtifactState.AS_Evolve when !isEvolve => OtherKind,
            ArtifactState.AS_Evolve or ArtifactState.AS_LevelUp => artifact.Hindrance,
            _ => null,
        });
    }

    public void SetLightActive(bool isActive) => Rect_Light.Active = isActive;

    public void OnInfoClick()
    {
        if (Artifact is null) return;
        WindowManager.ShowWindow(
            WindowType.Window_ArtifactInfo, new Window_ArtifactInfoScript.Param(ArtifactInfoType.AIT_One, Artifact, Artifact.Id != 0));
    }

    protected override void OnClick()
    {
        if (Artifact is not null && !Image_NoTouch.Refuses()) EventHelper.Do(m_Callback, Artifact);
    }

    protected override void OnAwake()
    {
        base.OnAwake();
        GameButton_Info.Clicked += OnInfoClick;
    }
}
