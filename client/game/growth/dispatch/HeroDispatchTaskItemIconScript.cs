namespace Tessaroon.Client;

/// <summary>What an errand brings: a resource, an item or experience. A tap explains it.</summary>
public sealed class HeroDispatchTaskItemIconScript : Component
{
    private const float CountSeconds = 0.5f;

    [Child("Face")] private readonly RewardFace face = null!;
    [Child("Count")] private readonly Text txtCount = null!;

    private DispatchTask.TaskReward shown;

    private bool IsExp => shown.type == DispatchTask.TaskReward.Experience;

    /// <param name="animated">Counts from the amount that is shown to the new one.</param>
    public void SetData(DispatchTask.TaskReward reward, bool animated)
    {
        var from = shown.Count;
        shown = reward;
        var look = IsExp ? RewardLook.Of(RewardLook.PlayerExperience, 0) : RewardLook.Of((RootType)reward.type, reward.itemId);
        face.Show(look ?? RewardLook.Plain(null, null));
        Tweens.Kill(this);
        if (animated) Tweens.Counter(this, from, reward.Count, CountSeconds, Write);
        else Write(reward.Count);

        void Write(long count) => txtCount.Value = $"x{NumHelper.ToNumberString(count)}";
    }

    protected override void OnAwake() => Get<GameButton>()!.Clicked += () =>
    {
        var place = Transform.WorldPosition;
        if (IsExp) TipManager.Instance.ShowCommonTip("", GameText.Of(DispatchTaskKey.task_detail_exp_tips), place + Vector2.UnitY);
        else RewardDetails.Show((RootType)shown.type, shown.itemId, shown.Count, place);
    };
}
