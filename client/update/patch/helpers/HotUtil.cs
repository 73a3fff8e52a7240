namespace Tessaroon.Client;

/// <summary>Look-ups for the code of a patch.</summary>
public static class HotUtil
{
    /// <summary>The game has one camera.</summary>
    [Uncalled] public static SceneObject? mainCamera => EngineUtil.GetCamera(null, null);

    /// <summary>Among the game's classes first, then wherever the runtime finds the name.</summary>
    public static Type? GetType(string className) => typeof(HotUtil).Assembly.GetType(className) ?? Type.GetType(className);

    /// <summary>What a tap on that point of the screen would touch.</summary>
    [Uncalled]
    public static SceneObject? TouchChecker(Vector2 screenPosition) => Pointer.ObjectAt(screenPosition);
}
