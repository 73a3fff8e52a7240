using System.Collections;

namespace Tessaroon.Client;

/// <summary>What was spent flies into the white shape of what grows, piece by piece, until a last burst brings back its colours.</summary>
public sealed class RevealFilm : Component
{
    private const int ImpactSound = 2008, BurstSound = 2009;
    private const float Fading = 0.35f, Pause = 0.2f, Flight = 0.17f, Recoil = 0.14f, Gathering = 0.73f, Afterglow = 0.6f;

    private static readonly Vector2[] StartPoints =
        [new(-800, 115), new(-800, -456), new(-800, 497), new(800, 115), new(800, -456), new(800, 497)];

    /// <summary>A picture or a figure.</summary>
    public Graphic Subject = null!;

    [Child("Image_Token")] private readonly Image token = null!;
    [Child("Rect_Light")] private readonly Transform light = null!;

    /// <summary>Effects that play whenever they are switched on.</summary>
    [Child("Impact")] private readonly SceneObject impact = null!;
    [Child("Burst")] private readonly SceneObject burst = null!;

    /// <summary>The steps of one showing, for a routine. Stopping that stops all of it.</summary>
    /// <param name="owner">Ends the movements.</param>
    public IEnumerator Play(IEnumerable<Sprite?> tokens, IOwner owner)
    {
        this.token.SceneObject.Active = false;
        impact.Active = burst.Active = false;
        Subject.Transform.Scale = light.Scale = Vector2.One;
        Whiten(owner, 0, 1, Fading);
        yield return Wait.Seconds(Fading);
        foreach (var token in tokens)
        {
            yield return Wait.Seconds(Pause);
            Launch(token, owner);
            yield return Wait.Seconds(Flight);
            this.token.SceneObject.Active = false;
            SetOff(impact, ImpactSound);
            Resize(owner, Subject.Transform, 1.14f, 1, Recoil);
        }

        yield return Wait.Seconds(Pause);
        Resize(owner, Subject.Transform, 1, 0.8f, Gathering);
        Resize(owner, light, 1, 0.6f, Gathering);
        yield return Wait.Seconds(Gathering);
        SetOff(burst, BurstSound);
        Resize(owner, Subject.Transform, 1.3f, 1, Afterglow / 2);
        Resize(owner, light, 0.6f, 1.3f, Afterglow / 2);
        Whiten(owner, 1, 0, Afterglow / 2);
        yield return Wait.Seconds(Afterglow);
    }

    private static void SetOff(SceneObject effect, int sound)
    {
        effect.Active = false;
        effect.Active = true;
        SoundManager.Instance.PlaySound(sound);
    }

    private static void Resize(IOwner owner, Transform target, float from, float to, float seconds) =>
        Tweens.Value(owner, from, to, seconds, size => target.Scale = new(size));

    private void Whiten(IOwner owner, float from, float to, float seconds)
    {
        Subject.Material = Material.Flash(from);
        Tweens.Value(owner, from, to, seconds, phase => Subject.Material = Material.Flash(phase));
    }

    private void Launch(Sprite? token, IOwner owner)
    {
        var start = StartPoints[Random.Shared.Next(StartPoints.Length)];
        this.token.Sprite = token;
        this.token.Transform.LocalPosition = start;
        this.token.SceneObject.Active = true;
        Tweens.Value(owner, start, Vector2.Zero, Flight, place => this.token.Transform.LocalPosition = place).Eased(Ease.Linear);
    }
}
