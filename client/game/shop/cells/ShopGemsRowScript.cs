namespace Tessaroon.Client;

/// <summary>Three packs side by side, or one and the offer of the season pass.</summary>
public sealed class ShopGemsRowScript : ShopCell
{
    [Child("Packs")] private readonly ShopGemsItemScript[] mItemList = null!;
    [Child("Pass")] private readonly BattlePassShopItem pass = null!;

    public void SetData(IReadOnlyList<ShopGemsItem> packs, int first, bool offersPass)
    {
        foreach (var (column, cell) in mItemList.Index())
        {
            if (first + column < packs.Count) cell.SetData(packs[first + column]);
            else cell.Hide();
        }

        if (offersPass) pass.SetData();
        else pass.Hide();
    }
}
