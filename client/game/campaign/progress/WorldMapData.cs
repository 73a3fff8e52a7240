namespace Tessaroon.Client;

/// <summary>One world map: its chapters in the order of their table.</summary>
public sealed class WorldMapData
{
    public int Id;

    public List<int> ChapterIds { get; } = [];

    public void SetChapterInfo(ChapterInfo chapter)
    {
        if (!ChapterIds.Contains(chapter.Id)) ChapterIds.Add(chapter.Id);
    }

    [Uncalled]
    public int GetLastChapterId() => ChapterIds.LastOrDefault();
}
