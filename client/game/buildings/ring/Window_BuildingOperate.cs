namespace Tessaroon.Client;

/// <summary>The ring of a selected building: its name above it, its options below. It follows the building and stays in reach.</summary>
[Window(WindowType.Window_BuildingOperate, "Window_Building/Window_BuildingOperate", Level = 2)]
public sealed class Window_BuildingOperate : UIWindow
{
    private const float PopGap = 0.04f, NamePadding = 110, BadgeOverlap = 8, AboveRoof = 46;

    /// <summary>The least that the name stands above a building that has a countdown there.</summary>
    private const float AboveCountdown = 215;

    /// <summary>From the middle of a button to its side, to the end of its caption, and from the name's middle to its top.</summary>
    private const float ButtonSide = 96, ButtonFoot = 170, NameTop = 60;

    /// <summary>The counters and the player above, the buttons with their clocks at the right and the dock below stay free.</summary>
    private static readonly Edges Bars = new(0, 280, 166, 260);

    private static readonly Vector2 TowerShift = new(0.3f, 0.1f);

    private static readonly Vector2[][] Layouts =
    [
        [new(0, -110)],
        [new(-85, -110), new(85, -110)],
        [new(-170, -80), new(0, -110), new(170, -80)],
        [new(-260, -80), new(-85, -110), new(85, -110), new(260, -80)],
        [new(-360, -80), new(-180, -95), new(0, -110), new(180, -95), new(360, -80)],
    ];

    [Child("Container")] private readonly Transform container = null!;
    [Child("Container/Gaps")] private readonly Transform gaps = null!;
    [Child("Container/NameBg")] private readonly Transform nameBg = null!;
    [Child("Container/NameBg/BuildingName")] private readonly Text nameText = null!;
    [Child("Container/LevelBg")] private readonly Transform levelBg = null!;
    [Child("Container/LevelBg/BuildingName")] private readonly Text lvText = null!;
    [Child("Container/Btn_Collect/Icon")] private readonly Image collectIconImage = null!;
    [Child("Container/Btn_BuildingSpeedUp/CostBg/CostText")] private readonly Text buildingSpeedUpCostText = null!;
    [Child("Container/Btn_FunctionSpeedUp/CostBg/CostText")] private readonly Text functionSpeedUpCostText = null!;
    [Child("Container/Btn_HeroAppoint/RedDotItem")] private readonly RedDot appointDot = null!;

    private readonly Dictionary<eBuildSelect, SceneObject> buttons = [];
    private Param shown;
    private Rect reached;
    private float halfWidth;
    private int shownGems;

    private float NameHalf => (nameBg.Width + levelBg.Width) / 2;

    /// <summary>The options in any order, who hears of a pick and of the closing, and the building with its object.</summary>
    public record struct Param(
        List<eBuildSelect>? selectList = null, Action<eBuildSelect>? clickAction = null, Action<HomeBuildingData>? closeAction = null,
        Transform? target = null, HomeBuildingData? buildingData = null);

    /// <summary>Whether the open ring of another building lies here, between whose captions a countdown could not be read.</summary>
    internal static bool Covers(Rect countdown, Transform building) =>
        WindowManager.GetWindow(WindowType.Window_BuildingOperate) is Window_BuildingOperate { IsOpen: true } ring
        && ring.shown.target != building && ring.reached.Overlaps(countdown);

    protected override void OnInit()
    {
        buttons.Clear();
        foreach (var option in Enum.GetValues<eBuildSelect>())
        {
            var name = option == eBuildSelect.ZombieIncubate ? "Btn_Incubate" : $"Btn_{option}";
            if (container.SceneObject.Find(name) is not { } button) continue;
            buttons[option] = button;
            AddMouseClick(button, () => EventHelper.Do(shown.clickAction, option));
        }
    }

    protected override void OnData()
    {
        if (Data is not Param { buildingData: { } record } param)
        {
            Log.Error("Building Data is null !");
            return;
        }

        shown = param;
        nameText.Value = record.name;
        lvText.Value = $"Lv{record.level}";
        nameBg.Width = nameText.PreferredWidth + NamePadding;
        halfWidth = NameHalf;
        ShowOptions(param.selectList ?? [], record);
        SetPointion();
    }

    protected override void OnOpen()
    {
        base.OnOpen();

        // Late, after the camera, or the ring would trail its building by a frame.
        RunTimer.Instance.AddLateUpdate(OnUpdate, WhileOpen);
        SetPointion();
    }

    protected override void OnClose()
    {
        base.OnClose();
        var closeAction = shown.closeAction;
        var record = shown.buildingData;
        shown = default;
        if (record is not null) EventHelper.Do(closeAction, record);
        Dispose();
    }

    private static string Cost(int gems) => $"<color=#0DD1F8>x</color> {NumHelper.ToNumberString(gems)}";

    private void ShowOptions(List<eBuildSelect> options, HomeBuildingData record)
    {
        foreach (var button in buttons.Values) button.Active = false;
        if (Layouts.ElementAtOrDefault(options.Count - 1) is not { } places) return;
        gaps.Width = 2 * (places[^1].X + ButtonSide);
        halfWidth = Math.Max(halfWidth, gaps.Width / 2);
        foreach (var (index, option) in options.OrderDescending().Index())
        {
            if (!buttons.TryGetValue(option, out var button)) continue;
            button.Transform.LocalPosition = places[index];
            SetButtonInfo(option, record);
            foreach (var pop in button.GetAllBelow<UTweenScale>(inactiveToo: true)) pop.m_delay = index * PopGap + pop.extraDelay;
            button.Active = true;
        }
    }

    private void SetButtonInfo(eBuildSelect option, HomeBuildingData record)
    {
        switch (option, record.buildingType)
        {
            case (eBuildSelect.BuildingSpeedUp, _):
                shownGems = record.JumpCDGem;
                if (GuideManager.Instance.IsGuide) buildingSpeedUpCostText.SetI18N("building_button_free_txt_001");
                else buildingSpeedUpCostText.Value = Cost(shownGems);
                break;
            case (eBuildSelect.FunctionSpeedUp, eBuildingType.Forge or eBuildingType.HunterLodge):
                functionSpeedUpCostText.Value = Cost(CraftModel.Instance.GetBuildingSkipCost(record.buildingId));
                break;
            case (eBuildSelect.FunctionSpeedUp, eBuildingType.TrainingCamp):
                functionSpeedUpCostText.Value = Cost(TrainModel.Instance.GetBuildingSkipCost(record.buildingId));
                break;
            case (eBuildSelect.Collect, var type):
                collectIconImage.SetSprite(IconType.Token, BuildingBalloonMgr.GetResIcon(type));
                break;
            case (eBuildSelect.HeroAppoint, _):
                appointDot.SetData(RedDotType.HeroAppointment);
                appointDot.RefreshBuildingPoint(record);
                break;
        }
    }

    private void OnUpdate()
    {
        SetPointion();

        // The price falls while the player hesitates.
        if (shown.buildingData is { IsBusy: true } record && record.JumpCDGem != shownGems)
            SetButtonInfo(eBuildSelect.BuildingSpeedUp, record);
        if (shown.buildingData is not { } workshop || Time.FrameCount % HomeBuilding.TimerFrames != 0) return;
        SetButtonInfo(eBuildSelect.FunctionSpeedUp, workshop);

        // As after a builder's work. The guide may still be pointing at the ring.
        var offersHurry = buttons[eBuildSelect.FunctionSpeedUp].Active && !GuideManager.Instance.IsGuide;
        if (offersHurry && !BuildingTipModel.Instance.IsBusyFunction(workshop.buildingId)) Close();
    }

    private void SetPointion()
    {
        if (shown is not { target: { IsAlive: true } target, buildingData: { } record }) return;
        var shift = record.buildingType == eBuildingType.Watchtower ? TowerShift * Units.PerWorldUnit : default;
        var foot = target.LocalToCanvas(default) + shift;
        var roof = target.LocalToCanvas(new(0, target.SceneObject.Get<HomeBuilding>()?.Height ?? 0)) - foot + new Vector2(0, AboveRoof);
        if (record.IsBusy || BuildingTipModel.Instance.IsBusyFunction(record.buildingId)) roof.Y = Math.Max(roof.Y, AboveCountdown);
        var reach = new Edges(halfWidth + shift.X, roof.Y + NameTop, halfWidth, ButtonFoot - Layouts[0][0].Y);
        var room = new Rect(-Display.Size / 2, Display.Size / 2).Inset(Bars).Inset(reach);
        var place = Vector2.Min(Vector2.Max(foot, room.Min), room.Max);
        container.WorldPosition = place / Units.PerWorldUnit;
        reached = new Rect(place, place).Outset(reach);

        // The name stays over its roof as long as it does not leave the width of the ring.
        var slack = halfWidth - NameHalf;
        nameBg.LocalPosition = roof + new Vector2(levelBg.Width / 4 + Math.Clamp(foot.X - place.X, -slack, slack), 0);
        levelBg.LocalPosition = nameBg.LocalPosition + new Vector2(BadgeOverlap - nameBg.Width / 2, 0);
    }
}
