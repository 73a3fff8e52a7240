namespace Tessaroon.Client.Tests;

/// <summary>A player with 100 gems and 50 zest, and what tests of windows and tips share.</summary>
public abstract class PopUpTest : ShellTest
{
    protected PopUpTest() => new MadeUpPlayer { Gems = 100 }.LogIn(human => human.serum = 50);

    protected static TipManager Tips => TipManager.Instance;
    protected static Transform Screen => LayerManager.GetLayerContainer(LayerType.TipLayer);

    protected static string Words(SceneObject? view) => string.Join('|', view?.GetAllBelow<Text>().Select(text => text.Value) ?? []);

    protected static bool IsOnScreen(Transform part) => Screen.Rect.Union(part.BoundsIn(Screen)) == Screen.Rect;

    protected static GameButton ButtonAt(Vector2 place)
    {
        var button = new SceneObject("Button", LayerManager.GetLayerContainer(LayerType.FaceLayer));
        button.Transform.Place(new(0.5f), new(0.5f), new(0.5f), place, new(140));
        button.Add<Image>();
        return button.Add<GameButton>();
    }
}
