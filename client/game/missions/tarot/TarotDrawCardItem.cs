using System.Globalization;

namespace Tessaroon.Client;

/// <summary>One tarot card: its back, or a picture with the reward that it holds.</summary>
public sealed class TarotDrawCardItem : Component
{
    public const float TurnSeconds = 0.5f;

    public Sprite[] pictures = [];

    [Child("Back")] public readonly GameButton bgButton = null!;
    [Child("Front")] private readonly SceneObject frontSideGo = null!;
    [Child("Back")] private readonly SceneObject reverseSideGo = null!;
    [Child("Claimed")] private readonly SceneObject claimedGo = null!;
    [Child("Front/Glow")] private readonly SceneObject effectGo = null!;
    [Child("Burst")] private readonly SceneObject claimedEffectGo = null!;
    [Child("Front/Picture")] private readonly Image picture = null!;
    [Child("Front/Award")] private readonly AwardItemScript1 awardItem = null!;
    [Child("Front/Amount")] private readonly Text numText = null!;
    [Child("Front/Chance")] private readonly Text percentText = null!;

    public static TarotDrawCardItem GetItem(SceneObject parent) =>
        CellTemplates.Add<TarotDrawCardItem>("Window_Tarot/TarotDrawCardItem", parent);

    /// <summary>In percent with two decimals, and never 0.</summary>
    public static string ChanceOf(int weight, int totalWeight) =>
        Math.Max(Math.Round(weight * 100.0 / Math.Max(totalWeight, 1), 2), 0.01).ToString("0.00", CultureInfo.InvariantCulture)
            .Replace(".", GameText.Of("decimal_separator"));

    public void SetData(ActivityModel.TarotState tarotState, int rewardSn)
    {
        if (rewardSn < 1) SetReverseSide();
        else SetFrontSide(rewardSn, false, 0);
        SetClaimed(rewardSn > 0 && tarotState != ActivityModel.TarotState.Select);
    }

    public void SetFrontSide(int rewardSn, bool showPercent, int totalWeight)
    {
        var reward = ActivityModel.Instance.GetRewardConfig(rewardSn);
        frontSideGo.Active = reward is not null;
        reverseSideGo.Active = reward is null;
        if (reward is null) return;
        // By its place in the choice, so that no two cards of a day look alike. Another choice begins with another picture.
        var choice = ActivityModel.Instance.selectSns;
        picture.Sprite = pictures[(choice.FirstOrDefault() % pictures.Length + Math.Max(0, choice.IndexOf(rewardSn))) % pictures.Length];
        awardItem.SetItemData(reward.bonusType, reward.bonusSn, 0, 0.8f, 1);
        numText.Value = $"x{NumHelper.ToNumberString(reward.bonusAmount)}";
        effectGo.Active = reward.blink == 1;
        percentText.Value = showPercent ? GameText.Of("tarot_chance", ChanceOf(reward.weight, totalWeight)) : "";
    }

    public void SetReverseSide()
    {
        frontSideGo.Active = false;
        reverseSideGo.Active = true;
    }

    public void SetClaimed(bool isClaimed) => claimedGo.Active = isClaimed;

    /// <summary>Turns the card on its edge, lets <paramref name="onEdge"/> change what it shows, and turns it on.</summary>
    public Sequence Rotation(IOwner owner, Action onEdge) => new Sequence(owner)
        .Append(Tweens.Value(owner, 1, 0, TurnSeconds / 2, Narrow).Eased(Ease.InSine))
        .Call(onEdge)
        .Append(Tweens.Value(owner, 0, 1, TurnSeconds / 2, Narrow).Eased(Ease.OutSine));

    public void PlayClaimedEffect() => claimedEffectGo.Active = true;

    /// <summary>Ends whatever a film has left half done.</summary>
    public void LayDown(Vector2 place)
    {
        Transform.LocalPosition = place;
        Transform.Scale = Vector2.One;
        claimedEffectGo.Active = false;
    }

    private void Narrow(float width) => Transform.Scale = new(width, 1 + 0.1f * (1 - width));
}
