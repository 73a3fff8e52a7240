// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table Effect, and through its static members the table itself.</summary>
public sealed class ConfEffect : ConfTable<ConfEffect, int>, IKeyedRow<ConfEffect, int>
{
    public int sn;
    public string note = "";
    public int effectType;
    public string effectStart = "";
    public int totemPos;
    public int effectPos;
    public int angle;
    public int audioId;
    public int effectHeight;
    public int effectWidth;
    public int effectX;
    public int effectY;
    public string effectLoop = "";
    public string effectEend = "";
    public int loopTime;

    public ConfEffect()
    {
    }

    public ConfEffect(
        int sn, string note, int effectType, string effectStart, int totemPos, int effectPos, int angle, int audioId, int effectHeight,
        int effectWidth, int effectX, int effectY, string effectLoop, string effectEend, int loopTime)
    {
        this.sn = sn;
        this.note = note;
        this.effectType = effectType;
        this.effectStart = effectStart;
        this.totemPos = totemPos;
        this.effectPos = effectPos;
        this.angle = angle;
        this.audioId = audioId;
        this.effectHeight = effectHeight;
        this.effectWidth = effectWidth;
        this.effectX = effectX;
        this.effectY = effectY;
        this.effectLoop = effectLoop;
        this.effectEend = effectEend;
        this.loopTime = loopTime;
    }

    public static int ColumnCount => 15;

    public static int KeyOf(ConfEffect row) => row.sn;

    public static ConfEffect Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadInt(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadInt());
}
