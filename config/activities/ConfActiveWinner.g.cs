// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table ActiveWinner, and through its static members the table itself.</summary>
public sealed class ConfActiveWinner : ConfTable<ConfActiveWinner, int>, IKeyedRow<ConfActiveWinner, int>
{
    public int sn;
    public int project;
    public int year;
    public int month;
    public int number;
    public string name1 = "";
    public string name2 = "";
    public string name3 = "";

    public ConfActiveWinner()
    {
    }

    public ConfActiveWinner(
        int sn, int project, int year, int month, int number, string name1, string name2, string name3)
    {
        this.sn = sn;
        this.project = project;
        this.year = year;
        this.month = month;
        this.number = number;
        this.name1 = name1;
        this.name2 = name2;
        this.name3 = name3;
    }

    public static int ColumnCount => 8;

    public static int KeyOf(ConfActiveWinner row) => row.sn;

    public static ConfActiveWinner Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString());
}
