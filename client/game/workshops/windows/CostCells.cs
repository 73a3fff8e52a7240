namespace Tessaroon.Client;

/// <summary>A row of prices, each green if the ledger has that much and red if not. Its first child is the pattern of the cells.</summary>
public sealed class CostCells : Component
{
    private IReadOnlyList<(int Id, long Owned)> shownItems = [];

    public void ShowResources(IReadOnlyList<Portion> resources, WorkshopLedger ledger)
    {
        foreach (var (cell, (id, amount)) in Cells(resources.Count).Zip(resources))
        {
            var row = ConfGameResource.Get(id);
            cell.Icon.Get<Image>().SetSprite(IconType.Token, row?.resIcon);
            cell.Write(NumHelper.ToNumberString(amount), ledger.GetRemainTokenNum(row?.resType ?? "") >= amount);
        }
    }

    public void ShowItems(IReadOnlyList<Portion> items, WorkshopLedger ledger)
    {
        shownItems = [.. items.Select(item => (item.Id, ledger.GetRemainItemNum(item.Id)))];
        foreach (var (cell, (id, count)) in Cells(items.Count).Zip(items))
        {
            var owned = ledger.GetRemainItemNum(id);
            if (RewardLook.Of(RootType.ITEM, id) is { } look) cell.Icon.Get<RewardFace>()!.Show(look);
            cell.Write($"{NumHelper.ToNumberString(owned)}<color=#f0f0f0>/{count}</color>", owned >= count);
        }
    }

    private List<CostCell> Cells(int count)
    {
        while (Transform.ChildCount <= count)
        {
            var index = Transform.ChildCount - 1;
            var cell = Transform.Children[0].SceneObject.Copy(Transform);
            cell.Get<GameButton>()?.Clicked += () =>
                RewardDetails.ShowItem(shownItems[index].Id, shownItems[index].Owned, cell.Transform.WorldPosition, PageTipType.Common);
        }

        var cells = Enumerable.Range(1, Transform.ChildCount - 1).Select(child => Transform.Children[child].SceneObject).ToList();
        cells.ShowFirst(count);
        return cells.ConvertAll(cell => cell.Get<CostCell>()!);
    }
}
