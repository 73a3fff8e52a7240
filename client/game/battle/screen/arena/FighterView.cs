namespace Tessaroon.Client;

/// <summary>A figure in the arena. Its root moves on the ground, which settles who is in front, and its body hops above that.</summary>
internal sealed class FighterView
{
    private const float PersonScale = 0.95f, PersonHeight = 240, TitanHeight = 500;
    private const float LeapSeconds = 0.17f, StaySeconds = 0.1f, WalkSeconds = 0.65f, Offstage = 620;

    /// <summary>Nearer to the side of the screen a sleeper's hat would not be in sight.</summary>
    private const float BedFromSide = 150;

    private static readonly Vector2 BlanketSpot = new(90, 34);

    [Child("Aim")] private readonly SceneObject aim = null!;
    [Child("Body")] private readonly CanvasGroup body = null!;
    [Child("Body/Figure")] private readonly Figure figure = null!;
    [Child("Body/Blanket")] private readonly Transform blanket = null!;
    [Child("Snore")] private readonly Transform snore = null!;
    [Child("Touch")] private readonly GameButton touch = null!;

    private readonly Transform root;
    private readonly Vector2 home;
    private readonly float facing, height;
    private readonly bool isTitan;
    private bool isAsleep;

    public FighterView(SceneObject view, Fighter fighter, Gauge gauge, Vector2 home, Action tapped)
    {
        view.Bind(this);
        root = view.Transform;
        Gauge = gauge;
        this.home = home;
        facing = fighter.IsHero ? 1 : -1;
        figure.Data = Load(fighter.Card);
        isTitan = figure.Data?.FindMove("walk") is null;

        var scale = PersonScale * fighter.Card.Looks.Size / 100;
        height = scale * (isTitan ? TitanHeight : PersonHeight);
        body.Transform.Scale = new(scale * (isTitan ? 1 : facing), scale);
        aim.Transform.Scale = new(height / PersonHeight * 0.9f);
        touch.Transform.Size = new(height * 0.8f, height * 1.15f);
        touch.Clicked += tapped;

        root.LocalPosition = home - new Vector2(facing * Offstage, 0);
        Play("walk", speed: 2);
        Go(home, WalkSeconds, hop: 0).Then(Idle);
        Gauge.IsShown = true;
        if (fighter.StartHealth == 0) LieDown(WalkSeconds);
    }

    public Gauge Gauge { get; }

    /// <summary>On the way to a target, or still standing before it.</summary>
    public bool IsAway { get; private set; }

    public bool IsAimedAt { set => aim.Active = value && !isAsleep; }

    public Vector2 Feet => root.WorldPosition;

    public Vector2 Chest => root.LocalToWorld(new(0, height * 0.5f));

    public Vector2 Head => root.LocalToWorld(new(0, HeadHeight));

    /// <summary>Where his feet are when he is not away, beside his gauge.</summary>
    public Vector2 HomeFeet => root.Parent!.LocalToWorld(home);

    public Vector2 HomeHead => root.Parent!.LocalToWorld(home + new Vector2(0, HeadHeight));

    private float HeadHeight => Math.Min(height * 0.85f, 330);

    public static FigureData? Load(FighterCard card) => ResourcesManager.instance.Load<FigureData>(AssetNames.Figures + card.Looks.Figure);

    /// <summary>Rears up, so that one sees who is about to strike. Answers how long that takes.</summary>
    public float WindUp()
    {
        const float seconds = 0.16f;
        Play("attack", speed: isTitan ? 1.6f : 1.3f, then: "idle");
        Go(home - new Vector2(facing * 26, 0), seconds, hop: 14);
        return seconds;
    }

    /// <summary>Leaps at a target and returns by itself. Answers the time until the blow lands.</summary>
    public float LeapAt(FighterView target)
    {
        if (facing > 0) Play("attack", speed: 2.4f, then: "idle");
        var before = target.home - new Vector2(facing * (60 + (0.16f * (height + target.height))), 6);
        IsAway = true;
        if (isTitan) before = Vector2.Lerp(home, before, 0.6f);
        Go(before, LeapSeconds, hop: 70).Then(() => Go(before, StaySeconds, hop: 0).Then(Return));
        return LeapSeconds;
    }

    /// <summary>Also ends the way back from a blow, which it may cut short.</summary>
    public void Conjure()
    {
        IsAway = false;
        Play("attack", then: "idle");
        Go(home, 0.42f, hop: 80);
    }

    public void Flinch()
    {
        if (isAsleep) return;
        if (!isTitan) Play("hit", speed: 1.3f, then: "idle");
        var shown = figure.Transform;
        Tweens.Kill(figure);
        Tweens.Value(figure, 1f, 0f, 0.25f, left =>
        {
            figure.Material = left > 0 ? Material.Flash(left * 0.8f) : Material.Normal;
            shown.LocalPosition = new((isTitan ? 24 : -24) * left, 0);
        });
    }

    /// <summary>
    /// At the side of the screen he lies a little farther in and behind his neighbour. If he is still on his way back from a blow, he goes
    /// to bed from there.
    /// </summary>
    /// <param name="seconds">What it takes him to get there.</param>
    public void LieDown(float seconds = 0.2f)
    {
        isAsleep = true;
        IsAimedAt = Gauge.IsShown = false;
        snore.SceneObject.Active = true;
        if (isTitan)
        {
            Play("sleep");
            body.Transform.TurnTo(-14, 0.6f).Eased(Ease.OutBounce);
            return;
        }

        var inwards = BedFromSide - (facing > 0 ? home.X : Units.DesignWidth - home.X);
        if (inwards > 0)
        {
            IsAway = false;
            Go(home + new Vector2(facing * inwards, 30), seconds, hop: 0);
        }

        figure.Mix = 0.3f;
        Play("sleep");
        blanket.SceneObject.Active = true;
        blanket.Scale = default;
        blanket.ScaleTo(1, 0.15f).After(0.2f);
        blanket.MoveLocal(BlanketSpot, 0.35f).From(BlanketSpot + new Vector2(0, 150)).Eased(Ease.OutBounce).After(0.2f);
    }

    public void StandUp()
    {
        if (!isAsleep) return;
        isAsleep = false;
        Gauge.IsShown = true;
        snore.SceneObject.Active = blanket.SceneObject.Active = false;
        Idle();
        Go(home, 0.35f, hop: 60);
    }

    public void Cheer() => Play("cheer");

    /// <summary>Like <see cref="Conjure"/>, it may cut short the way back from a blow.</summary>
    public void WanderOff()
    {
        IsAway = false;
        IsAimedAt = Gauge.IsShown = false;
        body.Transform.Scale *= new Vector2(-1, 1);
        Play("walk", speed: 1.5f);
        Go(home - new Vector2(facing * Offstage, 0), 1.2f, hop: 0);
    }

    public void Vanish()
    {
        snore.SceneObject.Active = touch.SceneObject.Active = false;
        Gauge.Destroy();
        body.FadeTo(0, 0.35f).Then(root.SceneObject.Destroy);
    }

    public void Animate()
    {
        Gauge.Animate();
        if (!isAsleep) return;
        var share = Time.Now / 1.6f % 1;
        snore.LocalPosition = new(facing * height * (-0.3f + (0.1f * share)), (height * (isTitan ? 0.9f : 0.55f)) + (40 * share));
        snore.Scale = new(Math.Min(1, 3 * MathF.Sin(share * MathF.PI)));
    }

    private void Return()
    {
        IsAway = false;
        Go(home, 0.22f, hop: 40).Then(() => figure.Speed = 1);
    }

    private void Idle()
    {
        if (!isAsleep && figure.Track(0).Move?.Name != "cheer") Play("idle");
    }

    private void Play(string move, float speed = 1, string? then = null)
    {
        if (figure.Data?.FindMove(move) is null) return;
        figure.Speed = speed;
        figure.Play(move, then: then);
    }

    private Tween Go(Vector2 to, float seconds, float hop)
    {
        var from = root.LocalPosition;
        Tweens.Kill(root);
        return Tweens.Value(root, 0f, 1f, seconds, share =>
        {
            root.LocalPosition = Vector2.Lerp(from, to, share);
            body.Transform.LocalPosition = new(0, hop * 4 * share * (1 - share));
        }).Eased(hop == 0 ? Ease.OutSine : Ease.Linear);
    }
}
