// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table AllianceBossPos, and through its static members the table itself.</summary>
public sealed class ConfAllianceBossPos : ConfTable<ConfAllianceBossPos, int>, IKeyedRow<ConfAllianceBossPos, int>
{
    public int sn;
    public int posX;
    public int posY;

    public ConfAllianceBossPos()
    {
    }

    public ConfAllianceBossPos(
        int sn, int posX, int posY)
    {
        this.sn = sn;
        this.posX = posX;
        this.posY = posY;
    }

    public static int ColumnCount => 3;

    public static int KeyOf(ConfAllianceBossPos row) => row.sn;

    public static ConfAllianceBossPos Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
