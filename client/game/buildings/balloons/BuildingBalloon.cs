namespace Tessaroon.Client;

/// <summary>A bubble over something that wants a tap. It follows its owner, but keeps its size at any zoom.</summary>
public sealed class BuildingBalloon : HomeScreenElement
{
    private const string Container = "ScreenContainer/BuildingBalloonContainer";
    private const float ClickGap = 0.5f, PopSeconds = 0.22f, BobHeight = 0.025f, BobSpeed = 3, RiseOfAnAmount = 0.5f;

    [Child("Bg")] private readonly Image iconBgImage = null!;
    [Child("Icon")] private readonly Image iconImage = null!;
    [Child("Text")] private readonly Text amountText = null!;

    private Transform? target;
    private HomeBuildingData? buildingData;
    private UTweenAlpha? harvestAnim;
    private Action? clickCallback;
    private Vector2 offset;
    private float lastHitTime = float.NegativeInfinity, presence;

    public BalloonType ballonType { get; private set; }
    public bool isResFull { get; private set; }

    /// <summary>It makes way for an open ring, and for the buildings between which the player is choosing.</summary>
    private bool IsInTheWay => WindowManager.IsOpen(WindowType.Window_BuildingRelocate)
        || (harvestAnim is null && HomeModel.Instance.operateBuildingData is not null);

    /// <summary>Null while there is no city to hold it.</summary>
    public static BuildingBalloon? Create()
    {
        if (LayerManager.GetLayerContainer(LayerType.ScreenLayer).SceneObject.Find(Container) is not { } container) return null;
        var template = AssetManager.Instance.LoadOneAssetItem<SceneObject>(GameUINames.BuildingBalloon, AssetType.GameUI);
        return template?.Copy(container.Transform).Add<BuildingBalloon>();
    }

    /// <param name="offset">From the target, in world units at a zoom of 1.</param>
    public void SetData(
        HomeBuildingData? record, BalloonType ballonType, IconType iconType, string? icon, Transform target, Vector2 offset,
        Action? clickCallback = null)
    {
        buildingData = record;
        this.ballonType = ballonType;
        this.target = target;
        this.offset = offset;
        this.clickCallback = clickCallback;
        iconImage.Sprite = GameIcon.Of(iconType, icon);
        iconImage.Enabled = iconImage.Sprite is not null;
        SetPosition();
        SetBgImage(false);
        CheckResFull();
        ShowPresence();
    }

    public void SetBgImage(bool isResFull)
    {
        this.isResFull = isResFull;
        iconBgImage.SetSprite(IconType.BuildingFunction, isResFull ? "Ui_building_btn_res_full" : "Ui_building_btn_res_gray");
    }

    public void SetDispatchBgImage(bool whiteOrYellow)
    {
        if (isResFull == whiteOrYellow) SetBgImage(!whiteOrYellow);
    }

    public void SetVipBgImage() => iconBgImage.SetSprite(IconType.BuildingFunction, "Ui_building_btn_res_gray_side");

    public void SetText(long value)
    {
        amountText.SceneObject.Active = true;
        amountText.Value = NumHelper.ToNumberString(value);
    }

    /// <summary>Makes it the balloon that was just emptied: there at once, then rising and fading.</summary>
    public void SetBalloonAnimInfo(Action animCallback)
    {
        harvestAnim = Get<UTweenAlpha>();
        if (harvestAnim is not { } fade) return;
        fade.from = 1;
        fade.to = 0.1f;
        fade.m_delay = 0.1f;
        fade.m_duration = 0.8f;
        fade.onFinished = animCallback;
        presence = 1;
        fade.Play();
    }

    public void SetPosition()
    {
        if (!target.IsAlive) return;
        var drift = harvestAnim is { } fade
            ? RiseOfAnAmount * Ease.OutCubic.At(Math.Min(fade.GetTime(), 1))
            : BobHeight * MathF.Sin(Time.Now * BobSpeed + (buildingData?.buildingId ?? 0));
        var zoom = GlobalConstants.ScreenMoveCtl?.CurrentScale ?? 1;
        Transform.WorldPosition = target.WorldPosition + offset * zoom + new Vector2(0, drift);
    }

    public void CheckResFull()
    {
        var isFull = buildingData switch
        {
            { IsResBuilding: true } => buildingData.IsResFull,
            { buildingType: eBuildingType.Watchtower } => WatchtowerModel.Instance.IsResFull,
            _ => isResFull,
        };
        if (isFull != isResFull) SetBgImage(isFull);
    }

    public void ClickBalloon(SceneObject obj)
    {
        if (Time.Real - lastHitTime < ClickGap || ballonType == BalloonType.Gasonline || GuideManager.Instance.IsGuide) return;
        lastHitTime = Time.Real;
        SoundManager.Instance.PlaySound(CitySounds.Tap);
        switch (ballonType, buildingData)
        {
            case (BalloonType.ResHarvest, _): HomeModel.Instance.CSCollectBuilding(buildingData); break;
            case (BalloonType.WatchtowerHarvest, _): WindowManager.ShowWindow(WindowType.Window_WatchTower); break;
            case (BalloonType.Training, { } camp): TrainModel.Instance.CSTrainCollect(camp.buildingId, false); break;
            case (BalloonType.Forge, { } forge): CraftModel.Instance.CSCraftCollect(forge.buildingId); break;
            case (BalloonType.Vip, _): ShopModel.Instance.CSObtainVipDailyReward(); break;
            case (BalloonType.College, _): WindowManager.ShowWindow(WindowType.Window_HeroDispatch); break;
        }

        clickCallback?.Invoke();
    }

    public void Dispose()
    {
        target = null;
        buildingData = null;
        if (!this.IsAlive) return;
        SceneObject.Active = false;
        SceneObject.Destroy();
    }

    protected override bool IsSweptUp => ballonType == BalloonType.Gasonline;

    internal void MakeClear() => iconBgImage.Colour = iconImage.Colour = Colour.White.WithAlpha(0);

    protected override void OnAwake()
    {
        operateObj = iconBgImage.SceneObject;
        OnClick = ClickBalloon;
        OnClickNotOnUp = ClickGas;
        base.OnAwake();
    }

    protected override void OnLateFrame()
    {
        SetPosition();
        CheckResFull();
        var step = Time.UnscaledDelta / PopSeconds;
        var next = Math.Clamp(presence + (IsInTheWay ? -2 * step : step), 0, 1);
        if (next == presence) return;
        presence = next;
        ShowPresence();
    }

    /// <summary>A finger that sets off across the city from a ripe balloon takes the goods along.</summary>
    protected override void OnBeginDrag(SceneObject target)
    {
        base.OnBeginDrag(target);
        if (ballonType == BalloonType.ResHarvest) ClickBalloon(target);
    }

    private void ClickGas(SceneObject obj)
    {
        if (ballonType == BalloonType.Gasonline) clickCallback?.Invoke();
    }

    private void ShowPresence()
    {
        Transform.Scale = new(Ease.OutBack.At(presence));
        iconBgImage.Touchable = presence > 0 && ballonType != BalloonType.ResHarvestAnimation;
    }
}
