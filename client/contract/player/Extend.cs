namespace Tessaroon.Client;

/// <summary>Shows and hides an object by its own flag.</summary>
public static class Extend
{
    public static void SetActiveIfNeed(this SceneObject go, bool value)
    {
        if (go.Active != value) go.Active = value;
    }
}
