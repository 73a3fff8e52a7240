/*
 * Gives the current map's data and chapters by CurMapId, and reads or sets three points by their
 * numbers 1 to 3.
 */
namespace Tessaroon.Client;

public sealed partial class WorldMapModel
{
    public WorldMapData? CurWorldMapData => GetWorldMapData(CurMapId);
    public List<ChapterInfo> CurChapterInfoList => ChaptersOf(CurMapId);

    public Vector2 CurWorldMapPoint => PointOf(1);
    public Vector2 CurWorldMapS2Point => PointOf(2);
    public Vector2 CurWorldMapS3Point => PointOf(3);

    public void SetWorldMapPoint(Vector2 point) => SetPointOf(1, point);

    public void SetWorldMapS2Point(Vector2 point) => SetPointOf(2, point);

    public void SetWorldMapS3Point(Vector2 point) => SetPointOf(3, point);

    public void RefreshWorldMapPoint()
    {
        // Without a current chapter the first point stays where it was.
        if (CurChapterInfo is { } chapter) SetWorldMapPoint(chapter.Pos);
    }
}
