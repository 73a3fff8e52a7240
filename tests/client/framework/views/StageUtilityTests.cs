namespace Tessaroon.Client.Tests;

public class StageUtilityTests : ClientTest
{
    [Fact]
    public void A_name_is_searched_depth_first_and_a_pattern_among_the_children_first()
    {
        var root = new SceneObject("Root");
        var deep = new SceneObject("Icon", new SceneObject("Row", root.Transform) { Active = false }.Transform);
        var shallow = new SceneObject("Icon", root.Transform);

        Assert.Same(deep, SceneObjectUtil.FindChild(root, "Icon"));
        Assert.Same(shallow.Transform, EngineUtil.FindChild(root.Transform, "^Ic.n"));
        Assert.Same(root, SceneObjectUtil.FindChild(root, "Root"));
        Assert.Null(SceneObjectUtil.FindChild(root, "Root/Icon"));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(3)]
    public void A_call_waits_for_so_many_ends_of_a_frame(int frames)
    {
        var start = Time.FrameCount;
        var calledAfter = -1;

        EngineUtil.SetFrameOut(frames, () => calledAfter = Time.FrameCount - start);
        Host.StepFrames(5);

        Assert.Equal(frames, calledAfter);
    }

    [Fact]
    public void The_guide_takes_one_click_for_itself()
    {
        var listener = UIEventListener.Get(new SceneObject("Plot"));
        var heard = new List<string>();
        listener.onClick = _ => heard.Add("own");
        listener.onGuideClick = _ => heard.Add("guide");
        listener.IsBanFunction = true;

        listener.OnPointerClick(new());
        listener.OnPointerClick(new());

        Assert.Equal(["guide", "own"], heard);
    }

    [Fact]
    public void Two_effects_without_an_id_each_end_after_their_own_time()
    {
        Shell.Boot();
        var brief = Play(0.2f);
        var lasting = Play(1);

        Host.StepSeconds(0.5f);
        Assert.Equal((false, true), (brief.IsAlive, lasting.IsAlive));
        Host.StepSeconds(1);
        Assert.False(lasting.IsAlive);

        static ParticleManager Play(float seconds)
        {
            var effect = new SceneObject("Effect").Add(new ParticleEmitter { Duration = seconds }).SceneObject.Add<ParticleManager>();
            effect.Play();
            return effect;
        }
    }

    [Fact]
    public void An_alert_is_on_until_it_is_switched_off_and_its_views_hear_of_that()
    {
        var heard = new List<object?>();
        AlertModelLocator.Singleton.Bind("5", this, heard.Add);
        Assert.True(AlertModelLocator.Singleton.getState(5));

        AlertModelLocator.Singleton.changeState(5, false);

        Assert.Equal((false, false), (AlertModelLocator.Singleton.getState(5), heard[^1]));
    }
}
