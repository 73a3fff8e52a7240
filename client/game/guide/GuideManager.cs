namespace Tessaroon.Client;

/// <summary>Runs the guides, and is all that the rest of the game knows of them.</summary>
public sealed partial class GuideManager : Singleton<GuideManager>, IGuideSteps, ISessionState
{
    private const float CoverSeconds = 0.5f;

    private readonly GuideProgress progress = new();
    private GuideRun? run;
    private Window_GuideDialog? dialog;

    /// <summary>The running step, or 0.</summary>
    public int Id => run?.Row.sn ?? 0;

    public bool IsGuide => run is not null;

    /// <summary>The first tutorial, which plays without the server.</summary>
    public bool IsForceGuide => Id is >= GuideId.ForceGuideStartId and <= GuideId.LastForceEndId;

    public bool IsChapterGuide => Id is >= GuideId.ChapterGuideStartId and <= GuideId.ChapterGuideEndId;

    /// <summary>Points out a building that the player could not build before.</summary>
    public bool IsFunctionOpenGuide => Id is >= GuideId.FunctionOpenGuideStartId and <= GuideId.FunctionOpenGuideEndId;

    public bool IsLocalGuideBattle => IsForceGuide && run!.Row.IsBattleGuide == 1;

    /// <summary>A guide after the first tutorial runs. "Accwiz" is the old name of these later guides.</summary>
    [Uncalled] public bool IsAccwiz => IsGuide && !IsForceGuide;

    public Window_GuideMask? GuideMask { get; private set; }

    public static void SetZombieState(int areaId, bool active)
    {
        if (HomeGridMonsterModel.Instance.GetZombieTimes(areaId) > 0 == active) HomeGridMonsterModel.Instance.SetAreaZombie(areaId, active);
    }

    /// <param name="accwizId">The first step of a later guide.</param>
    public bool IsCompleteAccwiz(int accwizId) => progress.IsDone(accwizId);

    /// <summary>Notes on the server that the player has seen it.</summary>
    public void CompleteAccwiz(int accwizId) => progress.Finish(accwizId);

    /// <summary>False: everything is shipped with the game.</summary>
    public bool StoryResourceDownload(int guideId) => false;

    /// <summary>Once for each login, between the login window and the city.</summary>
    public void Init()
    {
        BuildViews();
        RunTimer.Instance.OnUpdate -= OnUpdate;
        RunTimer.Instance.AddUpdate(OnUpdate, this);
        NotificationManager.Instance.Add(ApplicationCMD.FORCE_GUIDE_COMPLETE, OnForceGuideComplete, this);
        if (PlayerModel.Instance.finishOfflineGuide) return;
        if (Settings.GetInt(EndedByTesterKey) == 1) Clear(false);
        else Resume(Math.Max(GuideId.ForceGuideStartId, progress.SafePoint));
    }

    /// <summary>Takes the <see cref="ClientSet"/> that the server has kept.</summary>
    public void HandleClientSet(string? clientSetJson) => progress.Read(clientSetJson);

    /// <summary>The player has done what the step asked.</summary>
    public void Next() => run?.Next();

    public void Skip() => run?.Skip();

    public void SkipSendEvent(int id)
    {
        SDKManager.Instance.SendEvent(id);
        GuideMask?.CoverAll();
    }

    /// <summary>Makes that step the running one, without its jump, which has been made.</summary>
    public void SetGuideId(int guideId)
    {
        run?.GoTo(guideId, withoutJump: true);
        dialog?.Close();
        GuideJump.guideBattleCheck.Close();
    }

    /// <summary>Ends a later guide.</summary>
    /// <param name="isReconnect">It was cut off by a lost session, and may come again. Otherwise it counts as done.</param>
    public void RemoveGuide(bool isReconnect)
    {
        if (run is null || IsForceGuide) return;
        if (!isReconnect) progress.Finish(run.First);
        End();
    }

    /// <param name="isReconnect">The session is over. Otherwise an unfinished tutorial is completed.</param>
    public void Clear(bool isReconnect)
    {
        End();
        GuideMsgIntercept.Clear();
        if (!isReconnect) GuideDataManager.Instance.OnCompleteForceGuide();
    }

    /// <summary>Blocks the screen while something leads the player on. Outside of a guide it lifts by itself.</summary>
    public void TransparentCover(bool active)
    {
        if (GuideMask is not { } mask || IsGuide) return;
        DelayedCalls.Cancel(this, LiftCover);
        if (!active)
        {
            LiftCover();
            return;
        }

        mask.CoverAll();
        DelayedCalls.Add(this, CoverSeconds, LiftCover);
    }

    /// <summary>Says where the game goes on, when the first tutorial is over.</summary>
    public void ShowQuestionDialog()
    {
        if (PlayerModel.Instance.finishOfflineGuide && WindowManager.CurrentWindow < 0) Begin(GuideSteps.Question);
    }

    public void OnSessionEnded()
    {
        Clear(isReconnect: true);
        waitsForCity = false;
        retriedSafePoint = 0;
    }

    /// <summary>The fight of the running step will not begin.</summary>
    internal void OnFightRefused() => run?.Fail("its fight was refused");

    private void LiftCover()
    {
        if (!IsGuide) GuideMask?.HideTransparentCover();
    }
}
