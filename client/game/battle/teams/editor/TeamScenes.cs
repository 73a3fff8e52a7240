using static Tessaroon.Config.ItemIds;

namespace Tessaroon.Client;

/// <summary>The team editor and its widgets, for a made-up player.</summary>
public static class TeamScenes
{
    private const int Level = 706;

    /// <summary>Logs in a player with heroes, troops, artifacts and potions, whose first team Auto has filled.</summary>
    public static void LogIn(SceneContext scene)
    {
        scene.Boot();
        new MadeUpPlayer { Level = 40, Bag = { [SmallSip] = 7, [BigSip] = 3, [MoonTea] = 2, [Sunrise] = 1 } }.LogIn();
        MadeUpCity.Grown();
        TakeTeam();
    }

    /// <summary>Gives the player heroes, troops and artifacts, and has Auto fill the first team.</summary>
    public static void TakeTeam()
    {
        MadeUpHeroes.Load();
        MadeUpArmy.Load();
        var teams = EditTeamNewModel.Instance;
        var team = teams.AutoFillHeroAndTroop(1);
        foreach (var position in TeamData.Positions.Skip(1)) teams.FindTroop(1, position);
        teams.SCTeamUpdate(new() { teams = [team.SwitchProtoData()] });
    }

    [Scene("teams/fight")]
    private static void Fight(SceneContext scene) => Open(scene, new(0, Level, 1, true));

    [Scene("teams/empty")]
    private static void Empty(SceneContext scene) => Slot(Open(scene, new(0, 0, 2, false)), 1).OnClickNoData();

    [Scene("teams/troops")]
    private static void Troops(SceneContext scene)
    {
        var editor = Open(scene, new(0, 0, 1, true));

        // A hero with two stars, for whom one of the troops has too many.
        var teams = EditTeamNewModel.Instance;
        teams.SetTeamHeroInfo(1, 2, HeroModel.Instance.All.First(hero => hero.ConfContract.sn == HeroIds.Tomas).ID);
        teams.SCTeamUpdate(new() { teams = [teams.GetEditTeamData(1).SwitchProtoData()] });
        Slot(editor, 2).OperateTroop(new());
    }

    [Scene("teams/artifacts")]
    private static void Artifacts(SceneContext scene) => Slot(Open(scene, new(0, 0, 1, true)), 1).OperateArtifact(null);

    [Scene("teams/items")]
    private static void Items(SceneContext scene) => Open(scene, new(0, 0, 1, true)).GetBelow<ItemForEditTeam_New>()!.onHandleClick();

    [Scene("teams/naming")]
    private static void Naming(SceneContext scene) => Press(Open(scene, new(0, 0, 1, true)), "Naming/NameButton");

    /// <summary>The forms of a place that the editor has no use for, and the limits of a special team.</summary>
    [Scene("teams/widgets")]
    private static void Widgets(SceneContext scene)
    {
        LogIn(scene);
        var sheet = scene.Show("Window_EditTeam/WidgetSheet");
        var team = EditTeamNewModel.Instance.GetTeamData(1);
        foreach (var (index, type) in Enum.GetValues<ShowHeroAndSoldierType>().Index())
        {
            var at = index + 1;
            HeroAndSoldierItem_New.CreateItem(sheet.Find("Places")!)
                .initUI(team.GetHeroData(at), team.GetTroopData(at), team.GetArtifactData(at), null, null, null, type, at);
        }

        foreach (var type in Enum.GetValues<EditTeamConditionType>())
        {
            EditTeamConditionItem.CreateItem(sheet.Find("Limits")!).SetInfo(type, 3);
        }
    }

    private static SceneObject Open(SceneContext scene, EditTeamParamMain param)
    {
        LogIn(scene);
        return scene.ShowWindow(WindowType.Window_EditTeam, param).ViewRoot!;
    }

    private static HeroAndSoldierItem_New Slot(SceneObject view, int position) =>
        view.Find($"Window/Places/Place{position}")!.GetBelow<HeroAndSoldierItem_New>()!;

    private static void Press(SceneObject view, string path) => view.Find<GameButton>(path)!.ExecuteClickEvent();
}
