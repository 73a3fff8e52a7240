namespace Tessaroon.Client;

/// <summary>Estimates how long an effect lasts, and changes the size or colour of its particles.</summary>
public sealed class ParticleManagers : Singleton<ParticleManagers>
{
    public const float Endless = -1;

    /// <summary>In seconds, rather too long than too short. A totem ends although it loops.</summary>
    public float GetParticleTimeLength(Transform? effect)
    {
        if (!effect.IsAlive) return 0;
        var length = 0f;
        foreach (var emitter in Emitters(effect).Where(each => each is { Emits: true, Enabled: true }))
        {
            if (emitter.Loops && !effect.SceneObject.Name.Contains("totem", StringComparison.Ordinal)) return Endless;
            var life = Math.Max(emitter.Lifetime.Max, emitter.Rate > 0 ? emitter.Duration : 0);
            length = Math.Max(length, emitter.Delay + life + emitter.Duration);
        }
        return length + (effect.SceneObject.GetBelow<ClipPlayer>()?.Clips.FirstOrDefault()?.Length ?? 0);
    }

    [Uncalled]
    public void EmitterParticleScaleChange(Transform effect, float factor)
    {
        foreach (var emitter in Emitters(effect))
        {
            emitter.Speed = emitter.Speed * factor;
            emitter.Size = emitter.Size * factor;
            emitter.Gravity = emitter.Gravity * factor;
        }
    }

    [Uncalled]
    public void EmitterParticleColorChange(Transform effect, Colour colour)
    {
        foreach (var emitter in Emitters(effect)) emitter.StartColour = colour;
    }

    private static List<ParticleEmitter> Emitters(Transform effect) => effect.SceneObject.GetAllBelow<ParticleEmitter>();
}
