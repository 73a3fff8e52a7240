namespace Tessaroon.Client;

public sealed partial class ScreenHome
{
    private const string Service = Near + "OtherPos/Pos2002/ServiceBuilding", Attention = "effect_UI_ballon_1";

    [Child(Service)] private readonly HomeScreenElement serviceBuilding = null!;
    [Child(Service + "/Chat")] private readonly GameButton ChatUnReadObj = null!;
    [Child(Service + "/Chat")] private readonly ClipPlayer animator = null!;

    /// <param name="value">The number; an event without one means that all has been read.</param>
    public void GetServiceUnReadMsg(object? value)
    {
        var count = value as int? ?? 0;
        ChatUnReadObj.SceneObject.Active = count > 0;
        if (count > 0) PlayAnimatorScale();
        PlayerModel.Instance.serviceUnReadMsgCount = count;
    }

    /// <summary>It stays away only during the tutorial.</summary>
    public void ShowService() => serviceBuilding.SceneObject.Active = true;

    private static void OnClickService(SceneObject building)
    {
        SoundManager.Instance.PlaySound(CitySounds.Tap);
        SDKManager.Instance.ShowService();
    }

    private void InitService()
    {
        serviceBuilding.SetClickEvent(OnClickService);
        ChatUnReadObj.Clicked += OnClickChatUnRead;
        NotificationManager.Instance.Add(ApplicationCMD.GET_UNREAD_SERVICE_MSG_COUNT, GetServiceUnReadMsg);
    }

    private void OnClickChatUnRead()
    {
        SDKManager.Instance.ShowConversation();
        ChatUnReadObj.SceneObject.Active = false;
    }

    private void PlayAnimatorScale()
    {
        if (animator is not { IsPlaying: true, CurrentName: Attention }) animator.Play(Attention);
    }
}
