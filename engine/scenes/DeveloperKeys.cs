namespace Tessaroon.Engine;

/// <summary>F1 names the element under the pointer, F2 shows frame times, Ctrl+R asks for a reload.</summary>
public sealed class DeveloperKeys : Component
{
    public static readonly Colour Backdrop = Colour.Parse("#15102AE6");

    private readonly Dictionary<Key, Func<Component>> tools =
        new() { [Key.F1] = () => new ElementNamer(), [Key.F2] = () => new FrameTimes() };
    private readonly Dictionary<Key, SceneObject> shown = [];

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

    /// <summary>Lets another key show and hide a tool, which gets the whole screen.</summary>
    public void Offer<T>(Key key) where T : Component, new() => tools[key] = () => new T();

    protected override void OnFrame()
    {
        foreach (var key in tools.Keys)
            if (Input.WasPressed(key)) Switch(key);
        if (Input.WasPressed(Key.R, KeyModifiers.Control)) ReloadAsked.Raise();
    }

    private void Switch(Key key)
    {
        if (shown.Remove(key, out var old) && old.IsAlive)
        {
            old.DestroyNow();
            return;
        }

        var tool = tools[key]();
        var place = shown[key] = new(tool.GetType().Name, Transform);
        place.Transform.Stretch();
        place.Add(tool);
    }
}
