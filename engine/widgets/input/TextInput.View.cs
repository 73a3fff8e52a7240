/*
 * Turns the state of the field into what its label shows, and pointer events into caret, selection
 * and scrolling. A change of text, draft or setting goes through Show, which drops the cached
 * stops and, while the field runs, fills the label and hangs DrawMarks under it. Caret moves and
 * Show both end in CaretMoved, which only marks the scroll position as stale; OnLateFrame then
 * scrolls, once per change of caret or box.
 */
namespace Tessaroon.Engine;

public sealed partial class TextInput : IDragReceiver, IScrollReceiver
{
    private static readonly Colour SelectionColour = Colour.Parse("#3D9BF066");
    private const float CaretWidth = 4, DraftLineWidth = 3, BlinkSeconds = 0.53f;

    private float caretMovedAt;

    /// <summary>The box that the label was last scrolled for; none after a change.</summary>
    private Vector2? scrolledSize;

    /// <summary>
    /// The stops are built from the value with the draft inserted at the caret, so the draft's own
    /// caret is added before the lookup.
    /// </summary>
    private int ShownCaret => Stops.ToShown(caret + draft.Caret);

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        if (!HasFocus || IsComposing || pointer == outdatedPress || pointer.Button != PointerButton.Primary) return;
        var place = PlaceAt(pointer.Position);
        // One click places the caret, or with Shift extends from the old anchor; two take the
        // word, three or more the whole text.
        var (from, to) = pointer.ClickCount switch
        {
            1 => ((Input.Modifiers & KeyModifiers.Shift) != 0 ? anchor : place, place),
            2 => Stops.WordAt(place),
            _ => (0, value.Length),
        };
        Select(from, to);
        pointer.DragsAtOnce = !pointer.IsTouch && pointer.ClickCount == 1;
    }

    /// <summary>A finger that goes up or down means the list that the field lies in.</summary>
    public bool WantsDrag(PointerEvent pointer) => HasFocus && (!pointer.IsTouch || MultiLine || pointer.DragAxis == Axis.Horizontal);

    public void OnDrag(PointerEvent pointer)
    {
        if (HasFocus && !IsComposing && pointer != outdatedPress) Select(anchor, PlaceAt(pointer.Position));
    }

    public void OnScroll(PointerEvent pointer)
    {
        if (Label is { } label && label.Laid.Size.Y > label.Transform.Height && MultiLine)
            ScrollTo(label, label.Shift - new Vector2(0, pointer.Wheel.Y * label.FontSize * Fonts.LineHeight));
        else
            Pointer.SendToNearest(Transform.Parent?.SceneObject, PointerEventKind.Scroll, pointer);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Show();
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        Rest();
    }

    /// <summary>Not at each key: the label may get its size only later in the frame.</summary>
    protected override void OnLateFrame()
    {
        // After CaretMoved scrolledSize is null, which equals no size, so the next late frame gets
        // past this line; a resized box does too.
        if (Label is not { } label || label.Transform.Size == scrolledSize) return;
        scrolledSize = label.Transform.Size;
        if (!HasFocus)
        {
            ScrollToStart(label);
            return;
        }

        var box = label.Transform.Rect;
        var seen = CaretRect(label);
        // Moves only by what sticks out. With a box from 0 to 200 and a caret from 206 to 210, the
        // first term is 0 and the second -10; a caret inside gives 0 for both.
        ScrollTo(label, label.Shift + Vector2.Max(box.Min - seen.Min, default) + Vector2.Min(box.Max - seen.Max, default));
    }

    /// <summary>No farther than the text reaches, and not at all along a side on which it fits.</summary>
    private static void ScrollTo(Text label, Vector2 shift)
    {
        var hidden = Vector2.Max(label.Laid.Size - label.Transform.Size, default) * new Vector2(1, label.Lines == 1 ? 0 : 1);
        var shares = label.Alignment.ToShares();
        // With 100 hidden, a share of 0 allows shifts from -100 to 0, and a share of 0.5 from -50
        // to 50.
        label.Shift = Vector2.Clamp(shift, hidden * (shares - Vector2.One), hidden * shares);
    }

    /// <summary>Which side that is depends on the direction of the text.</summary>
    private static void ScrollToStart(Text label) =>
        ScrollTo(label, new(label.Laid.Lines[0].IsRightToLeft ? float.MinValue : float.MaxValue, float.MinValue));

    private int PlaceAt(Vector2 screenPoint)
    {
        if (Label is not { } label) return value.Length;
        // Layout places count from the label's corner with y going down, while label space has y
        // going up, hence the minus below.
        var point = label.Transform.ScreenToLocal(screenPoint) - label.Corner;
        return Stops.Nearest(label.Laid, label.Laid.LineAt(-point.Y), point.X);
    }

    private void CaretMoved()
    {
        // MoveByLine sets this again after its own move, so only other moves forget the column.
        wantedX = null;
        caretMovedAt = Time.Unscaled;
        scrolledSize = null;
    }

    /// <summary>A field that is left shows its text from the start.</summary>
    private void Rest()
    {
        draft = ("", 0);
        anchor = caret;
        Show();
        if (Label is { IsRunning: true } label) ScrollToStart(label);
    }

    private void SetShown<T>(ref T setting, T value)
    {
        if (EqualityComparer<T>.Default.Equals(setting, value)) return;
        setting = value;
        Show();
    }

    private void Show()
    {
        // Comes before the check for running, since Stops is also read while the field is not;
        // OnEnable calls Show again for the rest.
        stops = null;
        if (!IsRunning) return;
        CaretMoved();
        // A draft is already visible in the label although the value is still empty.
        Placeholder?.Enabled = value == "" && !IsComposing;
        if (Label is not { } label) return;
        label.Value = Stops.Written;
        label.Rich = Rich && !Password;
        label.Lines = MultiLine ? 0 : 1;
        label.Overflow = TextOverflow.Spill;
        label.GoesByFirstLetter = true;
        label.Underlay = DrawMarks;
    }

    private void DrawMarks(Text label, Brush brush)
    {
        // A label that was replaced still has this method as its underlay, and must draw nothing.
        if (!HasFocus || label != Label) return;
        // Lit for the first 0.53 seconds after a move, dark for the next: at 0.6 the quotient is
        // 1, at 1.2 it is 2 and lit again.
        var isLit = (int)((Time.Unscaled - caretMovedAt) / BlinkSeconds) % 2 == 0;
        if (IsComposing) DrawStretch(label, brush, caret, caret + draft.Text.Length, label.Colour.WithAlpha(1), DraftLineWidth);
        if (caret != anchor) DrawStretch(label, brush, SelectionStart, SelectionEnd, SelectionColour, float.PositiveInfinity);
        else if (IsWritable && isLit) label.Put(brush, null, CaretRect(label, keptInside: true), label.Colour.WithAlpha(1));
    }

    private void DrawStretch(Text label, Brush brush, int from, int to, Colour colour, float height)
    {
        var layout = label.Laid;
        var corner = label.Corner;
        from = Stops.ToShown(from);
        to = Stops.ToShown(to);
        foreach (var line in layout.Lines)
        {
            // Character by character, since in mixed directions what is one stretch in the text is several on the screen.
            var index = Math.Max(from, line.Start);
            var end = Math.Min(to, line.End);
            while (index < end)
            {
                var (left, right) = layout.SidesOf(index, line);
                for (index++; index < end; index++)
                {
                    var next = layout.SidesOf(index, line);
                    // A gap of more than 1 ends the rectangle. The index stays on the character
                    // that broke it, so the outer loop starts the next one there.
                    if (next.Left > right + 1 || next.Right < left - 1) break;
                    left = Math.Min(left, next.Left);
                    right = Math.Max(right, next.Right);
                }

                // The rectangle grows up from the line's bottom, so a height of 3 underlines and
                // an infinite one is cut to the full line.
                var area = new Rect(corner.X + left, corner.Y - line.Bottom, right - left, Math.Min(height, line.Bottom - line.Top));
                label.Put(brush, null, area, colour);
            }
        }
    }

    /// <summary>In the label's space.</summary>
    private Rect CaretRect(Text label, bool keptInside = false)
    {
        var layout = label.Laid;
        var box = label.Transform.Rect;
        var line = layout.Lines[layout.LineOf(ShownCaret)];
        var x = label.Corner.X + layout.CaretX(ShownCaret, line) - CaretWidth / 2;
        // Only for drawing: OnLateFrame needs the true place, or it would never see the caret
        // outside. In a box narrower than the caret the left edge wins.
        if (keptInside) x = Math.Max(Math.Min(x, box.Max.X - CaretWidth), box.Min.X);
        return new(x, label.Corner.Y - line.Bottom, CaretWidth, line.Bottom - line.Top);
    }
}
