/*
 * Boots the client with a made-up player, city and shop, then takes three pages in turn: it opens
 * the window, scrolls its list, hides it and times later openings. Run is an iterator, so the work
 * for a figure happens when the caller asks for it, and the host lives until the enumeration ends.
 */
using Tessaroon.Client;
using Tessaroon.Engine;
using static Tessaroon.Client.Window_BattlePassScript;

namespace Tessaroon.Benchmarks;

/// <summary>The shop and the season pass: opening them again, and scrolling through them.</summary>
public sealed class ShopBenchmark : IBenchmark
{
    private const int Frames = 240, Pass = WindowType.Window_BattlePass;

    public string Name => "shop";

    public IEnumerable<Figure> Run()
    {
        using var host = new Host();
        Shell.Boot();
        new MadeUpPlayer().LogIn();
        MadeUpCity.Grown();
        MadeUpShop.Stock();
        MadeUpShop.Season(2);

        (string Name, int Window, object Data, string List)[] pages =
        [
            ("the shop", WindowType.Window_Shop, new Window_ShopScript.Param(OpenShopType.Gems), "scrollViewLoop_GemList"),
            ("the quests", Pass, PassAt(MenuType.MT_Challengs), "Rect_ListView/Rect_Challengs/List"),
            ("the rewards", Pass, PassAt(MenuType.MT_Rewards), "Rect_ListView/Rect_Rewards/List"),
        ];
        // Quests and rewards are the same window; the data passed in chooses the page, and the
        // path finds its list.
        foreach (var (name, window, data, list) in pages)
        {
            var view = ((UIWindow)WindowManager.Navigator.ShowWindowNow(window, data)!).ViewRoot!;
            host.Settle();
            yield return Scroll(name, host, view.Find<RecyclingList>(list)!);
            // Hidden, with a frame to take effect, so that the later openings do not start from an
            // open window.
            WindowManager.HideWindow(window);
            host.Step();
            yield return Figure.Within($"the longest frame of a later opening of {name}", Openings.Later(host, window, data), Felt.Frame);
        }
    }

    private static Param PassAt(MenuType menu) => new(menu, IsMovePanel: true);

    /// <summary>Down and up again. Not one frame may allocate.</summary>
    private static Figure Scroll(string name, Host host, RecyclingList list)
    {
        // Frames without a pause would outrun the pictures, which then come when it counts.
        Move(host.Settle);
        var frames = Move(() => host.Step());
        // One allocating frame is enough to miss the target; the median time is shown but not
        // judged.
        var allocating = frames.Count(frame => frame.AllocatedBytes > 0);
        var median = Timing.MedianOf(frames);
        return new($"scrolling {name}", $"{median}; {allocating} of {Frames} frames allocate", "no allocation", allocating == 0);

        Timing[] Move(Action step) =>
        [
            .. Enumerable.Range(0, Frames).Select(frame => Timing.Once(() =>
            {
                // Frames 0 to 119 shift by 40 and frames 120 to 239 by -40. That is 4,800 each
                // way, so the shifts of a pass cancel out and the counted pass can repeat the way
                // of the first one.
                list.Shift(new(0, frame < Frames / 2 ? 40 : -40));
                step();
            })),
        ];
    }
}
