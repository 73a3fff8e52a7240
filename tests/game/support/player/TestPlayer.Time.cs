using System.Diagnostics;
using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;

namespace Tessaroon.Game.Tests;

// Game time nearly stands while anything is in flight and hurries otherwise, so a busy machine changes nothing that a test sees.
public sealed partial class TestPlayer
{
    private const float QuickFrame = 1 / 15f, UsualFrame = 1 / 60f, WaitingFrame = 0.0002f;

    /// <summary>An event of the bus is heard a frame after it was raised, and may raise another.</summary>
    private const int CalmFrames = 3;

    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(90);

    /// <summary>Whether frames are drawn. Layout and hits do not need it, and scenes try the drawing.</summary>
    public bool Paints { get; set; }

    /// <summary>Returns when all that is in flight has been handled: answers, pushes, loads. Hardly any game time passes.</summary>
    public void Settle()
    {
        needsEcho = true;
        for (var calm = 0; calm < CalmFrames; calm++)
        {
            if (AwaitFlight()) calm = 0;
            Frame(WaitingFrame);
        }

        AwaitFlight();
        faults.LookForBareKeys();
    }

    /// <summary>Plays on until the condition holds, which is asked after every frame.</summary>
    /// <param name="seconds">Of game time, after which the test fails.</param>
    public void Until(Func<bool> condition, float seconds = 60, [CallerArgumentExpression(nameof(condition))] string what = "")
    {
        if (condition()) return;
        needsEcho = true;
        var latest = Time.Unscaled + seconds;
        while (true)
        {
            var isMet = false;
            AwaitFlight(() => isMet = condition(), what);
            if (isMet) return;
            if (Time.Unscaled > latest) Fail($"After {seconds} s of the game, still waiting for {what}");
            Frame(QuickFrame);
        }
    }

    /// <summary>As <see cref="Until"/>, but game time does not wait for what is in flight: for an answer that never ends.</summary>
    public void Hurry(Func<bool> condition, [CallerArgumentExpression(nameof(condition))] string what = "") => Until(
        () =>
        {
            Frame(QuickFrame);
            return condition();
        },
        seconds: 600, what);

    /// <summary>Lets seconds pass frame by frame, on both clocks: for movements, fights and the client's own timers.</summary>
    public void Wait(float seconds)
    {
        for (var left = seconds; left > 0; left -= 1)
        {
            var stretch = Math.Min(left, 1);
            Server.Wait(TimeSpan.FromSeconds(stretch));
            Pass(stretch);
        }

        Settle();
    }

    /// <summary>The server's clock jumps and its timers ring. The client learns the new time, and has a second to show it.</summary>
    public void Skip(TimeSpan time)
    {
        BeginAction();
        Server.Wait(time);
        Settle();
        Pass(1);
        Settle();
    }

    /// <summary>Skips the few seconds until the neighbours of a new world have come, with their alliances.</summary>
    public void AwaitNeighbours() => Skip(TimeSpan.FromSeconds(3));

    /// <summary>One frame, whatever is in flight. With many seconds, the client's own time-outs come due.</summary>
    public void Frame(float seconds = UsualFrame)
    {
        Host.Step(seconds, Paints);
        NoteTips();
    }

    /// <summary>The client's time alone.</summary>
    private void Pass(float seconds, float frame = QuickFrame)
    {
        var frames = (int)MathF.Ceiling(seconds / frame - 0.001f);
        for (var count = 0; count < frames; count++)
        {
            AwaitFlight();
            Frame(seconds / frames);
        }
    }

    /// <returns>Whether there was anything to wait for.</returns>
    private bool AwaitFlight(Func<bool>? isOver = null, string what = "an end of answers and loads")
    {
        var start = Stopwatch.GetTimestamp();
        var frames = 0;
        while (isOver?.Invoke() != true && (PollConnections() | MainThread.IsBusy || Host.WebCalls > 0))
        {
            if (Stopwatch.GetElapsedTime(start) > Patience) Fail($"Something stays in flight. Still waiting for {what}");
            if (frames++ > 0) Thread.Sleep(1);
            Frame(WaitingFrame);
        }

        return frames > 0;
    }

    [DoesNotReturn]
    private void Fail(string what)
    {
        var latest = Received.Where(message => message is not SCPing).TakeLast(12).Select(message => message.GetType().Name);
        string[] lines =
        [
            what,
            $"start-up: {GlobalConstants.initializeState}; windows: {string.Join(", ", OpenWindows)}; tips: {string.Join(" | ", Tips)}",
            $"on the screen: {string.Join(" | ", Texts().TakeLast(60))}",
            $"received last: {string.Join(' ', latest)}",
            $"the server's log: {string.Join('\n', Server.Log.TakeLast(5))}",
            .. faults.Peek(),
        ];
        Assert.Fail(string.Join('\n', lines));
    }
}
