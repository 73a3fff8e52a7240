// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table AddTeam, and through its static members the table itself.</summary>
public sealed class ConfAddTeam : ConfTable<ConfAddTeam, int>, IKeyedRow<ConfAddTeam, int>
{
    public int sn;
    public int addPrice;

    public ConfAddTeam()
    {
    }

    public ConfAddTeam(
        int sn, int addPrice)
    {
        this.sn = sn;
        this.addPrice = addPrice;
    }

    public static int ColumnCount => 2;

    public static int KeyOf(ConfAddTeam row) => row.sn;

    public static ConfAddTeam Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt());
}
