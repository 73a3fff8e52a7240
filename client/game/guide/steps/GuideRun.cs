namespace Tessaroon.Client;

/// <summary>One guide that runs: it leads from step to step, and notices when one cannot go on.</summary>
internal sealed class GuideRun(int first, Window_GuideMask mask, Window_GuideDialog dialog)
{
    private const float PatienceForFight = 30;

    private GuideStep? step;
    private float waited;
    private bool isWithoutJump;

    /// <summary>The step that it began with, which is its name.</summary>
    public int First => first;

    /// <summary>The step that runs, or begins with the next frame.</summary>
    public ConfGuideClient Row { get; private set; } = ConfGuideClient.Get(first)!;

    /// <summary>All steps have been played.</summary>
    public bool IsOver { get; private set; }

    /// <summary>Why the guide cannot go on.</summary>
    public string? Trouble { get; private set; }

    /// <summary>Also an error in a step must not leave the player behind the mask.</summary>
    public void Update()
    {
        try
        {
            Advance();
        }
        catch (Exception exception)
        {
            EngineLog.Exception($"The guide step {Row.sn}", exception);
            Trouble = "it has an error";
        }
    }

    /// <summary>The player has done what the step asked. Between two steps the call does nothing.</summary>
    public void Next()
    {
        if (step is { TakesNext: true }) GoTo(Row.nextId);
    }

    public void Skip()
    {
        if (Row.skipId > 0 && step is { TakesSkip: true }) GoTo(Row.skipId);
    }

    /// <summary>Gives up a step that cannot succeed, without waiting until its patience is over.</summary>
    public void Fail(string why) => Trouble = why;

    /// <summary>The step begins in the next frame. 0 ends the guide.</summary>
    public void GoTo(int id, bool withoutJump = false)
    {
        Stop();
        isWithoutJump = withoutJump;
        if (id == 0) IsOver = true;
        else if (ConfGuideClient.Get(id) is { } row) Row = row;
        else Trouble = $"the next step {id} has no row";
    }

    public void Stop()
    {
        step?.End();
        step = null;
        waited = 0;
        mask.Clear();
        mask.CoverAll();
        if (dialog.IsOpen()) dialog.Clear();
    }

    private void Advance()
    {
        if (step is null)
        {
            Begin();
            return;
        }

        step.Update();
        if (step.IsOver)
        {
            GoTo(Row.nextId);
            return;
        }

        if (step.IsPlayersTurn) mask.HideTransparentCover();
        else mask.CoverAll();
        waited = step.IsPlayersTurn ? 0 : waited + Time.UnscaledDelta;
        Trouble ??= step.Trouble ?? (waited > step.Patience ? $"it has waited for {waited:f0} seconds" : null);
    }

    private void Begin()
    {
        var wasDark = dialog.IsShown;
        if (Row.type is not ((int)eGuideType.Dialog or (int)eGuideType.OpenChangeName)) dialog.Close();
        BattleManager.Instance.IsGuided = Row.IsBattleGuide == 1 && Row.type != (int)eGuideType.Freedom;
        GuideDataManager.ApplyStep(Row.sn);
        GuideFunctions.Run(Row.onBecomeFuncId);
        if (!isWithoutJump) GuideJump.Jump(Row);
        isWithoutJump = false;
        step = Make();

        // It would flash up bright until the step has found its target, though nothing has changed that the player should see.
        if (wasDark && step is PointingStep && Row is { jumpId: 0, transparentCoverTime: 0 }) mask.DarkenAll();
        if (Row.sn == GuideId.LastForceEndId) GuideDataManager.Instance.OnCompleteForceGuide();
    }

    private GuideStep Make()
    {
        var jump = ConfGuideJump.Get(Row.jumpId);
        switch ((eGuideType)Row.type)
        {
            case eGuideType.Freedom: return new FightStep(Row, mask);
            case eGuideType.Dialog: return new TalkStep(Row, mask, dialog);
            case eGuideType.BlackTransitions: return new WaitingStep(Row, mask, IsInCity);
            case eGuideType.MoveToGrid: return new WaitingStep(Row, mask);
            case eGuideType.MoveToBuilding: return new WaitingStep(Row, mask, () => HasRing(jump?.jumpBuilding ?? 0));
            case eGuideType.TransparentCover: return new PauseStep(Row, mask);
            case eGuideType.BlackBgTextDesc or eGuideType.BlackBgTextGuideTarget: return new LookStep(Row, mask);
            case eGuideType.OpenChangeName: return new NamingStep(Row, mask, dialog);
            case eGuideType.BattleOperate: return new SwapStep(Row, mask);
            case eGuideType.HideBattle: return new ResultStep(Row, mask);
            case eGuideType.StartBattle:
                return new WaitingStep(Row, mask, () => Screen_Battle.Director is { TakesInput: true }, PatienceForFight);
            case eGuideType.JumpChapter:
                JumpManager.Instance.Jump(eJumpType.MapS1Chapter, jump?.jumpChapter ?? 0);
                return new WaitingStep(Row, mask, () => WindowManager.IsOpen(WindowType.Window_ChapterInfo));
            default: return new TapStep(Row, mask);
        }
    }

    private static bool IsInCity() =>
        ScreenManager.IsOpen(ScreenType.HOME_SCREEN) && WindowManager.CurrentWindow < 0
        && !BlackTransitionsManager.IsChangingScreen;

    private static bool HasRing(int building) =>
        WindowManager.IsOpen(WindowType.Window_BuildingOperate) && HomeModel.Instance.operateBuildingData?.buildingId == building;
}
