namespace Tessaroon.Client;

/// <summary>The card of one morning. A tap on today's collects it.</summary>
public sealed class SignInDay : Component
{
    private const float SingleScale = 1.5f;

    [Child("Today")] private readonly SceneObject today = null!;
    [Child("Taken")] private readonly SceneObject taken = null!;
    [Child("Title")] private readonly Text title = null!;
    [Child("When")] private readonly Text when = null!;
    [Child("Rewards")] private readonly MissionRewards rewards = null!;

    /// <summary>Lies over the cells, which would otherwise take the tap and explain themselves.</summary>
    [Child("Collect")] private readonly GameButton collect = null!;

    public void Show(DNewPlayerGiftInfo gift, bool isTomorrow)
    {
        today.Active = gift.state == (int)GiftState.Ready;
        taken.Active = gift.state == (int)GiftState.Taken;
        title.Value = GameText.Of("signin_day", gift.level);
        title.Colour = CommonUtil.GetColorFromHtml(today.Active ? "#FFFFFF" : "#2B1A30");
        var waitKey = isTomorrow ? "signin_tomorrow" : "signin_soon";
        when.Value = gift.state == (int)GiftState.Waiting ? GameText.Of(waitKey) : "";
        rewards.Show(gift.sn);
        rewards.Transform.Scale = new(rewards.Shown.Count > 1 ? 1 : SingleScale);
        collect.SceneObject.Active = today.Active;
    }

    protected override void OnAwake() => collect.Clicked += SignInModel.Instance.Collect;
}
