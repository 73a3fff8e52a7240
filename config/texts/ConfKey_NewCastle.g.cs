// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table Key_NewCastle, and through its static members the table itself.</summary>
public sealed class ConfKey_NewCastle : ConfTable<ConfKey_NewCastle, string>, IKeyedRow<ConfKey_NewCastle, string>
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

    public ConfKey_NewCastle()
    {
    }

    public ConfKey_NewCastle(
        string sn, string Chinese, string English, string German, string French, string Italian, string Russian, string Polish,
        string Korean, string Spanish, string Portuguese)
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
    }

    public static int ColumnCount => 11;

    public static string KeyOf(ConfKey_NewCastle row) => row.sn;

    public static ConfKey_NewCastle Read(ReadStream rs) => new(
        rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(),
        rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString());
}
