// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table ActiveCoordinate, and through its static members the table itself.</summary>
public sealed class ConfActiveCoordinate : ConfTable<ConfActiveCoordinate, int>, IKeyedRow<ConfActiveCoordinate, int>
{
    public int sn;
    public int posX;
    public int posY;

    public ConfActiveCoordinate()
    {
    }

    public ConfActiveCoordinate(
        int sn, int posX, int posY)
    {
        this.sn = sn;
        this.posX = posX;
        this.posY = posY;
    }

    public static int ColumnCount => 3;

    public static int KeyOf(ConfActiveCoordinate row) => row.sn;

    public static ConfActiveCoordinate Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
