using System.Runtime.CompilerServices;

namespace Tessaroon.Client.Tests;

/// <summary>The same windows through both loaders.</summary>
public abstract class ViewLifeTests(LoadAssetMode mode) : WindowTest(mode)
{
    [Fact]
    public void Two_windows_on_one_template_load_side_by_side_and_their_buttons_work()
    {
        WindowManager.ShowWindow(Low);
        WindowManager.ShowWindow(Middle);
        WaitForLoads();
        Assert.Equal([Low, Middle], Navigator.ActiveWindows.Where(Navigator.IsOpen));
        Assert.Equal(Display.Size, Window(Middle).ViewRoot!.Transform.Size);

        Hand.Tap(Window(Middle).FindChild("Close")!);
        Assert.Equal([Low], Navigator.ActiveWindows);
    }

    [Fact]
    public void A_view_disposed_while_it_loads_gets_no_root_and_one_asked_twice_answers_once()
    {
        var gone = new UIView();
        var twice = new UIView();
        var answers = new List<IView>();
        gone.Load(PlainWindow.Template, answers.Add, isAsync: true);
        gone.Dispose();
        twice.Load(PlainWindow.Template, answers.Add, isAsync: true);
        twice.Load(PlainWindow.Template, answers.Add, isAsync: true);
        Open(Low);

        Assert.Equal([twice], answers);
        Assert.False(gone.IsLoaded);
    }

    [Fact]
    public void What_a_window_owns_ends_with_its_closing_or_its_disposal()
    {
        Open(Low);
        var window = Window(Low);
        var calls = new List<string>();
        NotificationManager.Instance.Add("news", () => calls.Add("opening"), window.Opening);
        NotificationManager.Instance.Add("news", () => calls.Add("window"), window);
        window.SetTimeout(() => calls.Add("timeout"), 0.1f);

        WindowManager.HideWindow(Low);
        Open(Low);
        Host.StepSeconds(0.2f);
        NotificationManager.Instance.NotifyImmediate("news");
        Navigator.DisposeWindow(Low);
        Open(Low);
        NotificationManager.Instance.NotifyImmediate("news");

        Assert.Equal(["window"], calls);
    }

    [Fact]
    public void A_thousand_openings_leave_nothing_behind()
    {
        Open(Low);
        var objects = Stage.ObjectCount;
        var roots = Enumerable.Range(0, 1000).Select(_ => OpenAnew()).ToList();
        Host.Settle();
        GC.Collect();

        Assert.Equal(objects, Stage.ObjectCount);
        Assert.Single(roots, root => root.IsAlive);
    }

    [Fact]
    public void Ctrl_R_makes_the_open_windows_anew_with_their_data()
    {
        DebugTools.Install();
        Open(Low, OtherMiddle);
        WindowManager.ShowWindow(Middle, "kept");
        WaitForLoads();
        var old = Window(Middle).ViewRoot;

        Hand.Strike(Key.R, KeyModifiers.Control);

        Assert.False(old.IsAlive);
        Assert.Equal([Low, Middle], Navigator.ActiveWindows.Where(Navigator.IsOpen));
        Assert.Equal("kept", Window(Middle).Data);
        Assert.All(Stage.FindAll<Image>(), image => Assert.False(image.Sprite is { IsDisposed: true }));
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    private WeakReference OpenAnew()
    {
        WindowManager.HideWindow(Low, dispose: true);
        WindowManager.ShowWindow(Low);
        while (!WindowManager.IsOpen(Low)) Host.Step();
        return new(Window(Low).ViewRoot);
    }

    public class Packed() : ViewLifeTests(LoadAssetMode.LocalAssetBundle);

    public class Unpacked() : ViewLifeTests(LoadAssetMode.Editor);
}
