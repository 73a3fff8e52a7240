// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table Key, and through its static members the table itself.</summary>
public sealed class ConfKey : ConfTable<ConfKey, string>, IKeyedRow<ConfKey, string>
{
    public string sn = "";
    public string Chinese = "";
    public string English = "";
    public string German = "";
    public string French = "";
    public string Italian = "";
    public string Russian = "";
    public string Polish = "";
    public string Korean = "";
    public string Spanish = "";
    public string Portuguese = "";
    public string Japanese = "";
    public string TraditionalChinese = "";

    public ConfKey()
    {
    }

    public ConfKey(
        string sn, string Chinese, string English, string German, string French, string Italian, string Russian, string Polish,
        string Korean, string Spanish, string Portuguese, string Japanese, string TraditionalChinese)
    {
        this.sn = sn;
        this.Chinese = Chinese;
        this.English = English;
        this.German = German;
        this.French = French;
        this.Italian = Italian;
        this.Russian = Russian;
        this.Polish = Polish;
        this.Korean = Korean;
        this.Spanish = Spanish;
        this.Portuguese = Portuguese;
        this.Japanese = Japanese;
        this.TraditionalChinese = TraditionalChinese;
    }

    public static int ColumnCount => 13;

    public static string KeyOf(ConfKey row) => row.sn;

    public static ConfKey Read(ReadStream rs) => new(
        rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(),
        rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString());
}
