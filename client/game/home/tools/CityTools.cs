namespace Tessaroon.Client;

/// <summary>Opens the city's tools from the debug panel. A second call closes a tool again.</summary>
public static class CityTools
{
    private const string CameraPanel = "TestUIGroup", Buttons = "PointExport", Markers = "ExportMarkers";

    private static ScreenHome? City =>
        ScreenManager.IsOpen(ScreenType.HOME_SCREEN) ? ScreenManager.Navigator.GetWindow(ScreenType.HOME_SCREEN) as ScreenHome : null;

    private static Transform Map => GlobalConstants.ScreenMoveCtl!.TargetTf;

    [DebugAction("City: tune the camera")]
    public static void TuneCamera()
    {
        if (FindCity() is not { } root || Remove(root, CameraPanel)) return;
        Create(CameraPanel, Map);
        _ = new SetScreenMoveParam(root, GlobalConstants.ScreenMoveCtl!.moveParam);
    }

    /// <summary>Lays out the paths of the table, with points that can be dragged.</summary>
    [DebugAction("City: export the citizens' paths")]
    public static void ExportPaths() => OpenExport<PersonPathExport>(markers =>
    {
        foreach (var row in ConfPersonPath.array)
        {
            var path = new SceneObject($"Path_{row.sn}", markers).Transform;
            foreach (var (index, point) in row.pointList.Select(sn => ConfPathPoint.Get(sn)!).Index())
            {
                AddMarker(path, index == row.playstartIndex ? "Playstart" : "Point", new(point.posX, point.posY));
            }
        }
    });

    /// <summary>Starts with one marker on each plot.</summary>
    [DebugAction("City: export marker points")]
    public static void ExportPoints()
    {
        var export = OpenExport<SoundLandExport>(markers =>
        {
            foreach (var plot in Map.SceneObject.GetAllBelow<HomeGrid>()) AddMarker(markers, "Point", plot.Transform.LocalPosition);
        });
        export?.pathPointDict.Add(1, [.. export.Transform.Children]);
    }

    [DebugAction("City: send birds and dragon")]
    public static void FillTheSky()
    {
        City?.Birds.CreateBirdFlock();
        City?.Dragon.CreateDragon();
    }

    private static SceneObject? FindCity()
    {
        if (City is null) Log.Warn("This tool needs the open city");
        return City?.ViewRoot;
    }

    private static T? OpenExport<T>(Action<Transform> layOut) where T : PointExport, new()
    {
        if (FindCity() is not { } root) return null;
        Remove(Map.SceneObject, Markers);
        if (Remove(root, Buttons)) return null;

        var markers = new SceneObject(Markers, Map);
        markers.Add(new Canvas { OverrideOrder = true, Order = 8 });
        markers.Add<HitTester>();
        layOut(markers.Transform);
        var export = markers.Add(new T { Touchable = false });
        var buttons = Create(Buttons, root.Transform);
        buttons.Find<GameButton>("Points")!.Clicked += export.GeneratePoint;
        buttons.Find<GameButton>("Paths")!.Clicked += export.GeneratePath;
        return export;
    }

    private static void AddMarker(Transform parent, string name, Vector2 place)
    {
        var marker = Create("PointMarker", parent);
        marker.Name = name;
        marker.Transform.LocalPosition = place;
        UIEventListener.Get(marker).onDrag =
            (_, pointer) => marker.Transform.LocalPosition = Vector2.Round(parent.ScreenToLocal(pointer.Position));
    }

    private static SceneObject Create(string template, Transform parent)
    {
        var made = CellTemplates.Load($"Developer/{template}")!.Copy(parent);
        made.Name = template;
        return made;
    }

    private static bool Remove(SceneObject parent, string name)
    {
        if (parent.Find(name) is not { } shown) return false;
        shown.DestroyNow();
        return true;
    }
}
