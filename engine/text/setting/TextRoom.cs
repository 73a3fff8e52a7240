namespace Tessaroon.Engine;

/// <summary>The room that a text has, and what it does to fit in.</summary>
/// <param name="Lines">The most lines; 1 never wraps, and 0 leaves it to the height.</param>
/// <param name="SmallestSize">Of a text that shrinks.</param>
internal readonly record struct TextRoom(Vector2 Size, int Lines, TextOverflow Overflow, float SmallestSize)
{
    /// <summary>Sizes that went through a layout come back a hair smaller.</summary>
    private const float Slack = 0.01f;

    public TextLayout Fit(TextOrder order)
    {
        var full = Lay(order);
        if (Overflow == TextOverflow.Spill || Holds(full)) return full;

        if (Overflow == TextOverflow.Shrink && order.Size > SmallestSize)
        {
            // In whole steps, so that texts which have to shrink about as much look alike.
            var tooFew = 0;
            var enough = (int)MathF.Ceiling(order.Size - SmallestSize);

            // On one line the width tells how many steps it takes, give or take one. Otherwise the search halves what is left.
            var steps = Math.Clamp(Lines == 1 ? (int)(order.Size * (1 - Size.X / full.Size.X)) + 1 : enough / 4, 1, enough);
            for (var first = true; enough - tooFew > 1; first = false)
            {
                var holds = Holds(Lay(Shrunk(order, steps)));
                if (holds) enough = steps;
                else tooFew = steps;
                if (!first || Lines != 1) steps = (tooFew + enough) / 2;
                else if (holds) steps--;
                else steps++;
            }
            order = Shrunk(order, enough);
            full = Lay(order);
            if (Holds(full)) return full;
        }

        var lines = Lines > 0 ? Lines : Math.Max(1, CountLinesWithin(full));
        return Typesetter.Lay(order with { Width = Math.Max(Size.X, 1) + Slack, CutAfter = lines });
    }

    private TextOrder Shrunk(TextOrder order, int steps) =>
        order with { Scale = Math.Max(order.Size - steps, SmallestSize) / order.Size };

    /// <summary>Most texts need no wrapping, and then their layout is the same at every width.</summary>
    private TextLayout Lay(TextOrder order)
    {
        var free = Typesetter.Lay(order);
        if (free.Size.X <= Size.X + Slack || (Lines == 1 && !HasSpareBlanks(free))) return free;
        var wrapped = Typesetter.Lay(order with { Width = Math.Max(Size.X, 1) + Slack });
        return Lines == 1 && wrapped.Lines.Length > free.Lines.Length ? free : wrapped;
    }

    /// <summary>Blanks at the end of its only line are no reason to shrink a text. A field, which spills, scrolls through them.</summary>
    private bool HasSpareBlanks(TextLayout free) =>
        Overflow != TextOverflow.Spill && free.Lines.Any(line => LineBreaks.EndOfInk(free.Text.Shown, line.Start, line.End) < line.End);

    private bool Holds(TextLayout layout) => Lines switch
    {
        1 => layout.Size.X <= Size.X + Slack,
        > 1 => layout.Lines.Length <= Lines && !layout.BreaksWord,
        _ => layout.Lines.Length == 1 || layout.Size.Y <= Size.Y + Slack,
    };

    private int CountLinesWithin(TextLayout layout)
    {
        var height = Size.Y + Slack;
        return layout.Lines.Count(line => line.Bottom <= height);
    }
}
