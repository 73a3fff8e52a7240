namespace Tessaroon.Client;

/// <summary>The card of one morning. A tap on today's collects it.</summary>
public sealed class SignInDay : Component
{
    private const float SingleScale = 1.5f;

    public SceneObject today = null!, taken = null!;
    public Text title = null!, when = null!;
    public MissionRewards rewards = null!;

    /// <summary>Lies over the cells, which would otherwise take the tap and explain themselves.</summary>
    public GameButton collect = null!;

    public void Show(DNewPlayerGiftInfo gift, bool isTomorrow)
    {
        today.Active = gift.state == (int)GiftState.Ready;
        taken.Active = gift.state == (int)GiftState.Taken;
        title.Value = CommonUtil.TextOf("signin_day", gift.level);
        title.Colour = CommonUtil.GetColorFromHtml(today.Active ? "#FFFFFF" : "#2B1A30");
        when.Value = gift.state == (int)GiftState.Waiting ? CommonUtil.TextOf(isTomorrow ? "signin_tomorrow" : "signin_soon") : "";
        rewards.Show(gift.sn);
        rewards.Transform.Scale = new(rewards.Shown.Count > 1 ? 1 : SingleScale);
        collect.SceneObject.Active = today.Active;
    }

    protected override void OnAwake() => collect.Clicked += SignInModel.Instance.Collect;
}
