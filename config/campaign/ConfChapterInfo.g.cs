// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table ChapterInfo, and through its static members the table itself.</summary>
public sealed class ConfChapterInfo : ConfTable<ConfChapterInfo, int>, IKeyedRow<ConfChapterInfo, int>
{
    public int sn;
    public int chapter;
    public int taskFinshNum;
    public string atlas = "";
    public string backPng = "";
    public float backPngScale;
    public int backPngPivot;
    public float backPngXPos;
    public float backPngYpos;
    [TextKey] public string chapterName = "";
    [RefersTo(typeof(ConfContractHero))] public int[] heroImg = [];
    public float[] scale = [];
    public int[] isMirror = [];
    public float[] xPos = [];
    public float[] yPos = [];
    public int[] bubbleType = [];
    public float bubbleHeight;
    public float bubbleWidth;
    public float bubbleXPos;
    public float bubbleYPos;
    [TextKey] public string bubbleText = "";

    public ConfChapterInfo()
    {
    }

    public ConfChapterInfo(
        int sn, int chapter, int taskFinshNum, string atlas, string backPng, float backPngScale, int backPngPivot, float backPngXPos,
        float backPngYpos, string chapterName, int[] heroImg, float[] scale, int[] isMirror, float[] xPos, float[] yPos, int[] bubbleType,
        float bubbleHeight, float bubbleWidth, float bubbleXPos, float bubbleYPos, string bubbleText)
    {
        this.sn = sn;
        this.chapter = chapter;
        this.taskFinshNum = taskFinshNum;
        this.atlas = atlas;
        this.backPng = backPng;
        this.backPngScale = backPngScale;
        this.backPngPivot = backPngPivot;
        this.backPngXPos = backPngXPos;
        this.backPngYpos = backPngYpos;
        this.chapterName = chapterName;
        this.heroImg = heroImg;
        this.scale = scale;
        this.isMirror = isMirror;
        this.xPos = xPos;
        this.yPos = yPos;
        this.bubbleType = bubbleType;
        this.bubbleHeight = bubbleHeight;
        this.bubbleWidth = bubbleWidth;
        this.bubbleXPos = bubbleXPos;
        this.bubbleYPos = bubbleYPos;
        this.bubbleText = bubbleText;
    }

    public static int ColumnCount => 21;

    public static int KeyOf(ConfChapterInfo row) => row.sn;

    public static ConfChapterInfo Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadFloat(), rs.ReadInt(), rs.ReadFloat(),
        rs.ReadFloat(), rs.ReadString(), rs.ReadIntArray(), rs.ReadFloatArray(), rs.ReadIntArray(), rs.ReadFloatArray(),
        rs.ReadFloatArray(), rs.ReadIntArray(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadString());
}
