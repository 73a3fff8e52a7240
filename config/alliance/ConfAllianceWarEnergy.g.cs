// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table AllianceWarEnergy, and through its static members the table itself.</summary>
public sealed class ConfAllianceWarEnergy : ConfTable<ConfAllianceWarEnergy, int>, IKeyedRow<ConfAllianceWarEnergy, int>
{
    public int sn;
    public int recovery;

    public ConfAllianceWarEnergy()
    {
    }

    public ConfAllianceWarEnergy(
        int sn, int recovery)
    {
        this.sn = sn;
        this.recovery = recovery;
    }

    public static int ColumnCount => 2;

    public static int KeyOf(ConfAllianceWarEnergy row) => row.sn;

    public static ConfAllianceWarEnergy Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt());
}
