namespace Tessaroon.Client;

/// <summary>The map of a made-up war in its stages.</summary>
internal static class WarMapScenes
{
    [Scene("war/map")]
    private static void ShowBattle(SceneContext scene) => Show(scene, new());

    [Scene("war/map-before")]
    private static void ShowPreparation(SceneContext scene) => Show(scene, new() { Stage = AllianceWarStage.BattleBefore, Members = 12 });

    [Scene("war/map-over")]
    private static void ShowEnd(SceneContext scene) => Show(scene, new() { Stage = AllianceWarStage.BattleEnd, Members = 8 });

    [Scene("war/map-watching")]
    private static void ShowSpectator(SceneContext scene) => Show(scene, new() { IsSpectator = true });

    [Scene("war/map-picked")]
    private static void ShowPicked(SceneContext scene) => Show(scene, new(), fought: MadeUpWar.FirstEnemy + 7);

    [Scene("war/map-attacks")]
    private static void ShowAttacks(SceneContext scene)
    {
        ShowBattle(scene);
        long[][] flights = [[3, 104], [110, 1], [8, 102], [113, 12]];
        foreach (var flight in flights) AllianceModel.Instance.SCAttackTargetMovie(new() { attackerId = flight[0], defenderId = flight[1] });
    }

    private static void Show(SceneContext scene, MadeUpWar war, long fought = 0)
    {
        scene.Boot();
        new MadeUpPlayer { Level = 24 }.LogIn();
        MadeUpAlliance.Lead();
        war.Begin();
        var model = AllianceModel.Instance;
        model.CurAtkWarMemberInfo = model.MyAllianceData.AllinaceWarData.AllianceWarInfo.FindMember(fought);
        scene.ShowWindow(ScreenType.SCREEN_ALLIANCE_WAR, new Screen_AllianceWarMap.Param(0, IsBattle: fought > 0));
    }
}
