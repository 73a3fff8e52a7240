// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table HeroPathPoint, and through its static members the table itself.</summary>
public sealed class ConfHeroPathPoint : ConfTable<ConfHeroPathPoint, int>, IKeyedRow<ConfHeroPathPoint, int>
{
    public int sn;
    public int posX;
    public int posY;

    public ConfHeroPathPoint()
    {
    }

    public ConfHeroPathPoint(
        int sn, int posX, int posY)
    {
        this.sn = sn;
        this.posX = posX;
        this.posY = posY;
    }

    public static int ColumnCount => 3;

    public static int KeyOf(ConfHeroPathPoint row) => row.sn;

    public static ConfHeroPathPoint Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
