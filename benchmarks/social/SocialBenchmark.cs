/*
 * Takes the chat and then the mailbox through one client host, and the order of the phases
 * matters. The chat is filled and opened, bursts of lines are timed, and then a steady talk shows
 * how much the heap grows. The windows are hidden before the mail is loaded and opened. As Run is
 * an iterator, each phase runs when the caller asks for its figure.
 */
using msg;
using Tessaroon.Client;
using Tessaroon.Engine;

namespace Tessaroon.Benchmarks;

/// <summary>The chat under a burst of lines and after an hour of talk, and a full mailbox.</summary>
public sealed class SocialBenchmark : IBenchmark
{
    private const int Burst = 200, Letters = 200, Hour = 3600, Mail = WindowType.Window_Email;

    /// <summary>
    /// Number of the last line made. It carries on through all phases, so no two lines of a run
    /// have the same number.
    /// </summary>
    private int said;

    public string Name => "social";

    public IEnumerable<Figure> Run()
    {
        using var host = new Host();
        Shell.Boot();
        new MadeUpPlayer().LogIn();
        MadeUpChat.Fill(MadeUpChat.Square, Lines(50));
        WindowManager.Navigator.ShowWindowNow(WindowType.Window_Chat, null);
        host.Settle();

        // The lines are made before the measured action starts, so their making is not part of the
        // frame. ToList runs all 15 bursts before the first figure is returned.
        var bursts = Enumerable.Range(0, 15).Select(_ => Lines(Burst))
            .Select(lines => Openings.LongestFrame(host, () => lines.ForEach(Push), until: () => true)).ToList();
        yield return Figure.Within($"the longest frame when {Burst} lines come at once, the first time", bursts[0], Felt.Jerk);
        yield return Figure.Within("  later", Timing.MedianOf(bursts.Skip(1)), Felt.Jerk);

        // A quarter of an hour goes ahead uncounted, so that what merely fills up at the beginning
        // is not taken for growth.
        Talk(host, Hour / 4);
        var before = GC.GetTotalMemory(forceFullCollection: true);
        Talk(host, Hour);
        // Both readings force a full collection, so garbage does not count.
        var growth = (GC.GetTotalMemory(forceFullCollection: true) - before) / 1000;
        yield return new("what an hour of a line a second adds to the heap", $"{growth} kB", "limit 1000 kB", growth <= 1000);

        WindowManager.HideAllWindow();
        var body = "The bakery was faster than the hunger today. Take what you can carry.";
        EmailModel.Instance.LoadMails([.. Enumerable.Range(1, Letters).Select(hours => MadeUpMail.Letter(hours, $"No. {hours}", body))]);
        // These three figures depend on their order, as each opening makes the next one a later
        // one.
        yield return Figure.Aside("the longest frame of the first opening of the mail", Openings.LongestFrame(host, Mail).Milliseconds);
        yield return Figure.Within($"that of the second opening, with {Letters} letters", Openings.LongestFrame(host, Mail), Felt.Jerk);
        yield return Figure.Within("  of a later one", Openings.Later(host, Mail), Felt.Frame);
    }

    private static void Push(DZChatMessageInfo line) => MadeUpChat.Push(MadeUpChat.Square, line);

    private List<DZChatMessageInfo> Lines(int count) =>
    [
        .. from number in Enumerable.Range(0, count).Select(_ => ++said)
           let sender = MadeUpChat.User((ulong)(1 + (number % 20)), $"Neighbour {number % 20}", medals: number % 3000)
           select MadeUpChat.Line(sender, $"Line {number} <sprite=chat/Smile>{string.Concat(Enumerable.Repeat(" and toast", number % 9))}"),
    ];

    private void Talk(Host host, int seconds)
    {
        for (var second = 0; second < seconds; second++)
        {
            Push(Lines(1)[0]);
            host.Step(0.5f);
            host.Step(0.5f);
            host.Settle();
        }
    }
}
