/*
 * Shows the artifact slot of one team place and decides from an ArtifactState what a click on it
 * does. SetData stores the artifact, the state and the callback, then UpdateView switches between
 * the worn half, filled by Show, and the bare half, where ShowNone picks a sign. Both large
 * buttons lead to OnHandleClick, which hands the artifact to the callback or goes on to
 * OnInfoClick; the small button calls OnInfoClick directly.
 */
using static Tessaroon.Client.ArtifactState;

namespace Tessaroon.Client;

/// <summary>The artifact of one place of a team, or a plus, a lock or nothing where there is none.</summary>
public sealed class EditTeamArtifactItem : Component
{
    private const int MostStars = 5;

    [Child("Worn")] private readonly GameButton GameButton_Bg = null!;
    [Child("Worn/Info")] private readonly GameButton GameButton_Info = null!;
    [Child("None")] private readonly GameButton GameButton_NoData = null!;
    [Child("Worn/Face")] private readonly RewardFace Face = null!;
    [Child("Worn/Rays")] private readonly Image Image_Effect = null!;
    [Child("Worn/Level")] private readonly Text Text_Level = null!;
    [Child("Worn/Rank/Text")] private readonly Text Text_Rank = null!;
    [Child("Worn/Stars")] private readonly Transform Rect_Stars = null!;
    [Child("Worn/Learning")] private readonly SceneObject Rect_XP = null!;
    [Child("Worn/Rank")] private readonly SceneObject Rect_Rank = null!;
    [Child("Light")] private readonly SceneObject Rect_Light = null!;
    [Child("Shade")] private readonly SceneObject Image_NoTouch = null!;
    [Child("None/Add")] private readonly SceneObject Rect_Add = null!;
    [Child("None/Lock")] private readonly SceneObject Rect_Lock = null!;
    [Child("None/Empty")] private readonly SceneObject Rect_Empty = null!;

    private ArtifactData? m_ArtifactData;
    private ArtifactState m_ArtifactState;
    private Action<ArtifactData?>? m_Callback;

    private static ArtifactModel Artifacts => ArtifactModel.Instance;

    public static EditTeamArtifactItem GetEditTeamArtifactItem(SceneObject parent) =>
        CellTemplates.Add<EditTeamArtifactItem>("Window_EditTeam/EditTeamArtifactItem", parent);

    public void SetData(ArtifactData? artifactData, ArtifactState artifactState, int position, Action<ArtifactData?>? callback)
    {
        // While IsArtifactSwitch is set the slot counts as empty whatever was passed, and so does
        // an artifact without ConfArtifacts. The callback then gets null as well.
        m_ArtifactData = Artifacts.IsArtifactSwitch || artifactData?.ConfArtifacts is null ? null : artifactData;
        m_ArtifactState = artifactState;
        m_Callback = callback;
        SetItemBright(artifactState == AS_EditArtifact && position == EditTeamNewModel.Instance.OperatePosition);
        UpdateView();
    }

    public void UpdateView()
    {
        Image_NoTouch.Active = m_ArtifactState == AS_EditOther;
        GameButton_Bg.SceneObject.Active = m_ArtifactData is not null;
        GameButton_NoData.SceneObject.Active = m_ArtifactData is null;
        if (m_ArtifactData is { ConfArtifacts: { } kind } artifact) Show(artifact, kind);
        else ShowNone();
    }

    public void SetStars(int star) => RewardFace.ShowStars(Rect_Stars, star);

    public void SetItemBright(bool show) => Rect_Light.Active = show;

    public void OnHandleClick()
    {
        if (Artifacts.IsArtifactClose()) return;
        // The three states that only display lead to the info window, which stays shut when there
        // is no artifact. In AS_EditArtifact the callback gets the artifact, or null from an empty
        // slot, and an error tip replaces it until artifacts are open. AS_EditOther matches no
        // branch, so its click is dropped.
        if (m_ArtifactState is AS_None or AS_ShowAdd or AS_ShowEmpty) OnInfoClick();
        else if (m_ArtifactState == AS_EditArtifact && Artifacts.IsOpen) EventHelper.Do(m_Callback, m_ArtifactData);
        else if (m_ArtifactState == AS_EditArtifact) TipManager.Instance.ShowErrorTip("Artifact_Unlock_txt");
    }

    public void OnInfoClick()
    {
        if (Artifacts.IsArtifactClose() || m_ArtifactData is null) return;
        var shown = new Window_ArtifactInfoScript.Param(ArtifactInfoType.AIT_One, m_ArtifactData);
        WindowManager.ShowWindow(WindowType.Window_ArtifactInfo, shown);
    }

    protected override void OnAwake()
    {
        GameButton_Bg.Clicked += OnHandleClick;
        GameButton_NoData.Clicked += OnHandleClick;
        GameButton_Info.Clicked += OnInfoClick;
    }

    private void Show(ArtifactData artifact, ConfArtifacts kind)
    {
        if (RewardLook.Of(RootType.ARTIFACT, kind.sn) is { } look) Face.Show(look);
        // The rays need both five stars and a colour in the relation's row. Four stars, a missing
        // row or an empty colour leave them off, and the colour is parsed only when there is one.
        var glow = kind.star == MostStars ? ConfRelation.Get(kind.relation)?.artifactGlowColor : null;
        Image_Effect.SceneObject.Active = !string.IsNullOrEmpty(glow);
        if (!string.IsNullOrEmpty(glow)) Image_Effect.Colour = Colour.Parse(glow);
        SetStars(kind.star);
        Rect_XP.Active = artifact.IsForLearning;
        Rect_Rank.Active = !artifact.IsForLearning;
        Text_Level.Value = NumHelper.ToNumberString(artifact.Level);
        Text_Rank.Value = NumHelper.ToNumberString(artifact.Rank);
    }

    private void ShowNone()
    {
        var isOff = Artifacts.IsArtifactSwitch;
        // Just one of the three signs ends up active. With IsArtifactSwitch unset, AS_ShowEmpty
        // gives Empty, AS_ShowAdd gives Add and AS_None gives Lock, while AS_EditArtifact gives
        // Lock until Artifacts.IsOpen and Add from then on. With it set, the result is Lock.
        Rect_Empty.Active = !isOff && m_ArtifactState == AS_ShowEmpty;
        Rect_Lock.Active = isOff || m_ArtifactState == AS_None
            || (m_ArtifactState is not (AS_ShowEmpty or AS_ShowAdd) && !Artifacts.IsOpen);
        // Has to come last, since it is worked out from the two signs above.
        Rect_Add.Active = !Rect_Empty.Active && !Rect_Lock.Active;
    }
}
