// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table ChapterReward, and through its static members the table itself.</summary>
public sealed class ConfChapterReward : ConfTable<ConfChapterReward, int>, IKeyedRow<ConfChapterReward, int>
{
    public int sn;
    public int chapter;
    [TextKey] public string text = "";
    [RefersTo(typeof(ConfNewDropTemplate))] public int dropId;

    public ConfChapterReward()
    {
    }

    public ConfChapterReward(
        int sn, int chapter, string text, int dropId)
    {
        this.sn = sn;
        this.chapter = chapter;
        this.text = text;
        this.dropId = dropId;
    }

    public static int ColumnCount => 4;

    public static int KeyOf(ConfChapterReward row) => row.sn;

    public static ConfChapterReward Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadInt());
}
