namespace Tessaroon.Client;

/// <summary>What one more unit would cost, against what the batch has left over. Its data is the row's ledger.</summary>
public abstract class LackWindow : UIWindow
{
    [Child("GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("GameButton_Confirm")] private readonly GameButton GameButton_Confirm = null!;
    [Child("Lack")] private readonly Text lack = null!;
    [Child("Rect_Resources/Rect_Resource/Items")] private readonly CostCells Rect_ResourceItemParent = null!;
    [Child("Rect_Resources/Rect_Cost/Items")] private readonly CostCells Rect_CostItemParent = null!;

    protected override bool Takes(object data) => data is WorkshopLedger;

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        GameButton_Close.Clicked += Close;
        GameButton_Confirm.Clicked += Close;
    }

    protected override void OnData()
    {
        if (Data is not WorkshopLedger ledger) return;
        Rect_ResourceItemParent.ShowItems(ledger.Formula.Items, ledger);
        Rect_ResourceItemParent.Transform.Parent!.SceneObject.Active = ledger.Formula.Items.Count > 0;
        Rect_CostItemParent.ShowResources(ledger.Formula.Resources, ledger);

        var items = ledger.Formula.Items.Where(item => ledger.GetRemainItemNum(item.Id) < item.Count)
            .Select(item => RewardLook.Of(RootType.ITEM, item.Id)?.Name);
        var resources = ledger.Formula.Resources
            .Where(price => ledger.GetRemainTokenNum(ConfGameResource.Get(price.Id)?.resType ?? "") < price.Count)
            .Select(price => RewardLook.Of(RootType.RESOURCE, price.Id)?.Name);
        lack.SetI18N("workshop_one_more", string.Join(", ", items.Concat(resources)));
    }
}
