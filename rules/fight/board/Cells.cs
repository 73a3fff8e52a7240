using System.Numerics;

namespace Tessaroon.Rules;

/// <summary>A set of cells of the board, one bit each. A cell is x + 7 y, and row 0 is on top.</summary>
public readonly record struct Cells(ulong Bits)
{
    public const int Columns = 7, Rows = 5, All = Columns * Rows;

    private const ulong TopRow = (1UL << Columns) - 1;
    private const ulong LeftColumn = ((1UL << All) - 1) / TopRow;

    public int Count => BitOperations.PopCount(Bits);

    public bool IsEmpty => Bits == 0;

    public int First => BitOperations.TrailingZeroCount(Bits);

    public static Cells operator |(Cells a, Cells b) => new(a.Bits | b.Bits);

    public static Cells operator &(Cells a, Cells b) => new(a.Bits & b.Bits);

    public static Cells operator -(Cells a, Cells b) => new(a.Bits & ~b.Bits);

    public static Cells Of(int cell) => new(1UL << cell);

    public static Cells RowOf(int cell) => new(TopRow << (cell / Columns * Columns));

    public static Cells ColumnOf(int cell) => new(LeftColumn << (cell % Columns));

    public static bool Exists(int cell) => cell is >= 0 and < All;

    public static bool AreNeighbours(int a, int b) =>
        Exists(a) && Exists(b) && Math.Abs((a % Columns) - (b % Columns)) + Math.Abs((a / Columns) - (b / Columns)) == 1;

    public bool Has(int cell) => (Bits & (1UL << cell)) != 0;

    public Walker GetEnumerator() => new(Bits);

    /// <summary>Goes through the cells in rising order.</summary>
    public struct Walker(ulong left)
    {
        public int Current { get; private set; }

        public bool MoveNext()
        {
            if (left == 0) return false;
            Current = BitOperations.TrailingZeroCount(left);
            left &= left - 1;
            return true;
        }
    }
}
