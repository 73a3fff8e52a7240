// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table GuideExtAct, and through its static members the table itself.</summary>
public sealed class ConfGuideExtAct : ConfTable<ConfGuideExtAct, int>, IKeyedRow<ConfGuideExtAct, int>
{
    public int sn;
    public int nextType;
    public int nextId;
    public int targetId;
    public int actionType;
    public string text2Text = "";
    public int text2yPos;

    public ConfGuideExtAct()
    {
    }

    public ConfGuideExtAct(
        int sn, int nextType, int nextId, int targetId, int actionType, string text2Text, int text2yPos)
    {
        this.sn = sn;
        this.nextType = nextType;
        this.nextId = nextId;
        this.targetId = targetId;
        this.actionType = actionType;
        this.text2Text = text2Text;
        this.text2yPos = text2yPos;
    }

    public static int ColumnCount => 7;

    public static int KeyOf(ConfGuideExtAct row) => row.sn;

    public static ConfGuideExtAct Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadInt());
}
