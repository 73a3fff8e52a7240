namespace Tessaroon.Engine.Tests;

/// <summary>A test with a canvas to build on and a finger. Boxes are placed from the middle of their parent.</summary>
public abstract class ScreenTest : EngineTest
{
    protected ScreenTest()
    {
        Root = new SceneObject("Root");
        Root.Add<HitTester>();
        Finger = new Hand(Host);
    }

    protected SceneObject Root { get; }
    protected Hand Finger { get; }

    protected SceneObject Box(string name, float width = 200, float height = 200, SceneObject? parent = null, Vector2 at = default)
    {
        var box = new SceneObject(name, (parent ?? Root).Transform);
        box.Transform.Size = new(width, height);
        box.Transform.AnchoredPosition = at;
        box.Add<Image>();
        return box;
    }

    /// <summary>A view of 400 by 400 at the upper left end of its content.</summary>
    protected T List<T>(float width, float height, SceneObject? parent = null) where T : ScrollView, new()
    {
        var view = Box("View", 400, 400, parent);
        view.Add<RectMask>();
        var content = new SceneObject("Content", view.Transform).Transform;
        content.Place(new(0, 1), new(0, 1), new(0, 1), default, new(width, height));
        return view.Add(new T { Content = content, Horizontal = width > 400, Vertical = width <= 400 });
    }
}
