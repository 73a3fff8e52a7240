namespace Tessaroon.Client;

/// <summary>Builds the start scene and sets the game going in it.</summary>
public static class Shell
{
    /// <summary>The game comes up over the next frames, as the player sees it.</summary>
    /// <param name="loadMode"><see cref="LoadAssetMode.Editor"/> reads templates as they are being written.</param>
    public static Main Start(LoadAssetMode loadMode = LoadAssetMode.LocalAssetBundle)
    {
        new SceneObject("OutLog").Add<OutLog>();
        return BuildScene(loadMode);
    }

    /// <summary>For tests: within this call layers, navigators, loaders and all tables stand. No window opens, nothing connects.</summary>
    public static Main Boot(LoadAssetMode loadMode = LoadAssetMode.LocalAssetBundle)
    {
        var main = BuildScene(loadMode);
        main.BootAtOnce();
        return main;
    }

    /// <summary>The same for a scene, which reads its templates from where the scene does.</summary>
    public static Main Boot(this SceneContext scene) =>
        Boot(scene.Assets is FolderAssets ? LoadAssetMode.Editor : LoadAssetMode.LocalAssetBundle);

    private static Main BuildScene(LoadAssetMode loadMode)
    {
        new SceneObject("Logger").Add<Log>();
        var canvas = new SceneObject("Canvas");
        canvas.Add<HitTester>();
        var scaler = canvas.Add<CanvasScaler>();
        new SceneObject("UIRoot", canvas.Transform).Transform.Stretch();
        _ = new SceneObject(GlobalConstants.UICameraName);
        _ = RoutineUtil.Inst;
        return new SceneObject("Main").Add(new Main { loadMode = loadMode, canvasScalerTemp = scaler });
    }
}
