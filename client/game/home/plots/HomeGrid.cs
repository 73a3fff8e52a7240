namespace Tessaroon.Client;

/// <summary>A plot of the city. Its bare ground is seen and touched while no building stands on it.</summary>
public sealed class HomeGrid : HomeScreenElement
{
    public eBuildingGrid gridType;
    public int gridId;

    [Child("Wasteland", Optional = true)] private readonly SceneObject? wastelandObj = null;
    private Action<HomeGrid>? clickCallback;
    private Action? guideClickCallBack;

    [NotCopied]
    public Transform mTransform { get => field ?? Transform; set; }

    protected override bool IsCheckClickPerson => true;

    public void SetData(int id, Action<HomeGrid>? onClick)
    {
        gridId = id;
        clickCallback = onClick;
        if (ConfBuildingDefaultSpace.Get(id) is { } row) gridType = (eBuildingGrid)row.spaceType;
        else Log.Error($"The plot {id} has no row");
        SetActive(true);
    }

    /// <summary>Runs after the next click, and only then.</summary>
    public void AddClickCallBack(Action? action) => guideClickCallBack = action;

    public void RemoveClickCallBack() => guideClickCallBack = null;

    public void ClickGrid(SceneObject target)
    {
        // What a guide leaves bright reaches a little over the neighbours.
        if (GuideManager.Instance.IsGuide && guideClickCallBack is null) return;
        clickCallback?.Invoke(this);
        var guide = guideClickCallBack;
        guideClickCallBack = null;
        guide?.Invoke();
    }

    public void SetActive(bool state) => GetWastelandObj()?.Active = state;

    /// <summary>Also before the plot has woken, as under a window that hides the city.</summary>
    public SceneObject? GetWastelandObj() => wastelandObj;

    public void Dispose() => clickCallback = null;

    protected override void OnAwake()
    {
        operateObj = GetWastelandObj() ?? SceneObject;
        OnClick = ClickGrid;
        base.OnAwake();
    }
}
