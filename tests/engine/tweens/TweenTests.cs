/*
 * Checks tweens and sequences by the values they have set, on a box or in the value field, at
 * chosen moments of stepped time. Callbacks write to heard, so its contents show which ran, in
 * what order and how often. Many tests use Count, whose linear run from 0 to 100 makes the value
 * the percentage of the pass that is done.
 */
namespace Tessaroon.Engine.Tests;

public class TweenTests : EngineTest
{
    private readonly Transform box = new SceneObject("Box").Transform;
    private readonly List<string> heard = [];
    /// <summary>
    /// Starts at -1, outside what Count sets, so a tween that did not run cannot pass for one at 0.
    /// </summary>
    private float value = -1;

    [Fact]
    public void A_tween_lands_exactly_on_its_goal_and_then_finishes_once()
    {
        var tween = box.ScaleTo(1, 0.3f).From(new(0.75f)).Eased(Ease.OutBack).Then(() => heard.Add($"{box.Scale.X}"));
        Assert.Equal(0.75f, box.Scale.X);
        // 0.3 s are 18 frames, so after 17 the tween still plays, beyond 1 because OutBack
        // overshoots; the next frame must land on 1 itself.
        Host.StepFrames(17);
        Assert.True(tween.IsPlaying && box.Scale.X > 1);
        Host.StepFrames(1);
        Assert.False(tween.IsPlaying);
        Host.StepFrames(5);
        Assert.Equal(["1"], heard);
    }

    [Fact]
    public void The_start_is_read_after_the_delay_and_the_usual_easing_is_out_quadratic()
    {
        box.MoveLocal(new(200, 0), 1).After(0.5f);
        Host.StepSeconds(0.25f);
        box.LocalPosition = new(100, 0);
        Host.StepSeconds(0.75f);
        // Half of the second after the delay has passed, where OutQuadratic gives 0.75: 100 + 0.75
        // * 100 = 175. A start read at the call would give 150.
        Assert.Equal(175, box.LocalPosition.X, 0.01f);
    }

    [Theory]
    [InlineData(3, false, 1.25f, 25, true)]
    [InlineData(3, true, 1.25f, 75, true)]
    [InlineData(2, true, 5, 0, false)]
    [InlineData(Tween.Endless, false, 7.5f, 50, true)]
    public void Passes_repeat_or_swing_back(int passes, bool yoyo, float seconds, float expected, bool playing)
    {
        var tween = Count(1).Repeat(passes, yoyo);
        Host.StepSeconds(seconds);
        Assert.Equal(expected, value, 0.01f);
        Assert.Equal(playing, tween.IsPlaying);
    }

    [Theory]
    [InlineData("kill")]
    [InlineData("kill by object")]
    [InlineData("destroy")]
    public void An_ended_tween_stays_where_it_is_and_never_finishes(string how)
    {
        var tween = Count(1).Then(() => heard.Add("finished"));
        Host.StepSeconds(0.5f);
        if (how == "kill") tween.Kill();
        else if (how == "destroy") box.SceneObject.DestroyNow();
        else Tweens.Kill(box.SceneObject);
        Host.StepSeconds(1);
        Assert.Equal(50, value, 0.01f);
        Assert.Equal((0, 0), (heard.Count, Tweens.Count));
    }

    [Fact]
    public void Only_unscaled_tweens_go_on_while_time_stands()
    {
        Time.Scale = 0;
        box.TurnTo(90, 1);
        Count(1).Unscaled();
        Host.StepSeconds(0.5f);
        Assert.Equal(0, box.Rotation);
        Assert.Equal(50, value, 0.01f);
    }

    [Theory]
    [InlineData(0.5f, 50, 0)]
    [InlineData(2, 100, 100)]
    [InlineData(4, 100, 300)]
    public void A_path_is_walked_at_one_speed(float seconds, float x, float y)
    {
        // The stretches are 100, 0 and 300 long, so 400 units in 4 s make 100 a second, and the
        // doubled point takes no time.
        box.MoveAlong([new(100, 0), new(100, 0), new(100, 300)], 4);
        Host.StepSeconds(seconds);
        Assert.Equal(0, Vector2.Distance(new(x, y), box.LocalPosition), 0.01f);
    }

    [Fact]
    public void A_failing_setter_is_logged_once_and_spoils_no_other_tween()
    {
        Tweens.Value(box, 0f, 1f, 1, _ => throw new InvalidOperationException("broken"));
        Count(1);
        Host.StepSeconds(1);
        Assert.Contains("Box", Assert.Single(TakeErrors()));
        Assert.Equal(100, value);
    }

    [Fact]
    public void A_sequence_keeps_its_order_even_within_one_long_frame()
    {
        new Sequence(box)
            .Append(box.MoveLocal(new(10, 0), 0.05f)).Join(box.TurnTo(90, 0.1f)).Call(Note)
            .Wait(0.05f).Append(box.MoveLocal(new(20, 0), 0.05f)).Then(Note);
        Host.Step(0.3f);
        // The single frame of 0.3 s outlasts the whole 0.2 s, yet each note must see the box as it
        // stands at that point: the first after the longer joined tween but before the second
        // move.
        Assert.Equal(["10 90", "20 90"], heard);

        void Note() => heard.Add($"{box.LocalPosition.X} {box.Rotation}");
    }

    [Theory]
    [InlineData(false, 75, 3)]
    [InlineData(true, 75, 2)]
    public void An_endless_sequence_starts_each_forward_pass_afresh(bool yoyo, float expected, int calls)
    {
        // A pass takes 2 s, so 4.75 s is 0.75 s into the third. Plain repeating has then made
        // three calls; with yoyo the second pass runs backwards without a call, which leaves two.
        new Sequence(box).Call(() => heard.Add("round")).Append(Count(1)).Append(box.TurnTo(90, 1)).Repeat(yoyo: yoyo);
        Host.StepSeconds(4.75f);
        Assert.Equal(expected, value, 0.01f);
        Assert.Equal((0, calls), (box.Rotation, heard.Count));
    }

    [Fact]
    public void A_finished_sequence_plays_what_is_added_from_its_beginning()
    {
        var sequence = new Sequence(box).Wait(0.2f).Call(() => heard.Add("call"));
        sequence.Finished += () => heard.Add("end");
        Host.StepSeconds(3);
        sequence.Append(Count(1));
        Host.StepSeconds(0.5f);
        // 50 shows that the added tween began at its own start, without the old wait of 0.2 s. The
        // call is not heard again, but the end is.
        Assert.Equal(50, value, 0.01f);
        Host.StepSeconds(1);
        Assert.Equal(["call", "end", "end"], heard);
    }

    [Fact]
    public void A_call_can_lengthen_or_kill_its_own_sequence()
    {
        var sequence = new Sequence(box);
        // The call adds to the very sequence that is running it. The count then plays to 100, the
        // added kill ends the sequence, and neither the late call nor the end follows.
        sequence.Wait(0.5f).Call(() => sequence.Append(Count(1)).Call(sequence.Kill).Call(() => heard.Add("late")))
            .Then(() => heard.Add("end"));
        Host.StepSeconds(3);
        Assert.Equal(100, value);
        Assert.Empty(heard);
    }

    [Fact]
    public void Playing_allocates_nothing()
    {
        new Sequence(box).Append(box.MoveAlong([new(5, 5)], 0.1f)).Join(box.ScaleTo(2, 0.1f)).Call(() => value++).Repeat();
        Assert.Equal(0, Host.BytesOfFrames());
    }

    private ValueTween<float> Count(float seconds) => Tweens.Value(box, 0f, 100f, seconds, now => value = now).Eased(Ease.Linear);
}
