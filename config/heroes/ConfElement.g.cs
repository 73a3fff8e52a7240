// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table Element, and through its static members the table itself.</summary>
public sealed class ConfElement : ConfTable<ConfElement, int>, IKeyedRow<ConfElement, int>
{
    public int sn;
    public int line1;
    public int line2;
    public int line3;
    public int line4;
    public int line5;
    public int line6;
    public int line7;
    public int line8;
    public int line9;
    public int line10;
    public int line11;
    public int line12;
    public int line13;
    public int line14;
    public int line15;
    public int line16;
    public int line17;
    public int line18;
    public int line19;
    public int line20;
    public int line21;
    public int line22;
    public int line23;
    public int line24;
    public int line25;
    public int line26;
    public int line27;
    public int line28;
    public int line29;
    public int line30;

    public ConfElement()
    {
    }

    public ConfElement(
        int sn, int line1, int line2, int line3, int line4, int line5, int line6, int line7, int line8, int line9, int line10, int line11,
        int line12, int line13, int line14, int line15, int line16, int line17, int line18, int line19, int line20, int line21, int line22,
        int line23, int line24, int line25, int line26, int line27, int line28, int line29, int line30)
    {
        this.sn = sn;
        this.line1 = line1;
        this.line2 = line2;
        this.line3 = line3;
        this.line4 = line4;
        this.line5 = line5;
        this.line6 = line6;
        this.line7 = line7;
        this.line8 = line8;
        this.line9 = line9;
        this.line10 = line10;
        this.line11 = line11;
        this.line12 = line12;
        this.line13 = line13;
        this.line14 = line14;
        this.line15 = line15;
        this.line16 = line16;
        this.line17 = line17;
        this.line18 = line18;
        this.line19 = line19;
        this.line20 = line20;
        this.line21 = line21;
        this.line22 = line22;
        this.line23 = line23;
        this.line24 = line24;
        this.line25 = line25;
        this.line26 = line26;
        this.line27 = line27;
        this.line28 = line28;
        this.line29 = line29;
        this.line30 = line30;
    }

    public static int ColumnCount => 31;

    public static int KeyOf(ConfElement row) => row.sn;

    public static ConfElement Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt());
}
