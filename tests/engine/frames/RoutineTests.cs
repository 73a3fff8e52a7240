/*
 * Checks when routines and delayed calls run within a frame, how long their waits last and what
 * ends them. The routines belong to one Probe, whose During callback reports the steps of its life
 * cycle. What a test wants to see goes into the shared diary in the order in which it happens.
 * Unless told otherwise, a step of the host lasts a sixtieth of a second.
 */
using System.Collections;

namespace Tessaroon.Engine.Tests;

public class RoutineTests : EngineTest
{
    private readonly List<string> diary = [];
    private readonly Probe owner = new SceneObject("Owner").Add(new Probe([]));

    [Fact]
    public void Routines_run_between_the_frame_and_the_late_step_and_end_of_frame_waits_last()
    {
        // The callback is set after the probe has woken, so the diary lacks "awake" and "enable".
        // StartRoutine runs at once up to the first yield, which puts "begun" before "start".
        owner.During = diary.Add;
        owner.StartRoutine(Steps());
        Host.Step(Time.FixedStep);
        Assert.Equal(["begun", "start", "fixed", "frame", "routine", "late", "end"], diary);

        IEnumerator Steps()
        {
            diary.Add("begun");
            yield return Wait.NextFrame;
            diary.Add("routine");
            yield return Wait.EndOfFrame;
            diary.Add("end");
        }
    }

    /// <summary>
    /// Half a second is 30 frames, or 60 at half speed; unscaled time ignores a scale of 0. Waiting
    /// for another routine, nested or started separately, must not cost a further frame.
    /// </summary>
    [Theory]
    [InlineData("seconds", 1, 30)]
    [InlineData("seconds", 0.5f, 60)]
    [InlineData("unscaled", 0, 30)]
    [InlineData("until", 1, 7)]
    [InlineData("nested", 1, 30)]
    [InlineData("routine", 1, 30)]
    public void A_wait_ends_in_its_frame(string kind, float timeScale, int frame)
    {
        Time.Scale = timeScale;
        var routine = owner.StartRoutine(WaitFor(kind switch
        {
            "seconds" => Wait.Seconds(0.5f),
            "unscaled" => Wait.UnscaledSeconds(0.5f),
            "until" => Wait.Until(() => Time.FrameCount == 7),
            "nested" => WaitFor(Wait.Seconds(0.5f)),
            _ => owner.StartRoutine(WaitFor(Wait.Seconds(0.5f))),
        }))!;

        Host.StepFrames(frame - 1);
        Assert.False(routine.IsDone);
        Host.Step();
        Assert.True(routine.IsDone);
    }

    [Fact]
    public void A_routine_dies_with_deactivation_even_if_the_object_is_back_at_once_but_a_delayed_call_lives_on()
    {
        // Waiting for null holds the routine until a later step, so it is still pending when the
        // object goes off. Had it survived, the diary would also say "went on".
        owner.StartRoutine(WaitFor(null));
        owner.CallLater(0, () => diary.Add("called"));
        owner.SceneObject.Active = false;
        owner.SceneObject.Active = true;
        Host.Step();
        Assert.Equal(["called"], diary);
    }

    [Fact]
    public void A_repeating_call_ends_with_its_owner()
    {
        // Ticks fall at 0.1, 0.3 and 0.5 seconds; the second after the destruction adds none.
        owner.CallLater(0.1f, () => diary.Add("tick"), repeatEvery: 0.2f);
        Host.StepSeconds(0.5f);
        owner.DestroyNow();
        Host.StepSeconds(1);
        Assert.Equal(3, diary.Count);
    }

    [Fact]
    public void A_failing_routine_is_logged_and_ends_alone()
    {
        owner.StartRoutine(WaitFor(Wait.Until(() => throw new InvalidOperationException())));
        owner.StartRoutine(WaitFor(Wait.Seconds(0.1f)));
        Host.StepSeconds(0.2f);
        Assert.Contains("Owner", Assert.Single(TakeErrors()));
        Assert.Equal(["went on"], diary);
    }

    private IEnumerator WaitFor(object? wait)
    {
        yield return wait;
        diary.Add("went on");
    }
}
