namespace Tessaroon.Engine;

/// <summary>F1 names the element under the pointer, F2 shows frame times, Ctrl+R asks for a reload.</summary>
public sealed class DeveloperKeys : Component
{
    private SceneObject? namer, frameTimes;

    /// <summary>Whoever has loaded templates, pictures or tables reads them anew and shows them again.</summary>
    public event Action? ReloadAsked;

    /// <summary>The one of this host, on a canvas above everything that takes no pointer.</summary>
    public static DeveloperKeys Install()
    {
        foreach (var root in Stage.Roots)
            if (root.SceneObject.Get<DeveloperKeys>() is { } keys) return keys;
        var top = new SceneObject(nameof(DeveloperKeys));
        top.Add(new Canvas { Order = short.MaxValue });
        return top.Add<DeveloperKeys>();
    }

    protected override void OnFrame()
    {
        if (Input.WasPressed(Key.F1)) Switch<ElementNamer>(ref namer);
        if (Input.WasPressed(Key.F2)) Switch<FrameTimes>(ref frameTimes);
        if (Input.WasPressed(Key.R, KeyModifiers.Control)) ReloadAsked.Raise();
    }

    private void Switch<T>(ref SceneObject? tool) where T : Component, new()
    {
        if (tool.IsAlive)
        {
            tool.DestroyNow();
            return;
        }

        tool = new(typeof(T).Name, Transform);
        tool.Transform.Stretch();
        tool.Add<T>();
    }
}
