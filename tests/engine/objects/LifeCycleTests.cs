/*
 * Checks the order in which components are woken, stepped and destroyed, and what happens when
 * they interfere in the middle of it. A Probe writes the name of each life cycle step into the
 * diary it was given and calls During with that name, which lets a test switch off, destroy or
 * throw at a chosen step. Probes with a list of their own keep their steps out of the diary.
 * Waking and DestroyNow take effect inside the call, while "start" and the frame steps wait for
 * the host.
 */
namespace Tessaroon.Engine.Tests;

public class LifeCycleTests : EngineTest
{
    private readonly List<string> diary = [];

    [Fact]
    public void A_component_wakes_inside_the_call_that_activates_its_parent()
    {
        var parent = new SceneObject("Parent") { Active = false };
        var child = new SceneObject("Child", parent.Transform);
        child.Add(new Probe(diary));
        Assert.Empty(diary);

        parent.Active = true;
        Assert.Equal(["awake", "enable"], diary);

        Host.Step(Time.FixedStep);
        parent.DestroyNow();
        Assert.Equal(["awake", "enable", "start", "fixed", "frame", "late", "disable", "destroy"], diary);
    }

    [Fact]
    public void Destroying_later_keeps_the_object_until_the_frame_ends_and_then_all_of_it_reads_as_absent()
    {
        var parent = new SceneObject("Parent");
        var child = new SceneObject("Child", parent.Transform);
        var probe = new SceneObject("Grandchild", child.Transform).Add(new Probe(diary));

        // Destroy only marks the child; its whole branch goes at the end of the frame. After that
        // the parent is the one object left on the stage.
        child.Destroy();
        Assert.True(child.IsAlive);
        Host.Step();

        Assert.False(child.IsAlive || probe.IsAlive || probe.Transform.IsAlive);
        Assert.Equal(0, parent.Transform.ChildCount);
        Assert.Equal(1, Stage.ObjectCount);
    }

    [Fact]
    public void A_component_that_switches_its_object_off_while_waking_is_never_enabled()
    {
        var thing = new SceneObject("Thing");
        // During is set before Add, since "awake" already comes inside that call.
        thing.Add(new Probe(diary) { During = _ => thing.Active = false });
        Host.Step();
        Assert.Equal(["awake"], diary);
    }

    /// <summary>
    /// If switching on again enrolled the probe a second time, "frame" would appear four times in
    /// two frames.
    /// </summary>
    [Fact]
    public void A_component_switched_off_and_on_again_takes_each_frame_once()
    {
        var probe = new SceneObject("Thing").Add(new Probe(diary));
        probe.Enabled = false;
        probe.Enabled = true;
        Host.StepFrames(2);
        Assert.Equal(2, diary.Count(step => step == "frame"));
        Assert.Single(diary, "start");
    }

    /// <summary>
    /// The victim's object is older, but its probe is added later and so has its turn second. It
    /// has had its "start" when the first probe's "frame" destroys it, and its own "frame" and
    /// "late" must not follow.
    /// </summary>
    [Fact]
    public void An_object_destroyed_by_an_earlier_one_misses_the_rest_of_the_frame()
    {
        var victim = new SceneObject("Victim");
        new SceneObject("First").Add(new Probe([]) { During = step => (step == "frame" ? victim : null)?.DestroyNow() });
        victim.Add(new Probe(diary));
        Host.Step();
        Assert.Equal(["awake", "enable", "start", "disable", "destroy"], diary);
    }

    /// <summary>
    /// The probe throws in all three frames, but one error is expected. The second probe sits on
    /// the same object and must still get its three frames.
    /// </summary>
    [Fact]
    public void A_failing_step_is_logged_once_with_its_path_and_the_others_go_on()
    {
        var thing = new SceneObject("Thing", new SceneObject("Top").Transform);
        thing.Add(new Probe([]) { During = step => _ = step == "frame" ? throw new InvalidOperationException("Ouch") : 0 });
        thing.Add(new Probe(diary));
        Host.StepFrames(3);

        Assert.Contains("Top/Thing", Assert.Single(TakeErrors()));
        Assert.Equal(3, diary.Count(step => step == "frame"));
    }

    [Fact]
    public void A_tree_off_the_stage_sleeps_until_it_is_given_a_parent()
    {
        var template = SceneObject.OffStage("Template");
        new SceneObject("Child", template.Transform).Add(new Probe(diary));
        Host.Step();
        Assert.Empty(diary);
        Assert.Null(Stage.Find("Child"));

        // No parent here means the top of the stage, so this call brings the tree onto it and
        // wakes the child at once.
        template.Transform.SetParent(null);
        Assert.Equal(["awake", "enable"], diary);
        Assert.NotNull(Stage.Find("Template/Child"));
    }
}
