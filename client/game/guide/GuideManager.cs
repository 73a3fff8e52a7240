namespace Tessaroon.Client;

/// <summary>What features ask of the tutorial and tell it. A patch brings the steps; without one no guide ever runs.</summary>
public sealed class GuideManager : Singleton<GuideManager>
{
    /// <summary>The running step, or 0.</summary>
    public int Id => 0;

    public bool IsGuide => false;
    public bool IsForceGuide => false;
    public bool IsChapterGuide => false;
    public bool IsFunctionOpenGuide => false;
    public bool IsLocalGuideBattle => false;
    public bool IsAccwiz => false;
    public Window_GuideMask? GuideMask => null;

    public static void SetZombieState(int areaId, bool active) { }

    public bool IsCompleteAccwiz(int accwizId) => false;

    public bool StoryResourceDownload(int guideId) => false;

    /// <summary>Once for each login, between the login window and the city.</summary>
    public void Init() { }

    /// <summary>Takes the <see cref="ClientSet"/> that the server has kept.</summary>
    public void HandleClientSet(string? clientSetJson) { }

    /// <summary>The player has done what the step asked.</summary>
    public void Next() { }

    public void Skip() { }

    public void SkipSendEvent(int id) { }

    public void SetGuideId(int guideId) { }

    public void RemoveGuide(bool isReconnect) { }

    public void Clear(bool isReconnect) { }

    public void TransparentCover(bool active) { }

    public void ShowQuestionDialog() { }
}
