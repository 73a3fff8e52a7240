using Tessaroon.Client;
using Tessaroon.Engine;

namespace Tessaroon.Benchmarks;

/// <summary>Events with a value, raised under a hundred keys and delivered by one pump.</summary>
public sealed class EventBusBenchmark : IBenchmark
{
    private const int Events = 100_000;

    public string Name => "events";

    public IEnumerable<Figure> Run()
    {
        using var host = new Host();
        var bus = NotificationManager.Instance;
        string[] keys = [.. Enumerable.Range(0, 100).Select(number => ApplicationCMD.BASE + number)];
        var heard = 0;
        foreach (var key in keys) bus.Add(key, _ => heard++);

        var time = Timing.Median(() =>
        {
            heard = 0;
            for (var i = 0; i < Events; i++) bus.Notify(keys[i % keys.Length], i);
            bus.Update();
            if (heard != Events) throw new InvalidOperationException($"Only {heard} events arrived");
        });
        yield return Figure.AsQuick("100,000 events raised and delivered", time, 4.4);
    }
}
