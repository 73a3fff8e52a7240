// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table SpecialSellBuy, and through its static members the table itself.</summary>
public sealed class ConfSpecialSellBuy : ConfTable<ConfSpecialSellBuy, int>, IKeyedRow<ConfSpecialSellBuy, int>
{
    public int sn;
    public string type = "";
    public string key = "";
    public string des = "";
    public string UID = "";
    public string activeTime = "";
    public string value1 = "";
    public string value2 = "";
    public string value3 = "";
    public string value4 = "";
    public string value5 = "";
    public string value6 = "";
    public string value7 = "";
    public string value8 = "";
    public string value9 = "";
    public string value10 = "";
    public string value11 = "";
    public string value12 = "";
    public string value13 = "";
    public string value14 = "";
    public string value15 = "";
    public string value16 = "";
    public string value17 = "";
    public string value18 = "";
    public string value19 = "";
    public string value20 = "";

    public ConfSpecialSellBuy()
    {
    }

    public ConfSpecialSellBuy(
        int sn, string type, string key, string des, string UID, string activeTime, string value1, string value2, string value3,
        string value4, string value5, string value6, string value7, string value8, string value9, string value10, string value11,
        string value12, string value13, string value14, string value15, string value16, string value17, string value18, string value19,
        string value20)
    {
        this.sn = sn;
        this.type = type;
        this.key = key;
        this.des = des;
        this.UID = UID;
        this.activeTime = activeTime;
        this.value1 = value1;
        this.value2 = value2;
        this.value3 = value3;
        this.value4 = value4;
        this.value5 = value5;
        this.value6 = value6;
        this.value7 = value7;
        this.value8 = value8;
        this.value9 = value9;
        this.value10 = value10;
        this.value11 = value11;
        this.value12 = value12;
        this.value13 = value13;
        this.value14 = value14;
        this.value15 = value15;
        this.value16 = value16;
        this.value17 = value17;
        this.value18 = value18;
        this.value19 = value19;
        this.value20 = value20;
    }

    public static int ColumnCount => 26;

    public static int KeyOf(ConfSpecialSellBuy row) => row.sn;

    public static ConfSpecialSellBuy Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(),
        rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(),
        rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(),
        rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString());
}
