namespace Tessaroon.Client;

/// <summary>The views that lie over the city and the maps, by <see cref="UIFaceType"/>. They are shown and hidden together.</summary>
public static class UIFaceManager
{
    /// <summary>A patch that has a class of this name replaces the main interface.</summary>
    private const string MainInterface = "Hot_Project.Windows_MainUIScript";

    /// <summary>For patches, like <see cref="m_chatAvailable"/>: the game itself does not ask whether there is a chat.</summary>
    [Uncalled] public static bool chatOpening { get => State.IsChatOpening; set => State.IsChatOpening = value; }

    [Uncalled]
    public static bool m_chatAvailable { get => State.IsChatAvailable; set => State.IsChatAvailable = value; }

    private static Face State => Singleton<Face>.Instance;

    [Uncalled]
    public static bool IsOpen() => State.IsOpen;

    public static UIView? GetUIElement(int ID) => State.Elements.GetValueOrDefault(ID)?.content;

    /// <summary>An id that is taken keeps its view. Views place themselves, so offset and alignment are not used.</summary>
    public static void addUIElement(
        int ID, UIView element, Vector2 offset = default, AlignType align = default, bool separateElement = false)
    {
        if (State.Elements.TryAdd(ID, new(element, separateElement))) element.Show(LayerManager.GetLayerContainer(LayerType.FaceLayer));
    }

    public static void Show()
    {
        State.IsOpen = true;
        foreach (var view in State.Together) view.Show(view.Parent ?? LayerManager.GetLayerContainer(LayerType.FaceLayer));
        initUIFace();
    }

    public static void Hide()
    {
        State.IsOpen = false;
        foreach (var view in State.Together) view.Hide(dispose: false);
    }

    /// <summary>Makes the main interface when it is first needed.</summary>
    public static void initUIFace()
    {
        if (GetUIElement(UIFaceType.MAINMENU) is not null) return;
        var type = hotMgr.appdomain?.GetPatchType(MainInterface) ?? typeof(Windows_MainUIScript);
        addUIElement(UIFaceType.MAINMENU, (UIView)Activator.CreateInstance(type)!);
    }

    private sealed class Face
    {
        public Dictionary<int, ElementData> Elements { get; } = [];
        public bool IsOpen { get; set; }
        public bool IsChatOpening { get; set; } = true;
        public bool IsChatAvailable { get; set; }
        public UIView[] Together => [.. Elements.Values.Where(each => !each.separate).Select(each => each.content)];
    }
}
