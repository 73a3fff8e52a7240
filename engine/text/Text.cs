namespace Tessaroon.Engine;

/// <summary>Words in a rectangle, with mark-up. Its sizes are right at once; its picture follows in this frame or soon after.</summary>
public sealed partial class Text : Graphic, IPreferredSize
{
    private TextStyle? style;
    private float? fontSize;
    private Colour? colour, outlineColour;
    private TextLayout? layout;

    public string Value { get; set => SetMeasure(ref field, value ?? ""); } = "";

    /// <summary>Gives the size and the colours unless they were set to something else.</summary>
    public TextStyle Style
    {
        get => style ?? TextStyle.Default;
        set
        {
            style = value;
            fontSize = Own(fontSize, Style.Size);
            colour = Own(colour, Style.Colour);
            outlineColour = Own(outlineColour, Style.OutlineColour);
            Remeasure();
        }
    }

    public float FontSize { get => fontSize ?? Style.Size; set => SetMeasure(ref fontSize, Own(value, style?.Size)); }

    /// <summary>That of the letters, where no tag says otherwise. Its alpha fades the whole text, outline and pictures too.</summary>
    public override Colour Colour
    {
        get => colour ?? Style.Colour;
        set
        {
            if (value.WithAlpha(1) != Colour.WithAlpha(1)) Redraw();
            colour = Own(value, style?.Colour);
        }
    }

    public Colour OutlineColour
    {
        get => outlineColour ?? Style.OutlineColour;
        set => SetInk(ref outlineColour, Own(value, style?.OutlineColour));
    }

    public TextGradient? Gradient { get; set => SetInk(ref field, value); }

    /// <summary>Off, tags are shown as they are written.</summary>
    public bool Rich { get; set => SetMeasure(ref field, value); } = true;

    public Alignment Alignment { get; set => SetMeasure(ref field, value); } = Alignment.Centre;

    /// <summary>The most lines. With 1 the text breaks only where it says so; with 0 it wraps into as many as its height holds.</summary>
    public int Lines { get; set => SetMeasure(ref field, Math.Max(value, 0)); } = 1;

    public TextOverflow Overflow { get; set => SetMeasure(ref field, value); }

    /// <summary>A text that shrinks does not get smaller than this. It is cut off instead.</summary>
    public float SmallestSize { get; set => SetMeasure(ref field, value); } = 16;

    /// <summary>Added between lines, in hundredths of the font size.</summary>
    public float LineSpacing { get; set => SetMeasure(ref field, value); }

    /// <summary>Added after a written line break, in hundredths of the font size.</summary>
    public float ParagraphSpacing { get; set => SetMeasure(ref field, value); }

    /// <summary>Only so many characters show, each in the place that it has in the whole text. Tags do not count.</summary>
    public int VisibleCharacters { get; set => SetInk(ref field, Math.Max(value, 0)); } = int.MaxValue;

    /// <summary>Without the tags, in UTF-16 units.</summary>
    public int CharacterCount => Typesetter.Lay(Wanted).Text.Shown.Length;

    /// <summary>Of the longest line when nothing wraps or shrinks.</summary>
    public float PreferredWidth => MathF.Ceiling(Typesetter.Lay(Wanted).Size.X);

    /// <summary>A text that may take any number of lines would rather have them all than shrink.</summary>
    public float PreferredHeight => MathF.Ceiling((Lines == 0 ? (Room with { Overflow = TextOverflow.Spill }).Fit(Wanted) : Laid).Size.Y);

    /// <summary>The layout of the present settings, which the picture may lag behind.</summary>
    internal TextLayout Laid => IsRunning ? layout ??= Room.Fit(Wanted) : Room.Fit(Wanted);

    /// <summary>The upper left corner of <see cref="Laid"/> in local space.</summary>
    internal Vector2 Corner => TextWindow.CornerOf(Laid, ShiftedRect, Alignment);

    /// <summary>For a field, whose text must not turn around while it is typed.</summary>
    internal bool GoesByFirstLetter { get; set => SetMeasure(ref field, value); }

    private TextRoom Room => new(Transform.Size, Lines, Overflow, SmallestSize);

    private TextOrder Wanted => new(Value, Lettering.Limit(FontSize), Style.Weight, Lettering.Of(Style).OutlineShare)
    {
        ReadsTags = Rich,
        GoesByFirstLetter = GoesByFirstLetter,
        LineSpacing = LineSpacing,
        ParagraphSpacing = ParagraphSpacing,
        Side = Alignment.ToShares().X,
    };

    /// <summary>The id of the <c>&lt;link=id&gt;</c> under a point of the screen, or null.</summary>
    public string? LinkAt(Vector2 screenPoint) => Laid.LinkAt((Transform.ScreenToLocal(screenPoint) - Corner) * new Vector2(1, -1));

    protected override void OnResized()
    {
        layout = null;
        Redraw();
    }

    /// <summary>What equals the style's is not kept as the text's own, so that a copy still follows another style.</summary>
    private static T? Own<T>(T? value, T? ofStyle) where T : struct => Nullable.Equals(value, ofStyle) ? null : value;

    private void SetMeasure<T>(ref T setting, T value)
    {
        if (EqualityComparer<T>.Default.Equals(setting, value)) return;
        setting = value;
        Remeasure();
    }

    private void SetInk<T>(ref T setting, T value)
    {
        if (EqualityComparer<T>.Default.Equals(setting, value)) return;
        setting = value;
        Redraw();
    }

    private void Remeasure()
    {
        layout = null;
        Redraw();
        if (IsRunning) Layout.MarkDirty(Transform);
    }
}
