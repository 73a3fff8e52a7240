// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table Array, and through its static members the table itself.</summary>
public sealed class ConfArray : ConfTable<ConfArray, int>, IKeyedRow<ConfArray, int>
{
    public int sn;
    public string name = "";
    public string note = "";
    public int difficult;
    public int posNum;
    public int[] posBoss = [];
    public int[] ringSize = [];
    public int posAdjust;
    public int totalHigh;
    public int[] posRow = [];
    public int[] pos1 = [];
    public int[] pos2 = [];
    public int[] pos3 = [];
    public int[] pos4 = [];
    public int[] pos5 = [];
    public int[] near1 = [];
    public int[] near2 = [];
    public int[] near3 = [];
    public int[] near4 = [];
    public int[] near5 = [];
    public int[] atkFrist = [];
    public int[] atkFrist2 = [];
    public int[] atkFrist3 = [];
    public int[] atkFrist4 = [];
    public int atkPool;

    public ConfArray()
    {
    }

    public ConfArray(
        int sn, string name, string note, int difficult, int posNum, int[] posBoss, int[] ringSize, int posAdjust, int totalHigh,
        int[] posRow, int[] pos1, int[] pos2, int[] pos3, int[] pos4, int[] pos5, int[] near1, int[] near2, int[] near3, int[] near4,
        int[] near5, int[] atkFrist, int[] atkFrist2, int[] atkFrist3, int[] atkFrist4, int atkPool)
    {
        this.sn = sn;
        this.name = name;
        this.note = note;
        this.difficult = difficult;
        this.posNum = posNum;
        this.posBoss = posBoss;
        this.ringSize = ringSize;
        this.posAdjust = posAdjust;
        this.totalHigh = totalHigh;
        this.posRow = posRow;
        this.pos1 = pos1;
        this.pos2 = pos2;
        this.pos3 = pos3;
        this.pos4 = pos4;
        this.pos5 = pos5;
        this.near1 = near1;
        this.near2 = near2;
        this.near3 = near3;
        this.near4 = near4;
        this.near5 = near5;
        this.atkFrist = atkFrist;
        this.atkFrist2 = atkFrist2;
        this.atkFrist3 = atkFrist3;
        this.atkFrist4 = atkFrist4;
        this.atkPool = atkPool;
    }

    public static int ColumnCount => 25;

    public static int KeyOf(ConfArray row) => row.sn;

    public static ConfArray Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(),
        rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(),
        rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadInt());
}
