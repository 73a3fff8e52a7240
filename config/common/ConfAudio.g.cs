// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table Audio, and through its static members the table itself.</summary>
public sealed class ConfAudio : ConfTable<ConfAudio, int>, IKeyedRow<ConfAudio, int>
{
    public int sn;
    public string type = "";
    public string name = "";
    public string fileName = "";
    public int soundValue;
    public int loop;
    public int loopTime;
    public int addSelf;
    public int delay;

    public ConfAudio()
    {
    }

    public ConfAudio(
        int sn, string type, string name, string fileName, int soundValue, int loop, int loopTime, int addSelf, int delay)
    {
        this.sn = sn;
        this.type = type;
        this.name = name;
        this.fileName = fileName;
        this.soundValue = soundValue;
        this.loop = loop;
        this.loopTime = loopTime;
        this.addSelf = addSelf;
        this.delay = delay;
    }

    public static int ColumnCount => 9;

    public static int KeyOf(ConfAudio row) => row.sn;

    public static ConfAudio Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt());
}
