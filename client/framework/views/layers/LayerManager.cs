namespace Tessaroon.Client;

/// <summary>Cuts the root of the interface into its nine layers and chooses the size of the canvas.</summary>
public sealed class LayerManager : Singleton<LayerManager>
{
    private const string RootName = "UIRoot";

    private static readonly LayerType[] Layers = Enum.GetValues<LayerType>();

    public static SceneObject? UIRootObject { get => field.IsAlive ? field : null; private set; }
    public static Vector2 UIRootScale { get; private set; } = Vector2.One;

    /// <summary>Between 1:2.2 and 3:4, the limits of the phones that the game acts as.</summary>
    public AspectRatioInfo UIAspectRatioInfo { get; } = new(new(1, 2.2f), new(3, 4), new(Units.DesignWidth, Units.DesignHeight));

    /// <exception cref="InvalidOperationException">The stage has no "UIRoot".</exception>
    public static void Initialize()
    {
        if (UIRootObject is not null) return;
        var root = UIRootObject = Stage.Find(RootName) ?? throw new InvalidOperationException($"The stage has no {RootName}");
        UIRootScale = root.Transform.Scale;
        Stage.Find("UIEdit")?.DestroyNow();
        var insets = SafeArea.Insets;
        foreach (var layer in Layers)
        {
            var container = new SceneObject(layer.ToString(), root.Transform);
            container.Transform.Stretch(layer switch
            {
                LayerType.WindowLayer => insets with { Bottom = 0 },
                LayerType.FaceLayer or LayerType.GuideLayer => insets,
                _ => default,
            });

            var order = 10 * (int)layer - 20;
            if (order < 1) continue;
            container.Add(new Canvas { OverrideOrder = true, Order = order });
            container.Add<HitTester>();
        }
    }

    /// <exception cref="InvalidOperationException">Before <see cref="Initialize"/>.</exception>
    public static Transform GetLayerContainer(LayerType layer) =>
        UIRootObject?.Find(layer.ToString())?.Transform ?? throw new InvalidOperationException($"The {layer} has not been built");

    public static void AddToLayer(LayerType layer, SceneObject target, bool keepWorld = false) =>
        target.Transform.SetParent(GetLayerContainer(layer), keepWorld);

    [Uncalled]
    public static void HideLayer(LayerType layer) => GetLayerContainer(layer).SceneObject.Active = false;

    [Uncalled]
    public static void ShowLayer(LayerType layer) => GetLayerContainer(layer).SceneObject.Active = true;

    /// <summary>Disposes all windows and screens and empties the layers.</summary>
    /// <param name="exclude">Names of objects that stay. With it the tip layer and the top layer stay as well.</param>
    [Uncalled]
    public static void Clean(ICollection<string>? exclude = null)
    {
        WindowManager.HideAllWindow(true, true);
        ScreenManager.HideAllScreen(true, true);
        foreach (var layer in Layers)
        {
            if (exclude is not null && layer is LayerType.TipLayer or LayerType.TopLayer) continue;
            foreach (var child in GetLayerContainer(layer).Children)
                if (exclude?.Contains(child.SceneObject.Name.Replace(SceneObject.CopySuffix, "")) != true) child.SceneObject.Destroy();
        }
    }

    public void InitCanvasScale(CanvasScaler canvasScaler)
    {
        UIAspectRatioInfo.CalculationNowResolution(Display.Width, Display.Height);
        canvasScaler.Match = UIAspectRatioInfo.IsEnlargeWidth ? 1 : 0;
        canvasScaler.ReferenceSize = UIAspectRatioInfo.NowResolution;
    }
}
