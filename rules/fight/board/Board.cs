using static Tessaroon.Rules.Cells;

namespace Tessaroon.Rules;

/// <summary>The tokens of a fight: which of them form lines, and what falls into the gaps.</summary>
public sealed class Board
{
    public const int Colours = 5;

    private const int ShortestLine = 3;

    private readonly Tile[] tiles = new Tile[All];
    private readonly FightDice dice;
    private readonly int[] weights;
    private readonly int weightSum;

    /// <param name="weights">How often each colour comes. With fewer than three colours no board could rest, so all come alike.</param>
    public Board(int seed, IReadOnlyList<int> weights)
    {
        var areUsable = weights.Count == Colours && weights.All(each => each is >= 0 and <= 1000) && weights.Count(each => each > 0) >= 3;
        this.weights = areUsable ? [.. weights] : [1, 1, 1, 1, 1];
        weightSum = this.weights.Sum();
        dice = new(seed);
        Deal();
    }

    public Tile this[int cell] => tiles[cell];

    /// <summary>Whether a swap or a tap is possible.</summary>
    public bool HasMove => !Specials.IsEmpty || Swaps().Any();

    public Cells Specials => Holding(Tile.Line) | Holding(Tile.Cross);

    public static bool IsColour(Tile tile) => tile is >= Tile.Ember and <= Tile.Sunny;

    public Tile[] ToArray() => [.. tiles];

    /// <summary>Replaces the tokens, to set up a situation.</summary>
    public void Lay(IReadOnlyList<Tile> laid)
    {
        for (var cell = 0; cell < All; cell++) tiles[cell] = laid[cell];
    }

    public Cells Holding(Tile tile)
    {
        var found = default(Cells);
        for (var cell = 0; cell < All; cell++)
        {
            if (tiles[cell] == tile) found |= Of(cell);
        }

        return found;
    }

    /// <summary>The cells that a swap would bring into lines; none if the tokens would swing back.</summary>
    public Cells LinesAfterSwap(int a, int b)
    {
        if (!AreNeighbours(a, b)) return default;
        Swap(a, b);
        var lines = LinesThrough(a) | LinesThrough(b);
        Swap(a, b);
        return lines;
    }

    /// <summary>All swaps that make a line, from the bottom of the board upwards.</summary>
    public IEnumerable<(int From, int To, Cells Lines)> Swaps()
    {
        for (var cell = All - 1; cell > 0; cell--)
        {
            if (LinesAfterSwap(cell, cell - 1) is { IsEmpty: false } sideways) yield return (cell, cell - 1, sideways);
            if (LinesAfterSwap(cell, cell - Columns) is { IsEmpty: false } upwards) yield return (cell, cell - Columns, upwards);
        }
    }

    internal void Swap(int a, int b) => (tiles[a], tiles[b]) = (tiles[b], tiles[a]);

    /// <summary>Fills the board anew, without a line and with at least one move.</summary>
    internal void Deal()
    {
        do
        {
            Array.Clear(tiles);
            for (var place = 0; place < All; place++)
            {
                var cell = (place / Rows) + (place % Rows * Columns);
                do tiles[cell] = Draw();
                while (!LinesThrough(cell).IsEmpty);
            }
        }
        while (!HasMove);
    }

    /// <summary>Clears all lines at once. Returns null if there is none.</summary>
    /// <param name="moved">Where the swapped tokens went: a Line or Cross that they make stays there.</param>
    internal Clearing? ClearLines(Cells moved)
    {
        var cleared = default(Cells);
        var made = new List<(int, Tile)>();
        for (var cell = 0; cell < All; cell++)
        {
            if (cleared.Has(cell) || GroupAt(cell) is not { IsEmpty: false } group) continue;
            cleared |= group;
            if (group.Count > ShortestLine) made.Add((PlaceOfSpecial(group, moved), group.Count == 4 ? Tile.Line : Tile.Cross));
        }

        return cleared.IsEmpty ? null : Clear(cleared, made);
    }

    /// <summary>Sets off a Line or Cross, and all others in its way.</summary>
    internal Clearing SetOff(int special)
    {
        var cleared = Of(special);
        var waiting = Of(special);
        var specials = Specials;
        while (!waiting.IsEmpty)
        {
            var cell = waiting.First;
            var reach = tiles[cell] == Tile.Cross ? RowOf(cell) | ColumnOf(cell) : RowOf(cell);
            waiting = (waiting - Of(cell)) | ((reach - cleared) & specials);
            cleared |= reach;
        }

        return Clear(cleared, []);
    }

    private static int PlaceOfSpecial(Cells group, Cells moved)
    {
        if ((group & moved) is { IsEmpty: false } touched) return touched.First;
        for (var skipped = group.Count / 2; skipped > 0; skipped--) group -= Of(group.First);
        return group.First;
    }

    private Clearing Clear(Cells cleared, List<(int Cell, Tile Tile)> made)
    {
        var before = ToArray();
        foreach (var cell in cleared) tiles[cell] = Tile.None;
        foreach (var (cell, tile) in made) tiles[cell] = tile;
        for (var column = 0; column < Columns; column++) Fill(column);
        return new(before, cleared, made, ToArray());
    }

    private void Fill(int column)
    {
        var gap = column + All - Columns;
        for (var cell = gap; cell >= 0; cell -= Columns)
        {
            if (tiles[cell] == Tile.None) continue;
            tiles[gap] = tiles[cell];
            gap -= Columns;
        }

        for (var cell = column; cell <= gap; cell += Columns) tiles[cell] = Draw();
    }

    private Tile Draw()
    {
        var roll = dice.Below(weightSum);
        var colour = 0;
        while (roll >= weights[colour]) roll -= weights[colour++];
        return (Tile)(colour + 1);
    }

    // Lines that share a token are one group.
    private Cells GroupAt(int cell)
    {
        var group = LinesThrough(cell);
        for (var seen = Of(cell); group - seen is { IsEmpty: false } unseen; seen |= Of(unseen.First)) group |= LinesThrough(unseen.First);

        return group;
    }

    private Cells LinesThrough(int cell) =>
        IsColour(tiles[cell]) ? LineAlong(cell, 1, RowOf(cell)) | LineAlong(cell, Columns, ColumnOf(cell)) : default;

    private Cells LineAlong(int cell, int step, Cells track)
    {
        var run = Of(cell);
        for (var next = cell + step; Continues(next); next += step) run |= Of(next);
        for (var next = cell - step; Continues(next); next -= step) run |= Of(next);
        return run.Count >= ShortestLine ? run : default;

        bool Continues(int next) => Exists(next) && track.Has(next) && tiles[next] == tiles[cell];
    }
}
