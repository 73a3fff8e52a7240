namespace Tessaroon.Client;

/// <summary>The missions of the current chapter.</summary>
[Placeholder]
public sealed class ChapterMissionModel : Singleton<ChapterMissionModel>, ISessionState
{
    public SCSyncChapterInfo? ChapterInfo { get; set; }

    public void OnSessionEnded() => ChapterInfo = null;
}
