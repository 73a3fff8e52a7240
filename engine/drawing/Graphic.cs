namespace Tessaroon.Engine;

/// <summary>Anything that is seen: a picture, a text, a figure, particles. An object shows one.</summary>
public abstract class Graphic : Component
{
    private float fadeFrom = 1, fadeTo = 1, fadeSeconds;
    private double fadeStart;

    public virtual Colour Colour { get; set; } = Colour.White;

    /// <summary>Whether it catches the pointer, seen or not.</summary>
    public bool Touchable { get; set; }

    /// <summary>How far beyond its rectangle it still catches the pointer: a small button must not be hard to hit.</summary>
    public Edges TouchMargin { get; set; }

    public Material Material { get; set; }

    /// <summary>A sorting order of its own, in the number space of the canvases. Without one it goes with its canvas.</summary>
    public int? Order { get; set; }

    /// <summary>Where <see cref="CrossFadeAlpha"/> has got to. It is a factor of its own, beside the alpha of the colour.</summary>
    public float FadeAlpha =>
        fadeSeconds <= 0 ? fadeTo : float.Lerp(fadeFrom, fadeTo, (float)Math.Min((Time.ExactUnscaled - fadeStart) / fadeSeconds, 1));

    internal bool HasFailedToDraw { get; set; }
    internal bool HasFailedToHit { get; set; }

    /// <summary>Fades evenly whatever the time scale is, or with no seconds at once.</summary>
    public void CrossFadeAlpha(float alpha, float seconds = 0)
    {
        fadeFrom = FadeAlpha;
        fadeTo = alpha;
        fadeSeconds = seconds;
        fadeStart = Time.ExactUnscaled;
    }

    /// <summary>Whether a point in the object's own space is on the graphic.</summary>
    public virtual bool Hits(Vector2 local) => Transform.Rect.Outset(TouchMargin).Contains(local);

    /// <summary>Called every frame, and twice for a shadow or a mask: it must neither change the tree nor allocate.</summary>
    public abstract void Draw(Brush brush);
}
