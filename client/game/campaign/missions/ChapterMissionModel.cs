namespace Tessaroon.Client;

/// <summary>The missions of the current chapter.</summary>
[Placeholder]
public sealed class ChapterMissionModel : Singleton<ChapterMissionModel>
{
    public SCSyncChapterInfo? ChapterInfo { get; set; }
}
