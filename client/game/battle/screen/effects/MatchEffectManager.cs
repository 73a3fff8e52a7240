namespace Tessaroon.Client;

/// <summary>All that flies, bursts and counts over a fight. Points are in world units.</summary>
public sealed class MatchEffectManager
{
    private static readonly Vector2[] NumberSpots = [new(30, 10), new(-130, -40), new(20, -130), new(-140, -160)];

    [Child("Pop")] private readonly EffectPool pops = null!;
    [Child("Hit")] private readonly EffectPool hits = null!;
    [Child("Heal")] private readonly EffectPool heals = null!;
    [Child("Stars")] private readonly EffectPool stars = null!;
    [Child("Confetti")] private readonly EffectPool confetti = null!;
    [Child("Blows")] private readonly EffectPool[] spells = null!;
    [Child("Beam")] private readonly EffectPool beams = null!;
    [Child("Spark")] private readonly EffectPool sparks = null!;
    [Child("Thrown")] private readonly EffectPool thrown = null!;
    [Child("Number")] private readonly EffectPool numbers = null!;
    [Child("Chain")] private readonly CanvasGroup chain = null!;
    [Child("Chain/Text")] private readonly Text chainText = null!;

    /// <summary>How many have risen over each fighter's head in the present film.</summary>
    private readonly Dictionary<Fighter, int> numbersShown = [];

    public MatchEffectManager(SceneObject root) => root.Bind(this);

    /// <summary>The collision of a striker with his target.</summary>
    public void showBingzhongzhuangji(Vector2 pos) => hits.Take(pos);

    public void Heal(Vector2 feet) => Play(heals, feet, 0.7f);

    public void Stars(Vector2 point) => Play(stars, point, 0.6f);

    public void Confetti(Vector2 point) => confetti.Take(point);

    public void Spell(int element, Vector2 feet, float size = 0.9f) => Play(spells[Math.Clamp(element, 1, spells.Length) - 1], feet, size);

    public void Pop(Vector2 point, Colour colour)
    {
        foreach (var emitter in pops.Take(point).Children) emitter.SceneObject.Get<ParticleEmitter>()!.Colour = colour;
    }

    /// <summary>Sends a cleared token up to a hero's bar, and answers how long that takes.</summary>
    public float Raise(Tile tile, Vector2 from, Transform? bar) => sparks.Take(from).SceneObject.Get<RisingToken>()!.Launch(tile, bar);

    public void Beam(Vector2 middle, float length, float degrees)
    {
        var beam = beams.Take(middle);
        beam.Width = length + 60;
        beam.Rotation = degrees;
        beam.Scale = new(0.1f, 1.3f);
        beam.ScaleTo(1, 0.12f);
        beam.ScaleTo(new Vector2(1, 0), 0.2f).After(0.2f).Then(() => beam.SceneObject.Active = false);
    }

    public void Throw(Sprite? picture, Vector2 from, Vector2 to, float seconds, Action? landed = null)
    {
        var thing = thrown.Take(from);
        thing.SceneObject.Get<Image>()!.Sprite = picture;
        Tweens.Value(thing, 0f, 1f, seconds, Fly).Eased(Ease.Smooth).Then(() =>
        {
            thing.SceneObject.Active = false;
            landed?.Invoke();
        });

        void Fly(float share)
        {
            thing.WorldPosition = Vector2.Lerp(from, to, share) + new Vector2(-0.5f * MathF.Sin(share * MathF.PI), 0);
            thing.Scale = new(0.8f + (0.5f * MathF.Sin(share * MathF.PI)));
        }
    }

    public void Chain(int step)
    {
        chainText.Value = GameText.Of("fight_chain", step);
        chain.Transform.Bump(1.5f);
        chain.Flash(0.4f);
    }

    public void StartNumbersAnew() => numbersShown.Clear();

    public void Number(Fighter fighter, Vector2 head, string amount, string word, Colour colour, float size)
    {
        const float margin = 130, rise = 110;

        // Numbers that follow each other closely over one head stand side by side, and none leaves the screen.
        var shown = numbersShown.GetValueOrDefault(fighter);
        numbersShown[fighter] = shown + 1;
        var number = numbers.Take(head);
        var limit = (number.Parent!.Width / 2) - margin;
        var start = number.LocalPosition + NumberSpots[shown % NumberSpots.Length];
        number.LocalPosition = start = start with { X = Math.Clamp(start.X, -limit, limit) };

        var group = number.SceneObject.Get<CanvasGroup>()!;
        number.SceneObject.Get<RisingNumber>()!.Write(amount, word, colour);
        number.Scale = new(size * 0.4f);
        number.ScaleTo(size, 0.16f).Eased(Ease.OutBack, overshoot: 3);
        number.MoveLocal(start + new Vector2(0, rise), 0.85f).Eased(Ease.OutCubic).Then(() => number.SceneObject.Active = false);
        group.Flash(0.62f);
        group.Alpha = 1;
    }

    private static Transform Play(EffectPool pool, Vector2 point, float size)
    {
        var effect = pool.Take(point);
        effect.Scale = new(Units.PerWorldUnit * size);
        return effect;
    }
}
