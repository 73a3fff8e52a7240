namespace Tessaroon.Client;

/// <summary>An amount of a resource, an item or an avatar part among the rewards of a fight. A tap explains it.</summary>
public abstract class ResultItemCell : ResultCell
{
    protected static readonly Vector2 Above = new(0, 1.6f);

    private const int PlainStars = 2;

    [Child("Body/Amount")] protected readonly Text Text_Nums = null!;

    /// <summary>Glitters on a thing of more than two stars.</summary>
    [Child("Body/Glitter")] private readonly SceneObject effect = null!;

    [NotCopied] public ReqBaseData? ReqBaseData { get; private set; }

    protected void Show(ReqBaseData data, RewardLook look, bool flashes)
    {
        ReqBaseData = data;
        Show(look, flashes);
        NameInCapitals();
        Text_Nums.Value = $"x{NumHelper.ToNumberString(data.NeedNum)}";
        effect.Active = look.Stars > PlainStars;
    }

    protected virtual void ExplainItem(ReqBaseData item) =>
        RewardDetails.ShowItem(item.ListID, item.NeedNum, Transform.WorldPosition, PageTipType.Common);

    protected override void OnClick()
    {
        switch (ReqBaseData?.IconType)
        {
            case IconType.Item:
                ExplainItem(ReqBaseData);
                break;
            case IconType.Token:
                RewardDetails.ShowResource(ReqBaseData.ListID, Transform.WorldPosition + Above, HelpPlace.Reward);
                break;
            case IconType.HeroPhoto or IconType.HeadBgIcon or IconType.HeadPinIcon:
                TipManager.Instance.HeadItemTips(ReqBaseData.ListID, Transform.WorldPosition + new Vector2(0, 0.4f));
                break;
        }
    }
}
