namespace Tessaroon.Client;

/// <summary>The pieces on the board for patches, by cell, as <see cref="BoardView"/> has put them. Row 0 is on top.</summary>
public sealed class SysModelHotProxy : Singleton<SysModelHotProxy>
{
    public SysModelHotProxy() => InitCellList();

    public int XLEN { get; set; } = Cells.Columns;
    public int YLEN { get; set; } = Cells.Rows;
    public List<MatchItemHotProxy?> cellList { get; private set; } = [];

    public void InitCellList() => cellList = [.. new MatchItemHotProxy?[XLEN * YLEN]];

    public MatchItemHotProxy? GetItem(int x, int y) => x < 0 || y < 0 || x >= XLEN || y >= YLEN ? null : cellList[x + (y * XLEN)];

    public void SaveItem(MatchItemHotProxy matchItemHot) => cellList[matchItemHot.OrderX + (matchItemHot.OrderY * XLEN)] = matchItemHot;

    /// <summary>The piece keeps its own type and level.</summary>
    public void SaveItem(int x, int y, int type, int level, MatchItemHotProxy item)
    {
        item.OrderX = x;
        item.OrderY = y;
        SaveItem(item);
    }

    /// <summary>Gives a piece its type and level, and puts it into its cell.</summary>
    public void AddItem((MatchItemHotProxy Piece, int Cell, Tile Tile) matchData)
    {
        var (piece, cell, tile) = matchData;
        var isColour = Board.IsColour(tile);

        // Lines and Crosses match nothing, so each has a type of its own.
        piece._Type = isColour ? (int)tile : -1 - piece.Transform.SiblingIndex;
        piece._type = (int)tile;
        piece.Level = isColour ? 1 : 2;
        SaveItem(cell % XLEN, cell / XLEN, piece._Type, piece.Level, piece);
    }
}
