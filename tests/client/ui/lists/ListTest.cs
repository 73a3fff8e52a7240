namespace Tessaroon.Client.Tests;

/// <summary>Builds scroll views of 1,000 by 500 in the middle of the screen.</summary>
public abstract class ListTest : ClientTest
{
    private readonly SceneObject canvas = new("Canvas");

    protected ListTest() => canvas.Add<HitTester>();

    protected static SceneObject AddBox(string name, Transform parent, float width, float height)
    {
        var box = new SceneObject(name, parent);
        box.Transform.Size = new(width, height);
        box.Add<Image>();
        return box;
    }

    /// <summary>How far the upper edge of a row lies below that of the view.</summary>
    protected static float TopOf(Transform row, ScrollView list) => list.Viewport.Rect.Max.Y - row.BoundsIn(list.Viewport).Max.Y;

    protected static void KeepGliding(ScrollView list) => list.CallLater(0, () => list.Velocity = new(0, 6000), repeatEvery: 0.1f);

    protected T AddView<T>(T view, Transform? parent = null) where T : ScrollView
    {
        var box = AddBox("List", parent ?? canvas.Transform, 1000, 500);
        view.Content = new SceneObject("Content", box.Transform).Transform;
        view.Content.Place(new(0, 1), new(0, 1), new(0, 1), default, new(1000, 500));
        return box.Add(view);
    }
}
