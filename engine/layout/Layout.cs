namespace Tessaroon.Engine;

/// <summary>Settles the sizes and places that layouts decide.</summary>
public static class Layout
{
    /// <summary>What this object would like to measure has changed.</summary>
    public static void MarkDirty(Transform transform) { }

    public static void RebuildAllNow() { }

    public static void RebuildNow(Transform transform) { }

    internal static void Update() { }
}
