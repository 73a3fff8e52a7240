namespace Tessaroon.Client;

/// <summary>A troop in a grid: in the list, among materials, or in a team.</summary>
public sealed class TroopsItem_New : TroopCell
{
    public const string Template = "Window_EditTeam/TroopsItem_New";

    private static readonly Hindrance TooManyStars = new("special_team_troop_allowed_txt", "Star") { TipKey = "army_more_stars_than_hero" };

    [Child("Image_Team")] public readonly TeamTag Image_Team = null!;

    [Child("Image_NoTouch")] private readonly CellCover Image_NoTouch = null!;
    [Child("Rect_Light")] private readonly SceneObject Rect_Light = null!;
    [Child("GameButton_Info")] private readonly GameButton GameButton_Info = null!;

    private Action<TroopData>? action;
    private OpenTroopItemType openTroopItemType;

    [Uncalled]
    public int troopID => troopData?.ID ?? 0;

    [Uncalled]
    public static TroopsItem_New GetTroopsItem(SceneObject parent, string name = Template) =>
        CellTemplates.Add<TroopsItem_New>(name, parent);

    /// <param name="showTeams">Also shows the button that opens the troop's window.</param>
    /// <param name="starLimit">A troop with more stars is covered.</param>
    /// <param name="position">Not used.</param>
    public void InitUI(
        TroopData troop, OpenTroopItemType type, bool showTeams, int starLimit = int.MaxValue, int position = 0,
        Action<TroopData>? callback = null)
    {
        Show(troop);
        openTroopItemType = type;
        action = callback;
        SetItemBright(type == OpenTroopItemType.FromEditTeam && troop.ID == EditTeamNewModel.Instance.OperateDataId);
        GameButton_Info.SceneObject.Active = showTeams;
        Image_Team.Show(showTeams ? troop.Teams : null);
        var isMaterial = type == OpenTroopItemType.FromTroopLevelUp;
        GameButton_Bg.IsButtonEnable = showTeams || !isMaterial;
        var hindrance = isMaterial && showTeams ? troop.Hindrance : null;

        // The lists hold only troops of the hero's element.
        var element = troop.ConfTroops?.relation ?? 0;
        if (!TeamRules.CanCarry(element, starLimit, troop.ConfTroops)) hindrance ??= TooManyStars;
        Image_NoTouch.Show(hindrance);
    }

    public void SetItemBright(bool isBright) => Rect_Light.Active = isBright;

    public override void onHandleClick()
    {
        if (troopData is null || Image_NoTouch.Refuses()) return;
        switch (openTroopItemType)
        {
            case OpenTroopItemType.None:
                OpenInfo(OpenTroopInfoType.None);
                break;
            case OpenTroopItemType.FromEditTeam or OpenTroopItemType.FromTroopLevelUp:
                selectthis();
                break;
            case OpenTroopItemType.FromTroopsList when troopData.Level < troopData.ConfTroops?.maxLevel:
                WindowManager.ShowWindow(WindowType.Window_TroopLevelUp, new Window_TroopLevelUpScript.Param(troopData));
                selectthis();
                break;
            case OpenTroopItemType.FromTroopsList:
                TipManager.Instance.ShowErrorTip("UI_Window_HeroLevelUp_15");
                break;
        }
    }

    /// <summary>Hands the troop to the window, which keeps the choice and lights the cell.</summary>
    public void selectthis()
    {
        if (troopData is not null) EventHelper.Do(action, troopData);
    }

    public void showInfo()
    {
        if (!GuideManager.Instance.IsGuide) OpenInfo(OpenTroopInfoType.FromBag);
    }

    protected override void OnAwake()
    {
        base.OnAwake();
        GameButton_Info.Clicked += showInfo;
    }
}
