namespace Tessaroon.Client;

// Starting, watching and ending guides.
public sealed partial class GuideManager
{
    /// <summary>So long a guide waits while the new City Hall, or the new level after a skipped tutorial, is celebrated.</summary>
    private const float SecondsToCelebrate = 3.5f;

    private SceneObject? dialogView;
    private float pausesUntil;

    /// <summary>The tutorial has been put at a safe point, and goes on from there when the city is shown.</summary>
    private bool waitsForCity;

    /// <summary>The safe point that the tutorial has already gone back to after a failure. Failing there again ends it.</summary>
    private int retriedSafePoint;

    /// <summary>
    /// The setting that is 1 once a tester has ended the tutorial. The next login then reports its end instead of going on with it.
    /// </summary>
    internal static string EndedByTesterKey => $"GuideJumpOver_{PlayerModel.Instance.ID}";

    /// <summary>On the way to another screen it stays in sight until that one is loaded.</summary>
    private static bool IsCityShown =>
        ScreenManager.CurrentScreen == ScreenType.HOME_SCREEN && ScreenManager.IsOpen(ScreenType.HOME_SCREEN) && !TitleCurtain.IsClosed;

    private void BuildViews()
    {
        if (GuideMask is not null && dialogView.IsAlive) return;
        GuideMask = new(Make(GameUINames.GuideMask));
        dialogView = Make(GameUINames.GuideDialog);
        dialog = new(dialogView);

        static SceneObject Make(string template) => UIHelper.AddChild(
            LayerManager.GetLayerContainer(LayerType.GuideLayer).SceneObject,
            ResourcesManager.instance.Load<SceneObject>(ResourcePath.GetUITemplatePath(template)));
    }

    private void OnUpdate()
    {
        if (run is null)
        {
            LookForGuide();
            return;
        }

        if ((waitsForCity && !IsCityShown) || Time.Unscaled < pausesUntil) return;
        waitsForCity = false;
        if (IsForceGuide && run.Row.returnId == Id && progress.SafePoint < Id) progress.Reach(Id);
        run.Update();
        if (run?.Trouble is { } why) OnTrouble(why);
        else if (run is { IsOver: true }) RemoveGuide(isReconnect: false);
    }

    private void Begin(int id)
    {
        if (IsGuide || GuideMask is null || ConfGuideClient.Get(id) is null) return;
        GuideSupport.Instance.Pause();
        run = new(id, GuideMask, dialog!);
    }

    private void End()
    {
        run?.Stop();
        run = null;
        BattleManager.Instance.IsGuided = false;
        GuideMask?.Clear();
        dialog?.Close();
        GuideJump.guideBattleCheck.Close();
    }

    /// <summary>So that the player is not stuck, the tutorial goes back to its last safe point, and the second time to its end.</summary>
    private void OnTrouble(string why)
    {
        Log.Warn($"The guide stopped at step {Id}: {why}");
        if (!IsForceGuide)
        {
            RemoveGuide(isReconnect: false);
            return;
        }

        var safePoint = run!.Row.returnId;
        var isSecond = safePoint == retriedSafePoint;
        retriedSafePoint = safePoint;
        Resume(isSecond ? GuideId.LastForceEndId : safePoint);
    }

    /// <summary>Makes the city what it is at that step, and goes on there as soon as it is shown.</summary>
    private void Resume(int id)
    {
        End();
        if (ConfGuideClient.Get(id) is not { } row)
        {
            Log.Error($"The guide step {id} has no row");
            if (id != GuideId.LastForceEndId) Resume(GuideId.LastForceEndId);
            return;
        }

        run = new(id, GuideMask!, dialog!);
        waitsForCity = true;
        Window_GuideDialog.PrepareScene(row);
        GuideMask!.CoverAll();
        GuideMsgIntercept.Clear();
        Guarded.Raise(() =>
        {
            GuideDataManager.IdleBuilder();
            GuideDataManager.Instance.RecoverData(id);
            GuideDataManager.RestoreName();
            GuideOfflineManager.RecoverInitGuideData(id);
            GuideFunctions.Run(row.OnResumeFuncId);
        });
        if (ScreenManager.CurrentScreen < 0) return;
        WindowManager.HideAllWindow();
        if (ScreenManager.CurrentScreen != ScreenType.HOME_SCREEN) JumpManager.Instance.EnterHomeScreen(false, true);
    }

    private void OnForceGuideComplete()
    {
        End();
        progress.EndTutorial();
        RedDotManager.Instance.RefreshAll();
        SDKManager.Instance.SubmitData(SDKConstants.EVENT_USERGUIDE_COMPLETE, "", "", "", "");
        ShowQuestionDialog();
        if (!IsGuide) return;

        if (Stage.FindAll<LevelUpLine>().Count > 0) pausesUntil = Time.Unscaled + SecondsToCelebrate;
        GuideMask?.CoverAll();
    }
}
