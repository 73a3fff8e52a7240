namespace Tessaroon.Client;

public sealed partial class ScreenHome
{
    private const int BusRepairedStep = 100411;

    [Child("guide_1_timeline")] private readonly ClipPlayer timelinePlayDirector = null!;
    [Child(Near + "Near_Bg/SchoolBus")] private readonly Image schoolImage = null!;

    private SceneObject TimelineObj => timelinePlayDirector.SceneObject;

    public void PlayGasonlineAnimation() => homeGasonlineMgr.HarvestRes();

    public void ShowHomeGas(object? value) => homeGasonlineMgr.SetGasVisible(value is true);

    public void HideHomeGas()
    {
        if (!balloonContainerGo.IsAlive || balloonContainerGo.Find("SchoolBusGas") is not { } balloon) return;
        balloon.Active = false;
        SetSchoolBus(isBroken: false);
    }

    public void CreateHomeRole(object? value) =>
        EventValue.Unpack<int[]>(ApplicationCMD.CREATE_HOME_ROLE, value, groups => Array.ForEach(groups, homeRoleMgr.CreateRole));

    public void SetHomeRoleStatus(object? value) => EventValue.Unpack<int[]>(ApplicationCMD.SET_HOME_ROLE_STATUS, value, numbers =>
    {
        if (numbers is [var key, var status, var index, var dir, ..]) homeRoleMgr.SetRoleStatus(key, status, index, dir);
    });

    public void DestoryHomeRole(object? value) =>
        EventValue.Unpack<int[]>(ApplicationCMD.DESTORY_HOME_ROLE, value, groups => Array.ForEach(groups, homeRoleMgr.DestoryHomeRole));

    public void StartPlayTimeLine()
    {
        TimelineObj.Active = true;
        if (timelinePlayDirector.Clips is [var clip, ..]) timelinePlayDirector.Play(clip.Name);
    }

    public void PlayTimeLineFirstDialog()
    {
        GuideManager.Instance.Next();
        timelinePlayDirector.Pause();
    }

    public void PlayTimeLineEndDialog()
    {
        timelinePlayDirector.Pause();
        GuideManager.Instance.Next();
    }

    public void PlayTimeLineFirstAfterDialog()
    {
        if (TimelineObj.ActiveInHierarchy) timelinePlayDirector.Resume();
    }

    public void CloseTimeLine() => TimelineObj.Active = false;

    public void ShowHomeZombieContainer() => zombieContainerObj.Active = true;

    public void HideHomeZombieContainer() => zombieContainerObj.Active = false;

    /// <summary>The listeners are methods of this screen, so they end with it.</summary>
    private void ListenToGuide()
    {
        var events = NotificationManager.Instance;
        events.Add(ApplicationCMD.CREATE_HOME_ROLE, CreateHomeRole);
        events.Add(ApplicationCMD.SHOW_HOME_GAS, ShowHomeGas);
        events.Add(ApplicationCMD.SET_HOME_ROLE_STATUS, SetHomeRoleStatus);
        events.Add(ApplicationCMD.DESTORY_HOME_ROLE, DestoryHomeRole);
        (string Key, NotificationManager.MsgCallbackForVoid Answer)[] plain =
        [
            (ApplicationCMD.GET_GASONLINE_ANIMATION, PlayGasonlineAnimation),
            (ApplicationCMD.HIDE_HOME_SCHOOL_GAS, HideHomeGas),
            (ApplicationCMD.PLAY_TIMELINE_FIRST_EVENT, PlayTimeLineFirstDialog),
            (ApplicationCMD.PLAY_TIMELINE_END_EVENT, PlayTimeLineEndDialog),
            (ApplicationCMD.PLAY_TIMELINE_FIRST_AFTER_EVENT, PlayTimeLineFirstAfterDialog),
            (ApplicationCMD.START_PLAY_TIMELINE, StartPlayTimeLine),
            (ApplicationCMD.CLOSE_PLAY_TIMELINE, CloseTimeLine),
            (ApplicationCMD.SHOW_HOME_ZOMBIE_CONTAINER, ShowHomeZombieContainer),
            (ApplicationCMD.HIDE_HOME_ZOMBIE_CONTAINER, HideHomeZombieContainer),
            (ApplicationCMD.FORCE_GUIDE_COMPLETE, ShowService),
        ];
        foreach (var (key, answer) in plain) events.Add(key, answer);
    }

    private void SetSchoolBus(bool isBroken)
    {
        var name = isBroken ? "building_bus_broken" : "building_bus_new";
        schoolImage.Sprite = AssetManager.Instance.LoadSpriteItem(IconType.BuildingIcon, name) ?? Sprite.Missing(name);
        schoolImage.SetNativeSize();
    }
}
