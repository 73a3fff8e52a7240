/*
 * Collects the pieces of one type around a cell, as seen by a piece that might move there. The
 * four directions go through Walk. A row or column is two opposite runs, put together either by
 * Line, which refills the caller's list, or by Join, which returns a new one. The cell itself is
 * not in the result, so two pieces are enough: the one that moves in makes the third.
 */
namespace Tessaroon.Client;

public sealed partial class MatchItemHotProxy
{
    public bool Checked { get; set; }
    public bool IsRealChange { get; set; } = true;

    /// <summary>
    /// The overloads with a list append to it and keep what it already holds.
    /// </summary>
    public void GetLeft(int x, int y, int type, List<MatchItemHotProxy> list) => Walk(x, y, -1, 0, type, list);

    public void GetRight(int x, int y, int type, List<MatchItemHotProxy> list) => Walk(x, y, 1, 0, type, list);

    /// <summary>
    /// Up is the direction of falling y.
    /// </summary>
    public void GetTop(int x, int y, int type, List<MatchItemHotProxy> list) => Walk(x, y, 0, -1, type, list);

    public void GetBot(int x, int y, int type, List<MatchItemHotProxy> list) => Walk(x, y, 0, 1, type, list);

    /// <summary>
    /// The casts cut off fractions: 2.9 becomes column 2.
    /// </summary>
    public List<MatchItemHotProxy> GetLeft(Vector2 pos, int type) => Walk((int)pos.X, (int)pos.Y, -1, 0, type, []);

    public List<MatchItemHotProxy> GetRight(Vector2 pos, int type) => Walk((int)pos.X, (int)pos.Y, 1, 0, type, []);

    public List<MatchItemHotProxy> GetTop(Vector2 pos, int type) => Walk((int)pos.X, (int)pos.Y, 0, -1, type, []);

    public List<MatchItemHotProxy> GetBot(Vector2 pos, int type) => Walk((int)pos.X, (int)pos.Y, 0, 1, type, []);

    /// <summary>Both runs and then the bonus, if they make a line with the cell; else the list is left empty.</summary>
    public void GetRow(int x, int y, int type, MatchItemHotProxy? bonus, List<MatchItemHotProxy> list) =>
        Line(x, y, 1, 0, type, bonus, list);

    public void GetColl(int x, int y, int type, MatchItemHotProxy? bonus, List<MatchItemHotProxy> list) =>
        Line(x, y, 0, 1, type, bonus, list);

    /// <summary>The same with the bonus between the runs.</summary>
    public List<MatchItemHotProxy> GetRow(Vector2 p, int type, MatchItemHotProxy? bonus) =>
        Join(GetLeft(p, type), bonus, GetRight(p, type));

    public List<MatchItemHotProxy> GetColl(Vector2 p, int type, MatchItemHotProxy? bonus) => Join(GetTop(p, type), bonus, GetBot(p, type));

    private static List<MatchItemHotProxy> Join(List<MatchItemHotProxy> before, MatchItemHotProxy? bonus, List<MatchItemHotProxy> after)
    {
        // One piece before and one after make 2 and pass; one and none give an empty list. The
        // bonus does not count towards the two.
        if (before.Count + after.Count < 2) return [];
        return bonus is null ? [.. before, .. after] : [.. before, bonus, .. after];
    }

    private void Line(int x, int y, int stepX, int stepY, int type, MatchItemHotProxy? bonus, List<MatchItemHotProxy> list)
    {
        // Walk only appends, so old entries would otherwise count towards the two that are needed
        // below.
        list.Clear();
        Walk(x, y, -stepX, -stepY, type, list);
        Walk(x, y, stepX, stepY, type, list);
        if (list.Count < 2) list.Clear();
        else if (bonus is not null) list.Add(bonus);
    }

    // The walk ends at this piece's own column or row, which keeps it out of the lines that it would make in its new cell.
    private List<MatchItemHotProxy> Walk(int x, int y, int stepX, int stepY, int type, List<MatchItemHotProxy> list)
    {
        while (true)
        {
            // The step comes before the look, so the starting cell is not tested or added.
            x += stepX;
            y += stepY;
            // For a piece in column 3, a walk to the right from column 2 reaches 3 at once and
            // ends. Otherwise it ends at another type or where GetItem gives null, and so relies
            // on null beyond the edge of the grid.
            var isOwnTrack = stepX != 0 ? x == OrderX : y == OrderY;
            if (isOwnTrack || sysModel.GetItem(x, y) is not { } piece || piece._Type != type) return list;
            list.Add(piece);
        }
    }
}
