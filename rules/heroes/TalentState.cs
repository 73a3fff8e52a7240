namespace Tessaroon.Rules;

/// <summary>Where one cell of a talent tree stands for a hero.</summary>
/// <param name="IsReached">It has no prerequisite, or one of its two is learned.</param>
/// <param name="IsExcluded">The other cell of its row is learned.</param>
public readonly record struct TalentState(bool IsLearned, bool IsReached, bool IsExcluded)
{
    public bool IsLearnable => !IsLearned && IsReached && !IsExcluded;

    public static TalentState Of(ConfTalentGrid cell, IReadOnlyCollection<int> learned) => new(
        IsLearned: learned.Contains(cell.sn),
        IsReached: cell.requirePosId1 < 1 || learned.Contains(cell.requirePosId1) || learned.Contains(cell.requirePosId2),
        IsExcluded: cell.column != 0 && learned.Contains(OppositeOf(cell.talentGridId, cell.row, cell.column)));

    /// <summary>The tree, the row in two digits and the column, joined.</summary>
    public static int CellId(int tree, int row, int column) => (tree * 1000) + (row * 10) + column;

    /// <summary>0 for a cell in the middle.</summary>
    public static int OppositeOf(int tree, int row, int column) => column switch
    {
        0 => 0,
        1 => CellId(tree, row, 2),
        _ => CellId(tree, row, 1),
    };
}
