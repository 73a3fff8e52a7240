namespace Tessaroon.Client;

/// <summary>An item of the bag, which sparkles from three stars on.</summary>
public sealed class MatetialUIItem : UIItem
{
    [Child("Rect_Efeect1/Rect_Effect")] private readonly SceneObject sparkle = null!;

    [Uncalled]
    public int ItemId => Id;

    public void FillData(int itemId, long num, bool showEffect)
    {
        Fill(RootType.ITEM, itemId, num, showEffect, num);
        sparkle.Active = Look?.Stars > 2;
    }
}
