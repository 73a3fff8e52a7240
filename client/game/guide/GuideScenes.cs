namespace Tessaroon.Client;

/// <summary>The mask and the dialog over a made-up city.</summary>
public static class GuideScenes
{
    private const int Sunrise = 100001, Hello = 100002, Greeting = 100100, ToTheMap = 101000;
    private const int Pippa = 180002, Counter = 180005, Charge = 180006;

    [Scene("guide/mask")]
    private static void ShowMask(SceneContext scene)
    {
        var mask = MaskOverCity(scene);
        var target = MapButton();
        mask.SetMask(target, isBlack: true, Vector2.One, isRayPenetration: true, eGuideFingerOperate.None, isRaycast: true);
        mask.SetArrow(target, 0);
        var row = ConfGuideDialog.Get(ToTheMap)!;
        mask.SetText1(row.msg, row.msgPosY);
        mask.SetSpeaker(row);
        RunTimer.Instance.AddLateUpdate(mask.UpdatePos, scene);
    }

    [Scene("guide/swipe")]
    private static void ShowSwipe(SceneContext scene)
    {
        var mask = MaskOverCity(scene);
        var target = Stage.Find("Pos1002")!.Transform;
        mask.SetMask(target, isBlack: true, Vector2.One, isRayPenetration: false, eGuideFingerOperate.L_R, isRaycast: true);
        mask.SetHand(target, eGuideFingerOperate.L_R);
        mask.SetText3(ConfGuideDialog.Get(Counter)!.msg, -300, isBlack: true);
    }

    [Scene("guide/hint")]
    private static void ShowHint(SceneContext scene)
    {
        var mask = MaskOverCity(scene);
        var row = ConfGuideDialog.Get(Charge)!;
        mask.SetText2(row.msg, row.msgPosY, isBlack: true);
        mask.SetSpeaker(row);
    }

    [Scene("guide/glow")]
    private static void ShowGlow(SceneContext scene)
    {
        ShowCity(scene);
        scene.Show(VP_GuideMainCity_BtnEff.Template, MapButton().SceneObject);
    }

    [Scene("guide/story")]
    private static void ShowStory(SceneContext scene) => Talk(scene, Sunrise);

    [Scene("guide/hello")]
    private static void ShowHello(SceneContext scene) => Talk(scene, Sunrise, Hello);

    [Scene("guide/dialog")]
    private static void ShowDialog(SceneContext scene) => Talk(scene, Greeting);

    [Scene("guide/two")]
    private static void ShowTwoSpeakers(SceneContext scene) => Talk(scene, Greeting, Pippa);

    [Scene("guide/test")]
    private static void ShowTestPanel(SceneContext scene)
    {
        ShowCity(scene);
        ShowOnGuideLayer(scene, Window_GuideTest.Template);
    }

    private static void Talk(SceneContext scene, params int[] rows)
    {
        ShowCity(scene);
        var dialog = new Window_GuideDialog(ShowOnGuideLayer(scene, GameUINames.GuideDialog));
        foreach (var row in rows) dialog.SetDialog(new() { dialogId = row, skipId = row is Sunrise or Hello ? 0 : 1 });
    }

    private static Window_GuideMask MaskOverCity(SceneContext scene)
    {
        ShowCity(scene);
        return new(ShowOnGuideLayer(scene, GameUINames.GuideMask));
    }

    private static void ShowCity(SceneContext scene)
    {
        scene.Boot();
        CityScenes.MakeUpGrownCity();
        scene.ShowWindow(ScreenType.HOME_SCREEN);
    }

    private static SceneObject ShowOnGuideLayer(SceneContext scene, string template) =>
        scene.Show(template, LayerManager.GetLayerContainer(LayerType.GuideLayer).SceneObject);

    private static Transform MapButton() => Stage.Find("Dock")!.Search("Map")!.Transform;
}
