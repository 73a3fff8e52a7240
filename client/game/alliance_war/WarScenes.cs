namespace Tessaroon.Client;

/// <summary>The windows of a war, with a made-up one in place of the server's.</summary>
internal static class WarScenes
{
    [Scene("war/defence-team")]
    private static void DefenceTeam(SceneContext scene) => Edit(scene, new() { teamId = (int)TeamType.AllianceBattleDefTeam });

    [Scene("war/attack-team")]
    private static void AttackTeam(SceneContext scene) => EditAttack(scene);

    [Scene("war/opponent")]
    private static void Opponent(SceneContext scene) => EditAttack(scene).Find<GameButton>("Window/Opponent")!.ExecuteClickEvent();

    [Scene("war/tab")]
    private static void Tab(SceneContext scene) => Show(scene, new(), WindowType.Window_Alliance, AllianceTab);

    [Scene("war/tab-before")]
    private static void TabBefore(SceneContext scene) =>
        Show(scene, new() { Stage = AllianceWarStage.BattleBefore, Chest = 100 }, WindowType.Window_Alliance, AllianceTab);

    [Scene("war/tab-quiet")]
    private static void TabQuiet(SceneContext scene) =>
        Show(scene, new() { Stage = AllianceWarStage.MatchBefore, Chest = 0 }, WindowType.Window_Alliance, AllianceTab);

    [Scene("war/member")]
    private static void Member(SceneContext scene) =>
        Show(scene, new(), WindowType.Window_AllianceWarPlayerInfo, () => War.FindMember(MadeUpWar.FirstEnemy + 23));

    [Scene("war/attacks")]
    private static void Attacks(SceneContext scene) => Show(scene, new(), WindowType.Window_AllianceWarAttackInfo);

    [Scene("war/best")]
    private static void Best(SceneContext scene) => PressSecondTab(Show(scene, new(), WindowType.Window_AllianceWarAttackInfo));

    [Scene("war/rules")]
    private static void Rules(SceneContext scene) => Show(scene, new(), WindowType.Window_AllianceWarDescription);

    [Scene("war/support")]
    private static void Support(SceneContext scene) => PressSecondTab(Show(scene, new(), WindowType.Window_AllianceWarDescription));

    [Scene("war/won")]
    private static void Won(SceneContext scene) => Show(scene, new(), WindowType.Window_AllianceWarResults);

    [Scene("war/lost")]
    private static void Lost(SceneContext scene) => Show(scene, new() { WinStatus = 2 }, WindowType.Window_AllianceWarResults);

    private static AllianceWarInfo War => AllianceModel.Instance.MyAllianceData.AllinaceWarData.AllianceWarInfo;

    private static object AllianceTab() => new Window_AllianceScript.Param((int)Window_AllianceScript.MenuType.War);

    private static void PressSecondTab(SceneObject view) => view.Find<Toggle>("Rect_Top/Toggle_Menu/Content/Item2")!.IsOn = true;

    /// <param name="data">Asked for when the war is there.</param>
    private static SceneObject Show(SceneContext scene, MadeUpWar war, int window, Func<object?>? data = null)
    {
        scene.Boot();
        new MadeUpPlayer { Level = 24 }.LogIn();
        MadeUpAlliance.Lead();
        MadeUpChat.Fill(MadeUpChat.Alliance, MadeUpChat.Line(MadeUpChat.User(3, "Old Spoon"), "The left one is mine. After coffee."));
        war.Begin();
        AllianceModel.Instance.MyAllianceData.AllinaceWarData.SCLeagueWarReward(war.Result());
        return scene.ShowWindow(window, data?.Invoke()).ViewRoot!;
    }

    private static SceneObject EditAttack(SceneContext scene)
    {
        var view = Edit(scene, new() { teamId = (int)TeamType.AllianceBattleAtkTeam, playerId = MadeUpWar.FirstEnemy + 16, clearTeam = true });
        view.Find<GameButton>("Window/Auto")!.ExecuteClickEvent();
        return view;
    }

    private static SceneObject Edit(SceneContext scene, EditTeamParamAllianceWar team)
    {
        TeamScenes.LogIn(scene);
        MadeUpAlliance.Lead();
        new MadeUpWar().Begin();
        return scene.ShowWindow(WindowType.Window_EditTeamAllianceWar, team).ViewRoot!;
    }
}
