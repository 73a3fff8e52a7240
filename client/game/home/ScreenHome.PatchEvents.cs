namespace Tessaroon.Client;

// What the city does for events that only patches raise: a film of its own, the gas balloon, and hiding the sleepwalkers.
public sealed partial class ScreenHome
{
    [Child("guide_1_timeline")] private readonly ClipPlayer timelinePlayDirector = null!;

    private SceneObject TimelineObj => timelinePlayDirector.SceneObject;

    public void PlayGasonlineAnimation() => homeGasonlineMgr.HarvestRes();

    public void ShowHomeGas(object? value) => homeGasonlineMgr.SetGasVisible(value is true);

    public void HideHomeGas()
    {
        if (!balloonContainerGo.IsAlive || balloonContainerGo.Find("SchoolBusGas") is not { } balloon) return;
        balloon.Active = false;
        SetSchoolBus(isBroken: false);
    }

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

    private void ListenToPatches()
    {
        var events = NotificationManager.Instance;
        events.Add(ApplicationCMD.SHOW_HOME_GAS, ShowHomeGas);
        events.Add(ApplicationCMD.GET_GASONLINE_ANIMATION, PlayGasonlineAnimation);
        events.Add(ApplicationCMD.HIDE_HOME_SCHOOL_GAS, HideHomeGas);
        events.Add(ApplicationCMD.PLAY_TIMELINE_FIRST_EVENT, PlayTimeLineFirstDialog);
        events.Add(ApplicationCMD.PLAY_TIMELINE_END_EVENT, PlayTimeLineEndDialog);
        events.Add(ApplicationCMD.PLAY_TIMELINE_FIRST_AFTER_EVENT, PlayTimeLineFirstAfterDialog);
        events.Add(ApplicationCMD.START_PLAY_TIMELINE, StartPlayTimeLine);
        events.Add(ApplicationCMD.CLOSE_PLAY_TIMELINE, CloseTimeLine);
        events.Add(ApplicationCMD.SHOW_HOME_ZOMBIE_CONTAINER, ShowHomeZombieContainer);
        events.Add(ApplicationCMD.HIDE_HOME_ZOMBIE_CONTAINER, HideHomeZombieContainer);
    }
}
