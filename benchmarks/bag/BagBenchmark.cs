using Tessaroon.Client;
using Tessaroon.Config;
using Tessaroon.Engine;

namespace Tessaroon.Benchmarks;

/// <summary>The main interface at rest, and the bag opened from it with 500 items.</summary>
public sealed class BagBenchmark : IBenchmark
{
    private const int Items = 500, Bag = WindowType.WINDOW_BAG;

    public string Name => "bag";

    public IEnumerable<Figure> Run()
    {
        using var host = new Host();
        Shell.Boot();
        LogIn();

        // In the game the login window has been there before, and has paid for the code that all windows share.
        WindowManager.Navigator.ShowWindowNow(WindowType.Window_AddItem, null);
        host.Settle();
        WindowManager.HideAllWindow();
        UIFaceManager.Show();
        host.Settle();
        var making = Openings.LongestFrame(host, () => { }, until: () => WindowManager.GetWindow(Bag) is UIWindow { IsLoaded: true });
        yield return Figure.Within("the longest frame while the bag is made ahead, compiling included", making, Felt.Standstill);

        host.Settle();
        var still = Timing.Median(() => host.Step(), rounds: 601);
        yield return Figure.AsQuick("a still frame of the main interface", still, 0.009);

        yield return Figure.Within($"the longest frame of the first opening with {Items} items", Openings.LongestFrame(host, Bag), Felt.Standstill);
        yield return Figure.Within("  of a later one", Openings.Later(host, Bag), Felt.Frame);
    }

    /// <summary>The game has fewer kinds of items than that, so their rows are used several times.</summary>
    private static void LogIn()
    {
        new MadeUpPlayer().LogIn();
        MadeUpCity.Grown();
        for (var id = 1; id <= Items; id++)
        {
            var row = ConfItem.array[id * 7 % ConfItem.array.Count];
            ItemModel.Instance.Add(id, new() { ID = id, ConfItem = row, Num = id * 13, IsNew = id % 9 == 0 });
        }
    }
}
