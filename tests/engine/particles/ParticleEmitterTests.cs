namespace Tessaroon.Engine.Tests;

public class ParticleEmitterTests : EngineTest
{
    private readonly SceneObject root = new("Effect");

    private static Rect Drawn =>
        Painter.Frame.Vertices.Select(vertex => new Rect(vertex.Position, vertex.Position)).Aggregate((a, b) => a.Union(b));

    [Theory]
    [InlineData(false, 0.4f, 0, true)]
    [InlineData(false, 1.05f, 10, true)]
    [InlineData(false, 2.05f, 15, true)]
    [InlineData(true, 2.05f, 25, true)]
    [InlineData(false, 4, 0, false)]
    public void Rate_and_bursts_follow_the_delay_in_every_round(bool loops, float seconds, int living, bool playing)
    {
        var emitter = Add(new() { Delay = 0.5f, Rate = 10, Bursts = Bursts.Parse("0: 5"), Lifetime = 2, Loops = loops });
        Host.StepSeconds(seconds);
        Assert.Equal((living, playing), (emitter.Particles.Length, emitter.IsPlaying));
    }

    [Fact]
    public void Stopping_lets_the_living_go_on_and_clearing_does_not_with_children_or_without()
    {
        var parent = Add(new() { Rate = 60, Loops = true });
        var child = new SceneObject("Child", parent.Transform).Add(new ParticleEmitter { Rate = 60, Loops = true });
        Host.StepFrames(10);
        parent.Stop();
        Host.StepFrames(10);
        parent.Clear(withChildren: false);
        Assert.Equal((0, 10), (parent.Particles.Length, child.Particles.Length));
    }

    [Fact]
    public void Switching_off_and_on_plays_a_seeded_effect_again_exactly()
    {
        var emitter = Add(new() { Seed = 4, Rate = 30, Speed = new(1, 5), Area = new(2, 1), Gravity = 3, MaxParticles = 12 });
        Host.StepSeconds(0.5f);
        var first = emitter.Particles.ToArray();
        root.Active = false;
        root.Active = true;
        Assert.Equal(0, emitter.Particles.Length);
        Host.StepSeconds(0.5f);
        Assert.Equal(12, first.DistinctBy(particle => particle.Position).Count());
        Assert.Equal(first, emitter.Particles.ToArray());
    }

    [Fact]
    public void The_scale_of_the_root_scales_the_flight_and_the_size()
    {
        root.Transform.Scale = new(100);
        var shrinking = Curve.Parse("0: 1, 1: 0");
        Add(new() { Bursts = Bursts.Parse("0: 1"), Direction = 0, Speed = 2, Gravity = 4, Lifetime = 2, SizeOverLife = shrinking });
        Host.StepFrames(61);
        Assert.Equal(0, Vector2.Distance(new(200, -200), Drawn.Centre), 0.1f);
        Assert.Equal(50, Drawn.Width, 0.1f);
    }

    [Fact]
    public void In_another_space_particles_stay_behind_keep_their_size_and_can_be_moved()
    {
        root.Transform.Scale = new(100);
        root.Transform.LocalPosition = new(30, 0);
        var emitter = Add(new() { Bursts = Bursts.Parse("0: 1"), Space = new SceneObject("Ground").Transform });
        Host.Step();
        root.Transform.LocalPosition = new(400, 0);
        emitter.Particles[0].Position.Y = 70;
        Host.Step();
        Assert.Equal(0, Vector2.Distance(new(30, 70), Drawn.Centre), 0.01f);
        Assert.Equal(100, Drawn.Width, 0.01f);
    }

    [Fact]
    public void Clip_bounds_cut_the_particles_and_nothing_that_comes_after_them()
    {
        Add(new() { Bursts = Bursts.Parse("0: 1"), Size = 900, ClipBounds = new(-1, 0, 2, 1) });
        Host.Step();
        Assert.Equal(0, Vector2.Distance(new(384, 192), Drawn.Size), 0.01f);
        Add(new() { Bursts = Bursts.Parse("0: 1"), Size = 600 });
        Host.Step();
        Assert.Equal(600, Drawn.Height, 0.01f);
    }

    [Fact]
    public void Playing_allocates_nothing()
    {
        var fading = ColourCurve.Parse("0: #FFF, 1: #F000");
        Add(new() { Loops = true, Rate = 50, Bursts = Bursts.Parse("0.5: 9"), Speed = 40, ColourOverLife = fading });
        Assert.Equal(0, Host.BytesOfFrames());
    }

    private ParticleEmitter Add(ParticleEmitter emitter) => new SceneObject("Emitter", root.Transform).Add(emitter);
}
