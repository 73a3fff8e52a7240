using static Tessaroon.Client.TeamMark.Kind;

namespace Tessaroon.Client;

/// <summary>The lower half of the editor: the heroes who wait, or what fits the marked place. A tap puts it there.</summary>
internal sealed partial class TeamShelf
{
    [Child("Heroes")] private readonly SceneObject heroPage = null!;
    [Child("Heroes/Grid")] private readonly HeroGrid heroGrid = null!;
    [Child("Heroes/Elements")] private readonly Toggle[] elements = null!;
    [Child("Heroes/Orders")] private readonly HeroOrderMenu orders = null!;
    [Child("Gear")] private readonly SceneObject gearHead = null!;
    [Child("Gear/Title")] private readonly Text gearTitle = null!;
    [Child("Gear/TakeOff")] private readonly GameButton takeOff = null!;
    [Child("Troops")] private readonly ScrollViewLoop troopGrid = null!;
    [Child("Artifacts")] private readonly ScrollViewLoop artifactGrid = null!;
    [Child("Items")] private readonly SceneObject itemPage = null!;
    [Child("Items/Carried")] private readonly SceneObject carriedPlace = null!;
    [Child("Items/Grid")] private readonly ScrollViewLoop itemGrid = null!;
    [Child("Empty")] private readonly Text empty = null!;

    private readonly ItemForEditTeamTop_New carried;
    private readonly Action placed;

    /// <summary>The heroes who were put into the team here. They keep their place in the list, or the next tap would meet another one.</summary>
    private readonly HashSet<long> picked = [];

    private TeamMark mark;

    /// <param name="placed">The marked place has got what the player chose.</param>
    public TeamShelf(SceneObject view, Action placed)
    {
        view.Bind(this);
        this.placed = placed;
        carried = ItemForEditTeamTop_New.GetItemForEdit(carriedPlace);
        takeOff.Clicked += TakeOff;
        orders.Chosen = _ => Show(mark, fromTop: true);
        foreach (var element in elements) element.Chosen += () => Show(mark, fromTop: true);
    }

    private static EditTeamNewModel Teams => EditTeamNewModel.Instance;

    private static int TeamId => Teams.OperateTeamId;

    private static TeamData Team => Teams.GetShowTeamData(TeamId);

    public void Reset()
    {
        orders.Show(HeroListSortType.Power);
        foreach (var (index, element) in elements.Index()) element.SetSilently(index == 0);
    }

    public void Show(TeamMark marked, bool fromTop)
    {
        mark = marked;
        heroPage.Active = mark.Part is None or Hero;
        gearHead.Active = mark.Part is Troop or Artifact;
        troopGrid.SceneObject.Active = mark.Part == Troop;
        artifactGrid.SceneObject.Active = mark.Part == Artifact;
        itemPage.Active = mark.Part == Item;
        var (count, emptyKey) = mark.Part switch
        {
            Troop => (ShowTroops(fromTop), "team_no_troops"),
            Artifact => (ShowArtifacts(fromTop), "team_no_artifacts"),
            Item => (ShowItems(fromTop), "team_no_items"),
            _ => (ShowHeroes(fromTop), "team_no_heroes"),
        };
        empty.Value = count == 0 ? GameText.Of(emptyKey) : "";
    }

    private int ShowHeroes(bool fromTop)
    {
        if (fromTop) picked.Clear();
        var element = Array.FindIndex(elements, each => each.IsOn);
        var waiting = HeroModel.Instance.Sorted(HeroListSortType.Class)
            .FindAll(hero => (!Team.IsContainHero(hero.ID) || picked.Contains(hero.ID)) && (element <= 0 || hero.ConfContract.relation == element));
        var sorted = orders.Order switch
        {
            HeroListSortType.Element => EditTeamSortHeroUtil.sortByElement(waiting),
            HeroListSortType.Name => EditTeamSortHeroUtil.sortByName(waiting),
            HeroListSortType.Class => EditTeamSortHeroUtil.soryByClass(waiting),
            _ => EditTeamSortHeroUtil.sortByPower(waiting),
        };
        heroGrid.Show(sorted, (card, hero) => card.IniUI(hero, OpenHeroInfoType.FromEditTeam, showteam: true, action: Place), fromTop);
        return sorted.Count;
    }

    /// <summary>Without a mark the hero takes the first free place.</summary>
    private void Place(HeroData? hero)
    {
        if (hero is null || Team.IsContainHero(hero.ID)) return;
        var position = mark.Part == Hero ? mark.Position : TeamData.Positions.FirstOrDefault(each => Team.GetHeroData(each) is null);
        if (position == 0)
        {
            TipManager.Instance.ShowErrorTip("team_full");
            return;
        }

        Teams.OperatePosition = position;
        var isTooCostly = Teams.GetTeamCostIsExceed(TeamId, hero.TeamCost);
        Teams.OperatePosition = mark.Position;
        if (isTooCostly)
        {
            TipManager.Instance.ShowErrorTip(GameText.Of("team_too_costly", hero.Name, hero.TeamCost), isKey: false);
            return;
        }

        Teams.SetTeamHeroInfo(TeamId, position, hero.ID);
        Teams.FindTroop(TeamId, position);
        picked.Add(hero.ID);
        placed();

        // Who has made way may be in the list now, and under the finger.
        Pointer.EndRun();
    }
}
