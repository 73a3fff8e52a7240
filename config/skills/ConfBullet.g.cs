// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table Bullet, and through its static members the table itself.</summary>
public sealed class ConfBullet : ConfTable<ConfBullet, int>, IKeyedRow<ConfBullet, int>
{
    public int sn;
    public string note = "";
    public int type;
    public int effect;
    public int speed;
    public int linkTime;
    public int posX;
    public int posY;
    public int fixPosX;
    public int fixPosY;

    public ConfBullet()
    {
    }

    public ConfBullet(
        int sn, string note, int type, int effect, int speed, int linkTime, int posX, int posY, int fixPosX, int fixPosY)
    {
        this.sn = sn;
        this.note = note;
        this.type = type;
        this.effect = effect;
        this.speed = speed;
        this.linkTime = linkTime;
        this.posX = posX;
        this.posY = posY;
        this.fixPosX = fixPosX;
        this.fixPosY = fixPosY;
    }

    public static int ColumnCount => 10;

    public static int KeyOf(ConfBullet row) => row.sn;

    public static ConfBullet Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt());
}
