namespace Tessaroon.Client;

/// <summary>An award cell as wide as its own rectangle, with the count in its corner, or below it if the rectangle is higher than wide.</summary>
public sealed class PrizeCell : ShopCell
{
    private const int PictureOnly = 4;
    private const float FaceSize = 150, FaceAboveMiddle = 21;

    [Child("AwardItem")] private readonly AwardItemScript1 award = null!;
    [Child("Amount")] private readonly Text amount = null!;

    /// <summary>A reward of kind 0 hides the cell.</summary>
    public void Show(int kind, int id, int count)
    {
        SceneObject.Active = kind != 0;
        if (kind == 0) return;
        var scale = Transform.Width / FaceSize;
        award.SetData(kind, id, count, weight: 0, scale, PictureOnly);
        var below = Transform.Height - Transform.Width;
        award.Transform.AnchoredPosition = new(0, (below / 2) - (FaceAboveMiddle * scale));
        amount.Alignment = below > 0 ? Alignment.Centre : Alignment.Right;
        amount.Value = (RootType)kind == RootType.HEADICON ? "" : $"x{NumHelper.ToBoxNumberString(count)}";
    }
}
