using System.Diagnostics.CodeAnalysis;

namespace Tessaroon.Client;

/// <summary>The layout of one talent tree: which columns each row has.</summary>
public sealed class TalentTreeData(int id)
{
    public int treeId => id;

    public Dictionary<int, List<int>> treeRowDict { get; } = [];

    public void SetNode(int row, int column)
    {
        treeRowDict.TryAdd(row, []);
        treeRowDict[row].Add(column);
    }

    [Uncalled]
    public List<int>? GetTreeRowNodeList(int row) => treeRowDict.GetValueOrDefault(row);

    public bool GetTreeRowNodeList(int row, [NotNullWhen(true)] out List<int>? list) => treeRowDict.TryGetValue(row, out list);
}
