namespace Tessaroon.Client;

/// <summary>Where the root of a view waits for its parent: awake and as large as the screen, but neither drawn nor hit.</summary>
internal static class Backstage
{
    private static SceneObject? floor;

    public static Transform Floor
    {
        get
        {
            if (floor.IsAlive) return floor.Transform;
            floor = new(nameof(Backstage));
            floor.Add(new Canvas { Enabled = false });
            floor.Transform.Size = LayerManager.UIRootObject?.Transform.Size ?? Display.Size;
            return floor.Transform;
        }
    }

    public static bool Holds(SceneObject root) => root.Transform.Parent?.SceneObject == floor;
}
