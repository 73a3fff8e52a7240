// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table Combos, and through its static members the table itself.</summary>
public sealed class ConfCombos : ConfTable<ConfCombos, int>, IKeyedRow<ConfCombos, int>
{
    public int sn;
    public int CombobonusRate;
    public int ComboBRtype2;
    public int ComboBRtype3;
    public int ComboBRtype4;
    public int ComboBRtype5;
    public int ComboBRtype6;
    public int ComboBRtype11;
    public int ComboBRtype12;

    public ConfCombos()
    {
    }

    public ConfCombos(
        int sn, int CombobonusRate, int ComboBRtype2, int ComboBRtype3, int ComboBRtype4, int ComboBRtype5, int ComboBRtype6,
        int ComboBRtype11, int ComboBRtype12)
    {
        this.sn = sn;
        this.CombobonusRate = CombobonusRate;
        this.ComboBRtype2 = ComboBRtype2;
        this.ComboBRtype3 = ComboBRtype3;
        this.ComboBRtype4 = ComboBRtype4;
        this.ComboBRtype5 = ComboBRtype5;
        this.ComboBRtype6 = ComboBRtype6;
        this.ComboBRtype11 = ComboBRtype11;
        this.ComboBRtype12 = ComboBRtype12;
    }

    public static int ColumnCount => 9;

    public static int KeyOf(ConfCombos row) => row.sn;

    public static ConfCombos Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
