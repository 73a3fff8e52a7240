namespace Tessaroon.Client;

/// <summary>One price in a row of <see cref="CostCells"/>.</summary>
public sealed class CostCell : Component
{
    /// <summary>A plain picture for a resource, a <see cref="RewardFace"/> for an item.</summary>
    [Child("Icon")] public readonly SceneObject Icon = null!;

    [Child("Num")] private readonly Text amount = null!;

    public void Write(string words, bool isEnough)
    {
        amount.Value = words;
        amount.Colour = isEnough ? UIColor.green1 : UIColor.red3;
    }
}
