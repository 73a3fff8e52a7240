// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table ChapterList, and through its static members the table itself.</summary>
public sealed class ConfChapterList : ConfTable<ConfChapterList, int>, IKeyedRow<ConfChapterList, int>
{
    public int sn;
    public int isFormal;
    [TextKey] public string chapterName = "";
    [TextKey] public string chapterNumber = "";
    [RefersTo(typeof(ConfLevelInfo))] public int unlock;
    public string maskImage = "";
    public string maskSide = "";
    [Picture("worldmap", "worldmap_s2", "worldmap_s3")] public string chapterBuildingIcon = "";
    public string normalImage = "";
    public string unlockImage = "";
    [Picture("worldmap")] public string rewardBgImage = "";
    public int mapPosX;
    public int mapPosY;
    public int iconPosX;
    public int iconPosY;
    public float scale;
    public float mapScale;
    [RefersTo(typeof(ConfItem))] public int itemCoin;
    public int coinNum;
    [RefersTo(typeof(ConfLevelInfo))] public int chapterBoxUnlock;
    [RefersTo(typeof(ConfNewDropTemplate))] public int chapterBoxDropID;
    public string chapterOpen = "";
    public int hideTime;

    public ConfChapterList()
    {
    }

    public ConfChapterList(
        int sn, int isFormal, string chapterName, string chapterNumber, int unlock, string maskImage, string maskSide,
        string chapterBuildingIcon, string normalImage, string unlockImage, string rewardBgImage, int mapPosX, int mapPosY, int iconPosX,
        int iconPosY, float scale, float mapScale, int itemCoin, int coinNum, int chapterBoxUnlock, int chapterBoxDropID,
        string chapterOpen, int hideTime)
    {
        this.sn = sn;
        this.isFormal = isFormal;
        this.chapterName = chapterName;
        this.chapterNumber = chapterNumber;
        this.unlock = unlock;
        this.maskImage = maskImage;
        this.maskSide = maskSide;
        this.chapterBuildingIcon = chapterBuildingIcon;
        this.normalImage = normalImage;
        this.unlockImage = unlockImage;
        this.rewardBgImage = rewardBgImage;
        this.mapPosX = mapPosX;
        this.mapPosY = mapPosY;
        this.iconPosX = iconPosX;
        this.iconPosY = iconPosY;
        this.scale = scale;
        this.mapScale = mapScale;
        this.itemCoin = itemCoin;
        this.coinNum = coinNum;
        this.chapterBoxUnlock = chapterBoxUnlock;
        this.chapterBoxDropID = chapterBoxDropID;
        this.chapterOpen = chapterOpen;
        this.hideTime = hideTime;
    }

    public static int ColumnCount => 23;

    public static int KeyOf(ConfChapterList row) => row.sn;

    public static ConfChapterList Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(),
        rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadFloat(),
        rs.ReadFloat(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadInt());
}
