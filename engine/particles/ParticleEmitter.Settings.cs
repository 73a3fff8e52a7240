namespace Tessaroon.Engine;

// Lengths are in the emitter's own units. An effect is authored in world units, under a root that is scaled by 192.
public sealed partial class ParticleEmitter
{
    /// <summary>The seconds of one round, in which particles are born.</summary>
    public float Duration { get; set => field = Math.Max(value, 0.01f); } = 1;

    public bool Loops { get; set; }

    /// <summary>Seconds before the first round.</summary>
    public float Delay { get; set; }

    /// <summary>Starts as if it had been playing for these seconds, so that a fire is never seen being lit.</summary>
    public float HeadStart { get; set; }

    /// <summary>With a seed, every play looks the same.</summary>
    public int? Seed { get; set; }

    /// <summary>While off, the rounds go by without births.</summary>
    public bool Emits { get; set; } = true;

    /// <summary>Births a second.</summary>
    public float Rate { get; set; }

    public Bursts? Bursts { get; set; }
    public int MaxParticles { get; set; } = 200;

    public EmitterShape Shape { get; set; }

    /// <summary>Width and height of the place of birth, around the pivot.</summary>
    public Vector2 Area { get; set; }

    /// <summary>The degrees in which particles set out: 0 is to the right, 90 up.</summary>
    public FloatRange Direction { get; set; } = new(0, 360);

    /// <summary>Particles set out away from the middle of the area instead; with a negative speed, towards it.</summary>
    public bool Outwards { get; set; }

    public FloatRange Lifetime { get; set; } = 1;
    public FloatRange Speed { get; set; }
    public FloatRange Size { get; set; } = 1;
    public FloatRange Rotation { get; set; }

    /// <summary>Degrees a second.</summary>
    public FloatRange Spin { get; set; }

    public Colour StartColour { get; set; } = Colour.White;

    /// <summary>Each particle draws a tint from this curve, between 0 and 1.</summary>
    public ColourCurve? Palette { get; set; }

    /// <summary>The downward speed gained in a second; negative rises.</summary>
    public float Gravity { get; set; }

    /// <summary>How fast speed is lost: at 1, about two thirds of it in a second.</summary>
    public float Drag { get; set; }

    /// <summary>How far particles swing to each side as they go.</summary>
    public float Sway { get; set; }

    /// <summary>Turns the top of the picture into the direction of flight.</summary>
    public bool FacesTravel { get; set; }

    /// <summary>A factor from birth (0) to death (1), like the two curves below.</summary>
    public Curve? SizeOverLife { get; set; }

    public Curve? AlphaOverLife { get; set; }
    public ColourCurve? ColourOverLife { get; set; }

    /// <summary>The picture of all particles, unless there is a film.</summary>
    public Sprite? Sprite { get; set; }

    public Sprite[] Film { get; set; } = [];
    public FilmPlay FilmPlay { get; set; }
    public float FrameRate { get; set; } = 12;

    /// <summary>Particles live in this object's space once they are born, so a moving emitter leaves a trail. Null for its own.</summary>
    public Transform? Space { get; set; }

    /// <summary>Nothing is drawn outside these bounds, given in world units.</summary>
    public Rect? ClipBounds { get; set; }
}
