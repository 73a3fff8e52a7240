using System.Collections;

namespace Tessaroon.Client;

/// <summary>The city as the first tutorial plays it, without the server: its changes, its recovery, and the report of its end.</summary>
public sealed partial class GuideDataManager : Singleton<GuideDataManager>, ISessionState
{
    private const int MostSendings = 4, AreasOfTutorial = 3;

    private readonly float waitTimes = 3;
    private int sendTimes;
    private Routine? reporting;

    private static string NameKey => $"Name_{PlayerModel.Instance.ID}";
    private static string AvatarKey => $"AvatarSn_{PlayerModel.Instance.ID}";

    /// <summary>The tutorial is answering in the server's place.</summary>
    public static bool IsUseLocalData() => GuideManager.Instance.IsForceGuide;

    /// <summary>The name and picture that the player chose during the tutorial, or else those that the server knows.</summary>
    public static void GetSaveNameAndAvatar(out string name, out string avatarSn)
    {
        name = Settings.GetText(NameKey) is { Length: > 0 } own ? own : PlayerModel.Instance.Name ?? "";
        avatarSn = Settings.GetText(AvatarKey) is { Length: > 0 } picture ? picture : PlayerModel.Instance.ImageId ?? "";
    }

    public static void SetNameAndAvatar(string name, string avatarUrl)
    {
        PlayerModel.Instance.SetUserName(name);
        PlayerModel.Instance.SetUserImage(avatarUrl);
        Settings.Set(NameKey, name);
        Settings.Set(AvatarKey, avatarUrl);
    }

    /// <summary>Tells the server that the tutorial is over, up to four times. Without an answer the connection is given up.</summary>
    public void OnCompleteForceGuide()
    {
        if (PlayerModel.Instance.finishOfflineGuide || reporting is not null || PersistentRootScript.Instance is not { } root) return;
        TipManager.Instance.WaitTips();
        sendTimes = 0;
        reporting = root.StartRoutine(Report());
    }

    public void OnSCCompleteGuide(SCComleteNewGuide message)
    {
        StopReporting();
        TipManager.Instance.HideWaitTips();
        for (var area = 0; area < AreasOfTutorial; area++) HomeGridMonsterModel.Instance.SetAreaZombie(area, false);
        NotificationManager.Instance.Notify(ApplicationCMD.FORCE_GUIDE_COMPLETE);
    }

    public void OnSessionEnded() => StopReporting();

    /// <summary>Name and picture are kept on the device. The frame is not, so it is taken from the session.</summary>
    internal static void SendComplete()
    {
        GetSaveNameAndAvatar(out var name, out var avatarSn);
        Net.Send(new CSComleteNewGuide { name = name, avatarSn = avatarSn, avatarInfo = PlayerAvatarModel.Instance.AvatarInfo }, true);
    }

    private IEnumerator Report()
    {
        while (sendTimes < MostSendings)
        {
            sendTimes++;

            // The tour plays on without a line, and nothing has called the server since it broke.
            if (!NetManager.Instance.IsConnected) Net.ReConnect?.Invoke();
            SendComplete();
            yield return Wait.Seconds(waitTimes);
        }

        reporting = null;
        TipManager.Instance.HideWaitTips();
        NetConnectManager.Instance.UnConnectTip();
    }

    private void StopReporting()
    {
        reporting?.Stop();
        reporting = null;
    }
}
