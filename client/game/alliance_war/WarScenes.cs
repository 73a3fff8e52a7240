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
