namespace Tessaroon.Client;

/// <summary>Lets the particles of its emitter gather, scatters them, and flies them to a target.</summary>
public sealed class ParMove : Component
{
    private const float Step = 0.016f;
    private const int ScatterWidth = 85, ScatterRise = 40;

    /// <summary>The way of one step, in the target's units.</summary>
    public float speed = 18;

    /// <summary>So many particles must be there before they fly.</summary>
    public int RoundNum = 5;

    /// <summary>Called once when the last particle has gone.</summary>
    public Action? CallBack;

    private bool isFlying;

    private ParticleEmitter Emitter => Get<ParticleEmitter>()!;

    public void SetTarget(Transform target)
    {
        isFlying = false;
        Emitter.Space = target;
        Emitter.Clear();
    }

    public void Play()
    {
        if (!Emitter.IsPlaying) Emitter.Play();
    }

    public void DoCallBackAction()
    {
        (var callback, CallBack) = (CallBack, null);
        EventHelper.Do(callback);
    }

    protected override void OnFrame()
    {
        if (!Emitter.Space.IsAlive) return;
        if (!Emitter.IsPlaying) DoCallBackAction();
        else if (isFlying || Emitter.Particles.Length >= RoundNum) Fly(Emitter.Particles);
    }

    // The particles live in the target's space, so the target is their origin.
    private void Fly(Span<Particle> particles)
    {
        for (var i = 0; !isFlying && i < particles.Length; i++)
            particles[i].Position += new Vector2(Random.Shared.Next(ScatterWidth), ScatterRise * i);
        isFlying = true;
        var way = speed * Math.Max(1, MathF.Floor(Time.Delta / Step));
        foreach (ref var particle in particles)
            particle.Position *= particle.Position.Length() is var distance && distance > way ? 1 - way / distance : 0;
    }
}
