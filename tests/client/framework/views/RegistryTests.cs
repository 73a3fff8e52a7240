using System.Reflection;

namespace Tessaroon.Client.Tests;

public class RegistryTests : WindowTest
{
    private static readonly Type[] Classes = typeof(UIView).Assembly.GetTypes();

    [Fact]
    public void Every_view_class_finds_its_children_in_its_template()
    {
        using var assets = new PackedAssets(ContentFolders.Data);
        var windows = WindowRegistry.All.Select(each => (each.Class, each.Mark.Template));
        var views = Classes.SelectMany(type => type.GetCustomAttributes<ViewAttribute>().Select(view => (Class: type, view.Template)));

        var problems = windows.Concat(views).SelectMany(each => assets.Load<SceneObject>(AssetNames.Views + each.Template) is { } template
            ? ChildBinding.Problems(each.Class, template)
            : [$"{each.Class.Name} has no template {each.Template}"]);

        Assert.Equal("", string.Join('\n', problems));
    }

    [Fact]
    public void No_id_is_taken_twice() => Assert.Distinct(WindowRegistry.All.Select(each => each.Mark.Id));

    [Theory]
    [InlineData(1114, "Window_TwiceNotarize/Window_TwiceNotarize", 3, false, false, false)]
    [InlineData(1210, "Window_TwiceNotarize/Window_TwiceNotarize", 2, true, false, false)]
    [InlineData(1301, "WorldMap/Window_ChapterInfo", 0, true, false, false)]
    [InlineData(3109, "Window_AddVit/Window_AddItem", 2, true, true, false)]
    [InlineData(5010, "Window_ChapterMission/Window_ChapterMission", 2, false, false, true)]
    public void Start_up_registers_what_the_classes_say(int id, string template, int level, bool modal, bool tapCloses, bool manual)
    {
        var record = WindowManager.GetWindowData(id)!;

        Assert.Equal((template, level, modal), (record.ResourceId, record.Level, record.HasModal));
        Assert.Equal((tapCloses, manual), (record.ModalAutoHide, record.ManualCloseOnly));
    }

    [Fact]
    public void The_debug_panel_finds_and_runs_an_entry_and_keeps_escape_from_the_windows()
    {
        var panel = DebugTools.Install().Panel;
        Open(Low);
        Hand.Strike(Key.F4);
        Hand.Strike(Key.Escape);
        Assert.Equal((false, true), (panel.IsShown, WindowManager.IsOpen(Low)));

        Hand.Strike(Key.F4);
        Hand.Type("all close");
        Hand.Strike(Key.Enter);
        Assert.Equal((false, false), (panel.IsShown, WindowManager.IsOpen(Low)));

        WindowManager.RegistWindow<Spy>(WindowType.Window_Chat, "", PlainWindow.Template, isHot: true);
        Hand.Strike(Key.F4);
        Hand.Type("2001");
        Hand.Tap(panel.FindChild("2001")!);
        Assert.Equal(WindowType.Window_Chat, WindowManager.CurrentWindow);
    }

    [Theory]
    [InlineData(1080, 1920, 1080, 1920, 1)]
    [InlineData(1080, 2160, 1080, 2160, 1.125f)]
    [InlineData(1080, 2400, 1080, 2376, 1.2375f)]
    [InlineData(2048, 1536, 1440, 1920, 1.3333f)]
    public void The_canvas_follows_the_shape_of_the_device_within_limits(int width, int height, int across, int up, float larger)
    {
        var shape = LayerManager.Instance.UIAspectRatioInfo;

        shape.CalculationNowResolution(width, height);

        Assert.Equal(new Vector2(across, up), Vector2.Round(shape.NowResolution));
        Assert.Equal(larger, shape.EnlargeMultiple, 0.001f);
    }
}
