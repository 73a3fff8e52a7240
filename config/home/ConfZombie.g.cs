// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table Zombie, and through its static members the table itself.</summary>
public sealed class ConfZombie : ConfTable<ConfZombie, int>, IKeyedRow<ConfZombie, int>
{
    public int sn;
    public int star;
    [Picture("monstericon")] public string headPhoto = "";
    public string skeleton = "";
    [TextKey] public string name = "";
    [TextKey] public string des = "";
    public int time;
    public float scale;
    public float xPos;
    public float yPos;
    public int breakToken;

    public ConfZombie()
    {
    }

    public ConfZombie(
        int sn, int star, string headPhoto, string skeleton, string name, string des, int time, float scale, float xPos, float yPos,
        int breakToken)
    {
        this.sn = sn;
        this.star = star;
        this.headPhoto = headPhoto;
        this.skeleton = skeleton;
        this.name = name;
        this.des = des;
        this.time = time;
        this.scale = scale;
        this.xPos = xPos;
        this.yPos = yPos;
        this.breakToken = breakToken;
    }

    public static int ColumnCount => 11;

    public static int KeyOf(ConfZombie row) => row.sn;

    public static ConfZombie Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadFloat(),
        rs.ReadFloat(), rs.ReadFloat(), rs.ReadInt());
}
