using Tessaroon.Client;
using Tessaroon.Config;
using Tessaroon.Engine;

namespace Tessaroon.Benchmarks;

/// <summary>The lists of troops and of artifacts, opened with more than 500 of each.</summary>
public sealed class ArmyListBenchmark : IBenchmark
{
    public string Name => "army";

    public IEnumerable<Figure> Run()
    {
        using var host = new Host();
        Shell.Boot();
        new MadeUpPlayer().LogIn();
        MadeUpCity.Grown();
        MadeUpArmy.Load(times: 23);
        yield return Reopening(host, WindowType.Window_TroopList, $"{TroopModel.Instance.Length} troops");
        yield return Reopening(host, WindowType.Window_ArtifactInventory, $"{ArtifactModel.Instance.GetArtifactDatas().Count} artifacts");
    }

    private static Figure Reopening(Host host, int window, string what)
    {
        Openings.LongestFrame(host, window);
        return Figure.Within($"the longest frame when the list of {what} opens again", Openings.Later(host, window), Felt.Frame);
    }
}
