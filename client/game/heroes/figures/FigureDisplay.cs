namespace Tessaroon.Client;

/// <summary>Shows a still picture at once and the living figure when it has loaded. Only the latest request counts.</summary>
public abstract class FigureDisplay : Component
{
    private const string Idle = "idle";

    public Mask? mask;

    [Child("Still")] public readonly Image Image_SmallIcon = null!;

    /// <summary>Holds the figure, whose feet stand on its middle. Owners may move, scale or mirror it.</summary>
    [Child("Body")] public readonly Transform bodyParentTf = null!;

    private Action? loadAssetCallback;

    [NotCopied] public SceneObject? skeletonObj { get; private set; }

    /// <summary>The figure that stands there now, for playing its moves.</summary>
    public Figure? bodyGraphic => skeletonObj.IsAlive ? skeletonObj.GetBelow<Figure>(inactiveToo: true) : null;

    /// <summary>The figure that was asked for last; empty after clearing.</summary>
    [NotCopied] public string loadResName { get; private set; } = "";

    public void SetSkeletonFreeze(bool isFreeze) => bodyGraphic?.Frozen = isFreeze;

    public void SetSkeletonColor(Colour colorSet) => bodyGraphic?.Colour = colorSet;

    [Uncalled]
    public void SetMaskEnable(bool isEnable)
    {
        mask?.Enabled = isEnable;
        mask?.Get<Image>()?.Enabled = isEnable;
    }

    public void LoadAssetCallback(LoadAssetItem? assetItem)
    {
        if (assetItem is not { Obj: SceneObject template } || assetItem.FileName != loadResName) return;
        DestroyHeroBody();
        skeletonObj = Make(template);
        if (bodyGraphic is not { } figure)
        {
            Log.Error($"{GetType().Name} LoadAssetCallback --->skeletonObj is null, loadResName:( {loadResName} )");
            return;
        }

        // The still picture goes, and the figure must be whole in the same frame.
        BlackTransitionsManager.AwaitPictures();
        skeletonObj!.Transform.SetParent(bodyParentTf);
        skeletonObj.Transform.AnchoredPosition = default;
        skeletonObj.Transform.Scale = Vector2.One;
        figure.Touchable = false;
        Image_SmallIcon.SceneObject.Active = false;
        bodyParentTf.SceneObject.Active = true;
        figure.Play(Idle);
        Arrange(figure);
        EventHelper.Do(loadAssetCallback);
    }

    public void DestroyHeroBody()
    {
        if (skeletonObj.IsAlive) Release(skeletonObj);
        skeletonObj = null;
    }

    public virtual void Dispose()
    {
        loadResName = "";
        loadAssetCallback = null;
        DestroyHeroBody();
    }

    protected void ShowStill(string picture, Vector2 position, Vector2 scale)
    {
        Image_SmallIcon.Sprite = GameIcon.Of(IconType.HeroSmallImage, picture);
        Image_SmallIcon.SceneObject.Active = Image_SmallIcon.Sprite is not null;
        Image_SmallIcon.Transform.LocalPosition = position;
        Image_SmallIcon.Transform.Scale = scale;
    }

    protected void Load(string name, Action? callback)
    {
        loadResName = name;
        loadAssetCallback = callback;
        bodyParentTf.SceneObject.Active = false;
        AssetManager.Instance.LoadOneAssetItemAsync<SceneObject>(name, AssetType.Skeleton, LoadAssetCallback, owner: this);
    }

    protected virtual SceneObject? Make(SceneObject template) => template.Copy();

    protected virtual void Release(SceneObject figure) => figure.DestroyNow();

    /// <summary>Gives the figure that has just arrived its place and look.</summary>
    protected abstract void Arrange(Figure figure);
}
