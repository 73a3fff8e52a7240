namespace Tessaroon.Client;

/// <summary>The box that won raids fill.</summary>
public sealed class PvpBoxModel : Singleton<PvpBoxModel>, ISessionState
{
    /// <summary>A <see cref="RaidBoxStatus"/>.</summary>
    public int status { get; private set; }

    public int progress { get; private set; }

    /// <summary>Unix milliseconds.</summary>
    public long trigger { get; private set; }

    public bool IsFull => status == (int)RaidBoxStatus.Full;

    public void SCPvpBattleBoxUpdate(SCPvpBattleBoxUpdate message)
    {
        status = message.status;
        progress = message.progress;
        trigger = message.triggerTime;
        RedDotManager.Instance.SetPoint(RedDotType.RaidSeasonReward, IsFull ? 1 : 0);
        NotificationManager.Instance.Notify(ApplicationCMD.PvpBox);
    }

    public void OnSessionEnded()
    {
        status = progress = 0;
        trigger = 0;
    }
}
