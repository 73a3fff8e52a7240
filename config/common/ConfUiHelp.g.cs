// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table UiHelp, and through its static members the table itself.</summary>
public sealed class ConfUiHelp : ConfTable<ConfUiHelp, string>, IKeyedRow<ConfUiHelp, string>
{
    public string sn = "";
    [TextKey] public string title = "";
    [TextKey] public string content = "";
    public string title2 = "";
    public string content2 = "";

    public ConfUiHelp()
    {
    }

    public ConfUiHelp(
        string sn, string title, string content, string title2, string content2)
    {
        this.sn = sn;
        this.title = title;
        this.content = content;
        this.title2 = title2;
        this.content2 = content2;
    }

    public static int ColumnCount => 5;

    public static string KeyOf(ConfUiHelp row) => row.sn;

    public static ConfUiHelp Read(ReadStream rs) => new(
        rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString());
}
