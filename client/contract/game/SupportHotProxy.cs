namespace Tessaroon.Client;

/// <summary>Finds out with which neighbour a piece makes a match, and which pieces belong to it.</summary>
public sealed class SupportHotProxy
{
    private readonly List<MatchItemHotProxy> listCol = [], listRow = [];

    public static IReadOnlyList<(int X, int Y)> aroundList { get; } = [(0, 1), (0, -1), (1, 0), (-1, 0)];

    /// <summary>Of the last move found: the run in the column, the piece that gives way, and the run in the row.</summary>
    public List<MatchItemHotProxy> NeiObjOld { get; private set; } = [];

    private static SysModelHotProxy Grid => SysModelHotProxy.Instance;

    public MatchItemHotProxy? MoveChecker(int x, int y) => Grid.GetItem(x, y) is not { } piece
        ? null
        : aroundList.Select(step => Grid.GetItem(x + step.X, y + step.Y))
            .FirstOrDefault(other => other is not null && CanMove(piece, other));

    /// <summary>Whether <paramref name="obj"/> makes a match in the cell of <paramref name="item"/>.</summary>
    public bool CanMove(MatchItemHotProxy obj, MatchItemHotProxy item)
    {
        obj.GetColl(item.OrderX, item.OrderY, obj._Type, null, listCol);
        obj.GetRow(item.OrderX, item.OrderY, obj._Type, null, listRow);
        listCol.Add(item);
        listCol.AddRange(listRow);
        if (listCol.Count < 3) return false;
        NeiObjOld = [.. listCol];
        return true;
    }

    /// <summary>The first piece that can still be swapped into a match; null if no swap is left.</summary>
    public MatchItemHotProxy? IsNoMoreMove() =>
        Grid.cellList.Find(piece => piece is not null && MoveChecker(piece.OrderX, piece.OrderY) is not null);
}
