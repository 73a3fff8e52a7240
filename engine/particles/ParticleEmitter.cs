namespace Tessaroon.Engine;

/// <summary>Gives birth to particles, moves them and draws them in its place of the drawing order.</summary>
public sealed partial class ParticleEmitter : Graphic
{
    private const float HeadStartStep = 1 / 30f;

    private Particle[] particles = [];
    private int count;
    private Random random = Random.Shared;

    /// <summary>Seconds into the round; negative during the delay.</summary>
    private float clock;

    /// <summary>The share of a birth that the rate has gathered.</summary>
    private float owed;

    /// <summary>It has been played, and its rounds are not over.</summary>
    public bool IsEmitting { get; private set; }

    /// <summary>Still emitting, or some particles still live.</summary>
    public bool IsPlaying => IsEmitting || count > 0;

    /// <summary>The living particles, oldest first, to read and to change in place. Good until the next frame.</summary>
    public Span<Particle> Particles => particles.AsSpan(0, count);

    private Transform? OtherSpace => Space.IsAlive && Space != Transform ? Space : null;

    /// <summary>The length of one of the emitter's units in the space that the particles live in.</summary>
    private float SpaceScale => OtherSpace is null ? 1 : MathF.Sqrt(Math.Abs(IntoSpace().GetDeterminant()));

    /// <summary>Starts the first round, unless it is emitting already. Living particles live on.</summary>
    public void Play(bool withChildren = true) => ForAll(withChildren, static emitter => emitter.Begin());

    /// <summary>Ends the births; the living live out their lives.</summary>
    public void Stop(bool withChildren = true) => ForAll(withChildren, static emitter => emitter.IsEmitting = false);

    /// <summary>Removes the living particles.</summary>
    public void Clear(bool withChildren = true) => ForAll(withChildren, static emitter => emitter.count = 0);

    protected override void OnEnable() => Begin();

    protected override void OnDisable()
    {
        IsEmitting = false;
        count = 0;
    }

    protected override void OnLateFrame()
    {
        if (IsPlaying) Simulate(Time.Delta);
    }

    private void ForAll(bool withChildren, Action<ParticleEmitter> action)
    {
        if (withChildren) SceneObject.GetAllBelow<ParticleEmitter>().ForEach(action);
        else action(this);
    }

    private void Begin()
    {
        if (IsEmitting) return;
        IsEmitting = true;
        clock = -Delay;
        owed = 0;

        // A frame that is decoded only when its turn comes would flicker.
        foreach (var frame in Film) frame.Prepare();
        random = Seed is { } seed ? new(seed) : Random.Shared;
        for (var time = 0f; time < HeadStart; time += HeadStartStep) Simulate(HeadStartStep);
    }

    private void Simulate(float seconds)
    {
        var living = 0;
        var fall = new Vector2(0, -Gravity * SpaceScale * seconds);
        var kept = MathF.Exp(-Drag * seconds);
        foreach (ref var particle in Particles)
        {
            particle.Age += seconds;
            if (particle.Age >= particle.Lifetime) continue;
            var before = particle.Velocity;
            particle.Velocity = before * kept + fall;
            particle.Position += (before + particle.Velocity) * (seconds / 2);
            particle.Rotation += particle.Spin * seconds;
            particles[living++] = particle;
        }

        count = living;
        if (IsEmitting) RunRounds(seconds);
    }

    private void RunRounds(float seconds)
    {
        var from = clock;
        clock += seconds;
        while (clock > 0)
        {
            if (Emits) Emit(Math.Max(from, 0), Math.Min(clock, Duration));
            if (clock < Duration) return;
            IsEmitting = Loops;
            if (!Loops) return;
            from = 0;
            clock -= Duration;
        }
    }

    /// <summary>
    /// The births of a stretch of the round. Each is as old as its moment makes it, so a stream stays even at any frame rate.
    /// </summary>
    private void Emit(float from, float to)
    {
        foreach (var burst in Bursts is null ? [] : Bursts.Keys)
            for (var i = 0; i < burst.Value && count < MaxParticles && burst.Time >= from && burst.Time < to; i++) Bear(0);

        if (Rate <= 0) return;
        owed += Rate * Math.Max(to - from, 0);
        while (owed >= 0.9999f && count < MaxParticles) Bear(Math.Max(--owed, 0) / Rate);
        owed %= 1;
    }

    private void Bear(float age)
    {
        var (place, heading) = DrawPlace();
        var particle = new Particle
        {
            Position = place,
            Velocity = heading * Speed.Draw(random),
            Size = Size.Draw(random),
            Rotation = Rotation.Draw(random),
            Spin = Spin.Draw(random),
            Age = age,
            Lifetime = Lifetime.Draw(random),
            Colour = StartColour * (Palette?.At(random.NextSingle()) ?? Colour.White),
            Luck = random.NextSingle(),
        };
        if (age >= particle.Lifetime) return;
        particle.Position += particle.Velocity * age;

        if (OtherSpace is not null)
        {
            var into = IntoSpace();
            particle.Position = Vector2.Transform(particle.Position, into);
            particle.Velocity = Vector2.TransformNormal(particle.Velocity, into);
            particle.Size *= SpaceScale;
        }

        if (count == particles.Length) Array.Resize(ref particles, Math.Max(2 * count, 16));
        particles[count++] = particle;
    }

    private (Vector2 Place, Vector2 Heading) DrawPlace()
    {
        var around = Towards(random.NextSingle() * 360);
        var place = Area / 2 * Shape switch
        {
            EmitterShape.Ring => around,
            EmitterShape.Box => new Vector2(random.NextSingle(), random.NextSingle()) * 2 - Vector2.One,
            _ => around * MathF.Sqrt(random.NextSingle()),
        };
        if (!Outwards) return (place, Towards(Direction.Draw(random)));
        return (place, place == default ? around : Vector2.Normalize(place));
    }

    private Matrix3x2 IntoSpace() => Matrix3x2.Invert(Space!.Matrix, out var inverse) ? Transform.Matrix * inverse : default;

    private static Vector2 Towards(float degrees)
    {
        var (sin, cos) = float.SinCos(float.DegreesToRadians(degrees));
        return new(cos, sin);
    }
}
