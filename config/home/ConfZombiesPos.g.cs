// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table ZombiesPos, and through its static members the table itself.</summary>
public sealed class ConfZombiesPos : ConfTable<ConfZombiesPos, int>, IKeyedRow<ConfZombiesPos, int>
{
    public int sn;
    public float posX;
    public float posY;

    public ConfZombiesPos()
    {
    }

    public ConfZombiesPos(
        int sn, float posX, float posY)
    {
        this.sn = sn;
        this.posX = posX;
        this.posY = posY;
    }

    public static int ColumnCount => 3;

    public static int KeyOf(ConfZombiesPos row) => row.sn;

    public static ConfZombiesPos Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadFloat(), rs.ReadFloat());
}
