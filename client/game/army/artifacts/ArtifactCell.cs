namespace Tessaroon.Client;

/// <summary>What every cell of an artifact shows. A template leaves out the parts that it has no room for.</summary>
public abstract class ArtifactCell : Component
{
    public Image Image_Icon = null!;
    public SceneObject[] Rect_Stars = [];

    /// <summary>The card in the colour of the stars.</summary>
    public Image? Image_Card;

    public Image? Image_Bg, Image_Frame, Image_Effect;
    public SceneObject? Rect_XP, Rect_Rank;
    public Text? Text_Level, Text_Rank, Text_Name, Text_Power;

    [Child(".")] public readonly GameButton GameButton_Bg = null!;
    [Child("Rect_Team")] public readonly TeamTag Rect_Team = null!;

    [NotCopied]
    public ArtifactData? Artifact { get; private set; }

    public void SetStars(int count) => Rect_Stars.ShowFirst(count);

    public void SetTeamState(bool isShowTeam) => Rect_Team?.Show(isShowTeam ? Artifact?.Teams : null);

    protected abstract void OnClick();

    protected override void OnAwake() => GameButton_Bg.Clicked += OnClick;

    /// <summary>Without a record or its row the cell hides itself.</summary>
    protected void Show(ArtifactData? artifact, bool isShowTeam)
    {
        Artifact = artifact;
        SceneObject.Active = artifact?.ConfArtifacts is not null;
        if (artifact?.ConfArtifacts is not { } kind) return;
        ShowElement(kind);
        Image_Card?.Sprite = AssetManager.Instance.LoadSpriteItem("theme", $"CardFrame{Math.Clamp(kind.star, 1, RewardLook.MostStars)}");
        Image_Icon.Sprite = artifact.ItemIconSprite;
        SetStars(kind.star);
        Rect_XP?.Active = artifact.IsForLearning;
        Rect_Rank?.Active = artifact.Rank > 0;
        Text_Level?.Value = $"{artifact.Level}";
        Text_Rank?.Value = $"{artifact.Rank}";
        Text_Name?.Value = artifact.Name;
        Text_Power?.Value = NumHelper.ToNumberString(artifact.Power);
        SetTeamState(isShowTeam);
    }

    private void ShowElement(ConfArtifacts kind)
    {
        Image_Effect?.SceneObject.Active = kind.star == RewardLook.MostStars;
        if (ConfRelation.Get(kind.relation) is not { } element) return;
        Image_Bg?.SetSprite(IconType.ArtifactIcon, element.artifactBgImage);
        Image_Frame?.SetSprite(IconType.HeroFrame, element.troopFrameImage);
        Image_Effect?.Colour = CommonUtil.GetColorFromHtml(element.artifactGlowColor);
    }
}
