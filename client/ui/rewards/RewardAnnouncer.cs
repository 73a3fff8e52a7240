namespace Tessaroon.Client;

/// <summary>Shows the player what an item has brought. Whatever comes before the window is closed joins it.</summary>
public sealed class RewardAnnouncer : Singleton<RewardAnnouncer>, ISessionState
{
    private readonly List<DBonus> unseen = [];

    public void Listen() =>
        NotificationManager.Instance.Listen<SCUseItemResChange>(ApplicationCMD.SCUseItemResChange, OnItemUsed);

    public void Announce(params IEnumerable<DBonus> rewards)
    {
        unseen.AddRange(rewards.Where(reward => reward.amount > 0));
        if (unseen.Count == 0) return;
        WindowManager.ShowWindow(Window_RewardScript.WindowId, new Window_RewardScript.Param([.. unseen], Closed: unseen.Clear));
    }

    public void OnSessionEnded() => unseen.Clear();

    private void OnItemUsed(SCUseItemResChange gain) =>
        Announce(new DBonus { type = (int)RootType.RESOURCE, amountType = gain.resType, amount = int.CreateSaturating(gain.resNum) });
}
