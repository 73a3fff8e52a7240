namespace Tessaroon.Client;

/// <summary>
/// A loaded icon set, and the cache of them. A set holds its bundle until the windows that asked for it have closed.
/// Even then the bundle stays open for as long as one of its pictures is shown.
/// </summary>
public sealed class ObjectDictionary(string name, PictureSet set)
{
    public static Dictionary<string, ObjectDictionary> IconCache => Shared.Cache;

    /// <summary>The last one is on top.</summary>
    public static List<int> CurrentWindow { get => Shared.Windows; set => Shared.Windows = value; }

    public string m_name => name;
    public PictureSet AssetObj => set;
    public List<int> WindowRef { get; } = [];

    /// <summary>A detained set outlasts the closing of its windows.</summary>
    public bool IsDetained { get; set; }

    private static State Shared => Singleton<State>.Instance;
    private static bool Counts => ResourcesManager.instance.m_mode != LoadAssetMode.Editor;

    /// <summary>In any letter case.</summary>
    public Sprite? this[string? spriteName] => spriteName is null ? null : set.Find(spriteName);

    public static void PushWindow(int id)
    {
        if (id == 0 || !Counts) return;
        CurrentWindow.Remove(id);
        CurrentWindow.Add(id);
    }

    public static int PopWindow(int id)
    {
        if (CurrentWindow.Count == 0) return -1;
        CurrentWindow.Remove(id);
        return id;
    }

    /// <summary>Runs a hook of a window, whose icons are then its own. Those asked for at other times go to the top window.</summary>
    internal static void RunFor(int windowId, Action hook)
    {
        var outer = Shared.Asking;
        Shared.Asking = windowId;
        hook.Raise();
        Shared.Asking = outer;
    }

    public static void AddToIconCache(string icontype, ObjectDictionary icons)
    {
        makeRef(icons);
        if (IconCache.TryAdd(icontype, icons)) doRef(isAdd: true, icons.AssetObj);
    }

    public static Sprite? GetFromCache(string icontype, string? spriteName)
    {
        var icons = IconCache.GetValueOrDefault(icontype);
        makeRef(icons);
        return icons?[spriteName];
    }

    public static void makeRef(ObjectDictionary? icons)
    {
        var window = Shared.Asking != 0 ? Shared.Asking : CurrentWindow.LastOrDefault();
        if (icons is not null && window != 0 && !icons.WindowRef.Contains(window)) icons.WindowRef.Add(window);
    }

    public static void doRef(bool isAdd, object asset)
    {
        if (ResourcesManager.instance.Bundles?.AssetToInfo.GetValueOrDefault(asset) is not { } bundle) return;
        if (isAdd) bundle.RefCount++;
        else ResourcesManager.instance.UnLoadResource(asset);
    }

    public static void DetainIcon(string icontype) => IconCache.GetValueOrDefault(icontype)?.IsDetained = true;

    public static void DetainIcon(IconType icontype) => DetainIcon(NameOf(icontype));

    [Uncalled]
    public static void ReleaseDetainIcon(string icontype) => IconCache.GetValueOrDefault(icontype)?.IsDetained = false;

    [Uncalled]
    public static void ReleaseDetainIcon(IconType icontype) => ReleaseDetainIcon(NameOf(icontype));

    public static void DestroyWindowIcons(int id)
    {
        if (!Counts) return;
        PopWindow(id);
        foreach (var icons in IconCache.Values)
        {
            if (!icons.IsDetained) icons.WindowRef.Remove(id);
            if (icons.WindowRef.Count == 0) icons.Destroy();
        }
    }

    public void Destroy()
    {
        WindowRef.Clear();
        if (IconCache.GetValueOrDefault(name) == this && IconCache.Remove(name)) doRef(isAdd: false, set);
    }

    /// <summary>The players' head pictures are the heroes' icons.</summary>
    internal static string NameOf(IconType icontype) => icontype == IconType.HeroPhoto
        ? NameOf(IconType.HeroIcon)
        : State.Names.ElementAtOrDefault((int)icontype) ?? $"{icontype}";

    /// <summary>The cached set of that name, made from the asset if need be. Null when the asset is no icon set.</summary>
    internal static ObjectDictionary? Enter(string icontype, object? asset)
    {
        if (asset is not PictureSet loaded) return null;
        var icons = IconCache.GetValueOrDefault(icontype) ?? new(icontype.ToLowerInvariant(), loaded);
        AddToIconCache(icons.m_name, icons);
        return icons;
    }

    private sealed class State
    {
        public static readonly string[] Names = Array.ConvertAll(Enum.GetNames<IconType>(), each => each.ToLowerInvariant());

        public Dictionary<string, ObjectDictionary> Cache { get; } = new(StringComparer.OrdinalIgnoreCase);
        public List<int> Windows { get; set; } = [];
        public int Asking { get; set; }
    }
}
