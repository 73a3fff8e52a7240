using System.Reflection;

namespace Tessaroon.Client;

/// <summary>Loads the patch assembly, if the game has one that passes its check, fills the slots, and takes it all down again.</summary>
public static partial class hotMgr
{
    public const string EntryClass = "hot.hotApp";
    public const BindingFlags bindingFlags = SlotNames.AllMembers;

    private static object? refType;
    private static MemoryStream? DllStream;
    private static MethodInfo? msgParserMethod;

    public static string ResName => "heromaterial" + GlobalConstants.abSuffix;

    /// <summary>There from <see cref="Init"/> to <see cref="ReleaseAll"/>, also when no patch was loaded.</summary>
    public static PatchDomain? appdomain { get; private set; }

    /// <summary>The patch's classes that its entry names. Only these are bound.</summary>
    public static IReadOnlyList<Type> AllTypes { get; private set; } = [];

    /// <summary>The patch's static parser, which takes a message id and a stream. Asked for on the receiving threads.</summary>
    public static MethodInfo? MsgParserMethod => msgParserMethod ??= appdomain?.GetPatchType("HotMsg.MsgParser")?.GetMethods(bindingFlags)
        .FirstOrDefault(method => method is { Name: "Parse", IsStatic: true } && method.GetParameters().Length == 2);

    /// <param name="loader">Without one: the downloaded patch, and if that is refused the packaged one.</param>
    public static void Init(IResLoad? loader = null)
    {
        if (appdomain is not null)
        {
            Log.Info("[hotMgr] Init appdomain is not null");
            return;
        }

        Log.Info("[hotMgr] InitHotModule");
        appdomain = new();
        _ = Lifetime.Instance;
        WindowNavigator.FindHotClass = GetTypeByName;
        if (!(loader is null ? PlatformResLoad.Copies() : [loader]).Any(InitHotModule))
        {
            PlatformResLoad.FetchAgainIfDamaged(ResName);
            return;
        }

        InitByProperty(typeof(hpx.AutoInitAndRelease), "Init");
        PatchDomain.Invoke(refType?.GetType(), refType, "Init");
    }

    /// <summary>The patch's hooks run while its slots are still filled. Windows that live on keep their old code.</summary>
    public static void ReleaseAll()
    {
        if (appdomain is not { } domain) return;
        PatchDomain.Invoke(refType?.GetType(), refType, "ReleaseAll");
        InitByProperty(typeof(hpx.AutoInitAndRelease), "Release");
        if (domain.Assembly is { } patch) MessageManger.DropHandlersOf(patch);
        Unload();
        appdomain = null;
        if (domain.Assembly is not null) GC.Collect();
    }

    public static string GetCurrentPlatform() => CPathManager.Platform;

    /// <summary>Nothing runs before its bytes have passed the check, and no slot is filled unless all methods fit.</summary>
    private static bool InitHotModule(IResLoad loader)
    {
        try
        {
            DllStream = CopyStream(loader.GetStream(ResName));
            if (DllStream is null) return false;
            var manifest = PatchCheck.Pass(DllStream.GetBuffer(), loader.GetManifest(ResName));
            appdomain = new(DllStream);
            refType = Activator.CreateInstance(appdomain.GetPatchType(EntryClass) ?? throw new PatchException($"it has no {EntryClass}"));
            var names = PatchDomain.Invoke(refType!.GetType(), refType, "GetTypeNeedFixed") as IEnumerable<string> ?? [];
            AllTypes = [.. names.Select(appdomain.GetPatchType).OfType<Type>()];
            AutoReplace(AllTypes);
            PatchCheck.Remember(manifest);
            Log.Info($"[hotMgr] patch {manifest.Number} fills {Fields.Count} slots");
            return true;
        }
        catch (Exception exception)
        {
            EngineLog.Error($"The patch is refused: {exception.GetBaseException().Message}");
            Unload();
            return false;
        }
    }

    private static MemoryStream? CopyStream(Stream? input)
    {
        if (input is null) return null;
        using (input)
        {
            var bytes = new byte[input.Length - input.Position];
            input.ReadExactly(bytes);
            return new(bytes, 0, bytes.Length, writable: false, publiclyVisible: true);
        }
    }

    private static void InitByProperty(Type attribute, string method)
    {
        foreach (var type in AllTypes.Where(type => Marks(type, attribute).Any())) PatchDomain.Invoke(type, null, method);
    }

    /// <summary>Leaves an empty domain.</summary>
    private static void Unload()
    {
        foreach (var slot in Fields) slot.SetValue(null, null);
        Fields.Clear();
        AllTypes = [];
        refType = null;
        msgParserMethod = null;
        DllStream = null;
        appdomain?.Unload();
        appdomain = new();
    }

    /// <summary>Slots belong to the process, so the patch has to end with the game that loaded it. Its hooks would find no game.</summary>
    private sealed class Lifetime : Singleton<Lifetime>, IDisposable
    {
        public void Dispose()
        {
            Unload();
            appdomain = null;
        }
    }
}
