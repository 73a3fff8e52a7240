namespace Tessaroon.Client;

/// <summary>The small cell of a cost, whose count is green if the player has enough and red if not.</summary>
public sealed class ItemBoxScript : SmallCell
{
    public const string normalColor = "#FFFFFFFF";
    public const string greenColor = "#45E34E";
    public const string redColor = "#F65356";

    [Uncalled]
    public static ItemBoxScript GetItem(SceneObject parent) => CellTemplates.Add<ItemBoxScript>("ItemBox/ItemBox", parent);

    public void Init(ReqBaseData data, ShowTextType style, bool isGray = false)
    {
        Show(data);
        GrayHelper.SetGray(isGray, Face.Transform);
        var colour = data.HaveNum < data.NeedNum ? redColor : greenColor;
        Text_Nums.SceneObject.Active = style != ShowTextType.Hide;
        Text_Nums.Value = isGray ? "" : style switch
        {
            ShowTextType.ShowHaveAndNeed =>
                $"<color={colour}>{NumHelper.ToNumberString(data.HaveNum)}</color>/{NumHelper.ToNumberString(data.NeedNum)}",
            ShowTextType.ShowNeed => $"<color={colour}>{NumHelper.ToNumberString(data.NeedNum)}</color>",
            _ => $"<color={normalColor}>{NumHelper.ToNumberString(data.HaveNum)}</color>",
        };
    }

    protected override void Explain(ReqBaseData data, Vector2 position)
    {
        if (data.IconType == IconType.Token) RewardDetails.ShowResource(data.ListID, position + new Vector2(0.2f, 1.2f), HelpPlace.Reward);
        else if (data.IconType == IconType.Item) RewardDetails.ShowOwnItem(data.ListID, position, isTask: false);
    }
}
