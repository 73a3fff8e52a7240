// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table CustomPackage, and through its static members the table itself.</summary>
public sealed class ConfCustomPackage : ConfTable<ConfCustomPackage, int>, IKeyedRow<ConfCustomPackage, int>
{
    public int sn;
    public int priority;
    public int castleLevel;
    public int normalActiveId;
    public int dropId;

    public ConfCustomPackage()
    {
    }

    public ConfCustomPackage(
        int sn, int priority, int castleLevel, int normalActiveId, int dropId)
    {
        this.sn = sn;
        this.priority = priority;
        this.castleLevel = castleLevel;
        this.normalActiveId = normalActiveId;
        this.dropId = dropId;
    }

    public static int ColumnCount => 5;

    public static int KeyOf(ConfCustomPackage row) => row.sn;

    public static ConfCustomPackage Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
