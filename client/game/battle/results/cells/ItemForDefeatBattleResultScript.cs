namespace Tessaroon.Client;

/// <summary>An amount of a resource after a lost fight, without any movement.</summary>
public sealed class ItemForDefeatBattleResultScript : Component
{
    [Child(".")] private readonly GameButton GameButton_Bg = null!;
    [Child("Icon")] private readonly Image Image_ItemIcon = null!;
    [Child("Name")] private readonly Text Text_Name = null!;
    [Child("Amount")] private readonly Text Text_Nums = null!;

    private int resource;
    private bool isChest;

    public static ItemForDefeatBattleResultScript GetItemForDefeatBattleResult(SceneObject parent) =>
        CellTemplates.Add<ItemForDefeatBattleResultScript>(GameUINames.ItemForDefeatBattleResult, parent);

    public void InitUI(ReqBaseData data)
    {
        resource = data.ListID;
        isChest = data.IconName.Contains("chest", StringComparison.OrdinalIgnoreCase);
        Text_Name.Value = ConfGameResource.Get(data.ListID) is { } row ? GameText.Of(row.name) : "";
        Text_Nums.Value = NumHelper.ToNumberString(data.NeedNum);
        Image_ItemIcon.SetSprite(data.IconType, data.IconName);
    }

    protected override void OnAwake() => GameButton_Bg.Clicked += () =>
    {
        if (isChest) SignTip.Show(Transform, "ui_tips_title_Chest", "ui_tips_content_Chest");
        else SignTip.ShowResource(Transform, resource, HelpPlace.FightResult);
    };
}
