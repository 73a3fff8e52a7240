// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table Mail, and through its static members the table itself.</summary>
public sealed class ConfMail : ConfTable<ConfMail, string>, IKeyedRow<ConfMail, string>
{
    public string sn = "";
    public string mailKey = "";
    public string mailTextTitle = "";
    public string mailTextDesc = "";
    public int[] dropType = [];
    public int[] dropID = [];
    public int[] dropNumber = [];
    public int effectiveTime;
    public string version = "";

    public ConfMail()
    {
    }

    public ConfMail(
        string sn, string mailKey, string mailTextTitle, string mailTextDesc, int[] dropType, int[] dropID, int[] dropNumber,
        int effectiveTime, string version)
    {
        this.sn = sn;
        this.mailKey = mailKey;
        this.mailTextTitle = mailTextTitle;
        this.mailTextDesc = mailTextDesc;
        this.dropType = dropType;
        this.dropID = dropID;
        this.dropNumber = dropNumber;
        this.effectiveTime = effectiveTime;
        this.version = version;
    }

    public static int ColumnCount => 9;

    public static string KeyOf(ConfMail row) => row.sn;

    public static ConfMail Read(ReadStream rs) => new(
        rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(),
        rs.ReadInt(), rs.ReadString());
}
