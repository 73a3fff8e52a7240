namespace Tessaroon.Client;

/// <summary>Everything under a point of the screen, front to back.</summary>
internal static class PointerHits
{
    public static List<SceneObject> At(Vector2 screenPoint, bool untouchableToo = false)
    {
        var hits = new List<SceneObject>();
        HitTest.All(screenPoint, hits, untouchableToo);
        return hits;
    }
}
