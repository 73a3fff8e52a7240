namespace Tessaroon.Client;

/// <summary>What features ask of the tutorial and tell it. A patch brings the steps; without one no guide ever runs.</summary>
public sealed class GuideManager : Singleton<GuideManager>, IGuideSteps
{
    /// <summary>The running step, or 0.</summary>
    [Placeholder] public int Id => 0;

    [Placeholder] public bool IsGuide => false;
    [Placeholder] public bool IsForceGuide => false;
    [Placeholder] public bool IsChapterGuide => false;
    [Placeholder] public bool IsFunctionOpenGuide => false;
    [Placeholder] public bool IsLocalGuideBattle => false;
    [Placeholder] public bool IsAccwiz => false;
    [Placeholder] public Window_GuideMask? GuideMask => null;

    [Placeholder] public static void SetZombieState(int areaId, bool active) { }

    [Placeholder] public bool IsCompleteAccwiz(int accwizId) => false;

    [Placeholder] public bool StoryResourceDownload(int guideId) => false;

    /// <summary>Once for each login, between the login window and the city.</summary>
    [Placeholder] public void Init() { }

    /// <summary>Takes the <see cref="ClientSet"/> that the server has kept.</summary>
    [Placeholder] public void HandleClientSet(string? clientSetJson) { }

    /// <summary>The player has done what the step asked.</summary>
    [Placeholder] public void Next() { }

    [Placeholder] public void Skip() { }

    [Placeholder] public void SkipSendEvent(int id) { }

    [Placeholder] public void SetGuideId(int guideId) { }

    [Placeholder] public void RemoveGuide(bool isReconnect) { }

    [Placeholder] public void Clear(bool isReconnect) { }

    [Placeholder] public void TransparentCover(bool active) { }

    [Placeholder] public void ShowQuestionDialog() { }
}
