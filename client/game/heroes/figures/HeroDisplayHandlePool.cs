namespace Tessaroon.Client;

/// <summary>A hero or a monster who speaks: his figure comes from the pools and stands still until the owner lets it move.</summary>
public sealed class HeroDisplayHandlePool : FigureDisplay
{
    private static readonly Colour Grey = new(0.5f, 0.5f, 0.5f);

    private bool _isPool;

    /// <summary>The row of the hero who was shown last; monsters leave it as it is.</summary>
    [NotCopied] public ConfContractHero? heroData { get; private set; }

    /// <param name="callBack">Runs when the figure stands: the time to unfreeze <see cref="FigureDisplay.bodyGraphic"/>.</param>
    public void SetData(ConfContractHero confContractHero, bool isMutation, Action? callBack = null)
    {
        var row = confContractHero;
        Request(HeroData.GetHeroBody(row, isMutation), callBack);
        heroData = row;
        ShowStill(HeroData.GetHeroBodySmall(row, isMutation), new(row.smallHeroPosX, row.smallHeroPosY), Vector2.One);
        if (row.smallSize > 0) Image_SmallIcon.Transform.Size = new(row.smallHeroWidth, row.smallHeroHeight);
    }

    /// <summary>Any figure by its name, a citizen's too.</summary>
    public void SetMonsterRes(string assetName, float scale = 1, Action? callBack = null)
    {
        Request(assetName, callBack);
        ShowStill("MonsterSmallImage_common", default, new(scale));
        if (GuideManager.Instance.IsForceGuide) Image_SmallIcon.SceneObject.Active = false;
    }

    public void SetGray() => Tint(Grey);

    public void SetNormal() => Tint(Colour.White);

    /// <summary>The forced tutorial takes no figure from the pools, which its changes of screen empty.</summary>
    public SceneObject? LoadBody(string path, Vector2 position)
    {
        _isPool = !GuideManager.Instance.IsForceGuide;
        return _isPool
            ? PoolInstantiater.GetPoolSkeletonObject(path, position)
            : AssetManager.Instance.LoadOneAssetItem<SceneObject>(path, AssetType.Skeleton)?.Copy();
    }

    [Uncalled]
    public void DestroyBody() => Dispose();

    public override void Dispose()
    {
        heroData = null;
        Image_SmallIcon.SceneObject.Active = false;
        base.Dispose();
    }

    protected override SceneObject? Make(SceneObject template) => LoadBody(loadResName, default);

    protected override void Release(SceneObject figure)
    {
        if (_isPool) PoolInstantiater.UnSpawn(pooled: true, figure, poolName: null, force: true);
        else figure.DestroyNow();
    }

    protected override void Arrange(Figure figure)
    {
        figure.Frozen = true;
        figure.Colour = Colour.White;
    }

    protected override void OnDestroy() => Dispose();

    private void Request(string name, Action? callBack)
    {
        if (name != loadResName) Dispose();
        bodyParentTf.AnchoredPosition = default;
        Load(name, callBack);
    }

    private void Tint(Colour colour)
    {
        SetSkeletonColor(colour);
        Image_SmallIcon.Colour = colour;
    }
}
