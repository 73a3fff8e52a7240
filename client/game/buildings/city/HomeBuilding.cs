/*
 * Binds one building record to a scene object and leads the helpers that show its marks, balloon,
 * timers and effects. OnAwake creates those helpers, so it must have run before SetData hands them
 * the record and places the object on its plot. From then on OnFrame and OnLateFrame check at
 * fixed frame intervals, and OnEnable checks at once when the object becomes active. These checks
 * return early while buildingData is null. A tap on the building goes to the callback from
 * SetData, while the sign and the medallion can open a window themselves.
 */
namespace Tessaroon.Client;

/// <summary>
/// A building on its plot. An event tells it that its level or its work has changed. What changes by itself, like stock and timers, it
/// looks up every few frames.
/// </summary>
public sealed partial class HomeBuilding : HomeScreenElement
{
    /// <summary>
    /// At 60 frames a second the balloon is checked six times a second, and the marks and timers
    /// four times.
    /// </summary>
    internal const int BalloonFrames = 10, TimerFrames = 15;

    private const float Brightness = 1.4f;

    [Child("Icon")] private readonly BuildingPicture buildingImage = null!;
    [Child("Icon/BusyIcon")] private readonly BuildingPicture busyImage = null!;
    [Child("Icon/Halo")] private readonly Image halo = null!;
    [Child("Icon/Target")] private readonly SceneObject targetMark = null!;
    [Child("Icon/Mark/FunctionText")] private readonly HomeScreenElement sign = null!;
    [Child("Icon/Life")] private readonly SceneObject lifeRoot = null!;

    private BuildingLife life = null!;
    private Action<HomeBuilding>? clickCallback, longPressCallback;
    /// <summary>
    /// Never both true: SetBright ends the flicker, and SetFlicker switches the brightness off
    /// first.
    /// </summary>
    private bool isFlicker, isBright;

    public Transform mTransform => Transform;
    public HomeGrid? homeGrid { get; private set; }

    /// <summary>Null before the building has a plot and after it is disposed.</summary>
    public HomeBuildingData? buildingData { get; private set; }

    public HomeBuildingCheck BuildingCheck { get; private set; } = null!;
    public BuildingBalloonMgr balloonMgr { get; private set; } = null!;
    public BuildingTimeMgr timeMgr { get; private set; } = null!;
    public BuildingEffectMgr buildingEffectMgr { get; private set; } = null!;

    /// <summary>How high it stands above the middle of its plot.</summary>
    public float Height => ShownImage.Shape?.Roof ?? 0;

    protected override bool IsCheckClickPerson => true;

    /// <summary>
    /// Follows the state that BuildingCheck last showed, not the record, so height and halo fit the
    /// picture on the screen.
    /// </summary>
    private BuildingPicture ShownImage => BuildingCheck.IsBusy ? busyImage : buildingImage;

    /// <summary>
    /// Null if the asset can't be loaded; the caller then skips the record.
    /// </summary>
    public static HomeBuilding? Create() =>
        AssetManager.Instance.LoadOneAssetItem<SceneObject>(GameUINames.HomeBuilding, AssetType.GameUI)?.Copy(null).Add<HomeBuilding>();

    /// <summary>
    /// Serves a new building, a move and a plain refresh alike. The helpers keep their own
    /// reference to the record, so all of them are given the new one together.
    /// </summary>
    public void SetData(HomeGrid plot, HomeBuildingData record, Action<HomeBuilding> onClick, Action<HomeBuilding> onLongPress)
    {
        homeGrid = plot;
        clickCallback = onClick;
        longPressCallback = onLongPress;
        buildingData = balloonMgr.buildingData = timeMgr.buildingData = record;
        // A refresh on the same plot leaves the parent alone. The lines below then put the
        // building upright, at full size, in the middle of the plot.
        if (Transform.Parent != plot.mTransform) Transform.SetParent(plot.mTransform);
        Transform.Scale = Vector2.One;
        Transform.Rotation = 0;
        Transform.LocalPosition = default;
        SceneObject.Name = $"{record.buildingId}";
        ShowInfo();
        // An inactive building leaves these two checks to OnEnable.
        if (!SceneObject.ActiveInHierarchy) return;
        CheckBuildingTimeAndEffect();
        CheckBuildingBalloon();
    }

    public void ShowInfo()
    {
        if (buildingData is not { } record) return;

        // One that the tables don't know still takes its plot, and the player sees that it does.
        buildingImage.Show(record.icon.Length > 0 ? record.icon : HomeBuildingCheck.CommonSite);
        homeGrid?.SetActive(false);
        // The order counts here. The picture above has set the Shape that life needs for its
        // chimneys, and BuildingCheck sets IsBusy and the site's picture, by which ShowHalo picks
        // its sprite.
        BuildingCheck.ShowInfo(record);
        life.Show(record.buildingType, buildingImage.Shape);
        ShowHalo();
    }

    /// <summary>Marks the building as the chosen one. Switching that off also ends a flicker.</summary>
    public void SetBright(bool bright)
    {
        isBright = bright;
        isFlicker = false;
        targetMark.Active = false;
        Light(bright ? Material.Bright(Brightness) : Material.Normal);
        ShowHalo();
    }

    /// <summary>Marks it as a place to which another can move.</summary>
    public void SetFlicker()
    {
        // Must come first, since it clears both the flag and the mark that the next line sets.
        SetBright(false);
        isFlicker = targetMark.Active = true;
    }

    public void HarvestRes(int value) => balloonMgr.SetHarvestAnimation(value);

    public void HideScreen() => buildingEffectMgr.RemoveBuildingEffect();

    public void ClickBuilding(SceneObject obj) => clickCallback?.Invoke(this);

    public void LongPressBuilding(SceneObject obj) => longPressCallback?.Invoke(this);

    public void Dispose()
    {
        // Cleared before the helpers are disposed, so a check that still runs finds no record and
        // returns before it reaches them.
        buildingData = null;
        balloonMgr.Dispose();
        timeMgr.Dispose();
        buildingEffectMgr.Dispose();
        BuildingCheck.Dispose();
        SceneObject.Active = false;
        SceneObject.Destroy();
    }

    protected override void OnAwake()
    {
        balloonMgr = new(Transform);
        timeMgr = new(Transform);
        buildingEffectMgr = new(Transform, buildingImage.Transform);
        BuildingCheck = new(SceneObject, buildingImage);
        life = new(lifeRoot);
        OnClick = ClickBuilding;
        OnLongPress = LongPressBuilding;
        operateObj = buildingImage.SceneObject;
        _appointmentElement.OnClickNotOnUp = OnAppointmentClick;
        _appointmentRedDot.SetData(RedDotType.HeroAppointment);
        sign.OnClick = OnSignClick;
        sign.OnLongPress = LongPressBuilding;
        // Runs last, when operateObj and the click handlers are already set.
        base.OnAwake();
    }

    protected override void OnEnable()
    {
        // Create adds the component before SetData brings a record, and in that case both checks
        // simply return.
        CheckBuildingTimeAndEffect();
        CheckBuildingBalloon();
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        // The exponent of a sine runs from 1/e to e. Less 1/e and times 0.2 that gives 0 to about
        // 0.47, so the brightness swings between 1 and 1.47, with short peaks and longer lows. One
        // swing takes 4/3 of a unit of Time.Now.
        if (isFlicker) Light(Material.Bright(1 + (MathF.Exp(MathF.Sin(Time.Now * 1.5f * MathF.PI)) - 1 / MathF.E) * 0.2f));
        if (Time.FrameCount % BalloonFrames == 0) CheckBuildingBalloon();
    }

    protected override void OnLateFrame()
    {
        if (buildingData is not { } record || Time.FrameCount % TimerFrames != 0) return;
        BuildingCheck.CheckMarkShow(record);
        CheckBuildingTimeAndEffect();
    }

    /// <summary>
    /// Opens what the sign names, without the ring. During a guide, while a building is being moved, and if a server has closed its kind,
    /// the tap counts as one on the building.
    /// </summary>
    private void OnSignClick(SceneObject obj)
    {
        // A sign that stands for no option of the ring also counts as a tap on the building.
        if (GuideManager.Instance.IsGuide || WindowManager.IsOpen(WindowType.Window_BuildingRelocate)
            || buildingData is not { } record || !record.CheckBuildingTypeOpen() || RingOptions.OfItsSign(record) is not { } trade)
        {
            ClickBuilding(obj);
            return;
        }

        SoundManager.Instance.PlaySound(CitySounds.Tap);
        BuildingOperate.Perform(trade, record);
    }

    /// <summary>
    /// Both pictures get the material, so the light stays when the building changes between its own
    /// picture and the site.
    /// </summary>
    private void Light(Material material) => buildingImage.Material = busyImage.Material = material;

    private void ShowHalo()
    {
        // The halo has the same name as the picture it surrounds. If there is none by that name,
        // the halo stays hidden.
        halo.Sprite = isBright ? AssetManager.Instance.LoadSpriteItem("buildinghalo", ShownImage.Shown) : null;
        halo.SceneObject.Active = halo.Sprite is not null;
    }

    private void CheckBuildingTimeAndEffect()
    {
        if (buildingData is not { buildingId: var id } record) return;
        var isBuilding = timeMgr.CheckBuilding();
        buildingEffectMgr.CheckBuilding(isBuilding);
        // Construction goes before the trade: while it runs, the timer of the building's work
        // isn't checked.
        if (isBuilding) return;
        switch (record.buildingType)
        {
            case eBuildingType.TrainingCamp: timeMgr.CheckTraining(id); break;
            case eBuildingType.Forge or eBuildingType.HunterLodge: timeMgr.CheckForge(id); break;
            case eBuildingType.ArtifactFurnace: timeMgr.CheckArtifactFurnace(id); break;
            case eBuildingType.BattleResearchLab: timeMgr.CheckBattleResearchLab(id); break;
        }
    }

    private void CheckBuildingBalloon()
    {
        if (buildingData is not { buildingId: var id } record) return;
        switch (record.buildingType)
        {
            // Stands first, so a resource building gets its harvest balloon whatever its type. A
            // type without a case gets no check.
            case var _ when record.IsResBuilding: balloonMgr.CheckHarvest(); break;
            case eBuildingType.TrainingCamp: balloonMgr.CheckTrain(id); break;
            case eBuildingType.Forge or eBuildingType.HunterLodge: balloonMgr.CheckForge(id); break;
            case eBuildingType.Watchtower: balloonMgr.CheckWatchtower(); break;
            case eBuildingType.ArtifactFurnace: balloonMgr.CheckArtifactFurnace(id); break;
            case eBuildingType.College: balloonMgr.CheckMagic(); break;
        }

        // Outside the switch, because a hero's post depends on the record's config and not on the
        // cases above.
        CheckHeroAppointment(record);
    }
}
