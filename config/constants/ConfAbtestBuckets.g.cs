// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table AbtestBuckets, and through its static members the table itself.</summary>
public sealed class ConfAbtestBuckets : ConfTable<ConfAbtestBuckets, int>, IKeyedRow<ConfAbtestBuckets, int>
{
    public int sn;
    public string bucketName = "";
    public string ownerGroup = "";
    public string beginTime = "";
    public string endTime = "";
    public int trafficSplitRate;
    public string param1 = "";
    public string param2 = "";
    public string param3 = "";
    public string param4 = "";
    public string param5 = "";
    public string param6 = "";

    public ConfAbtestBuckets()
    {
    }

    public ConfAbtestBuckets(
        int sn, string bucketName, string ownerGroup, string beginTime, string endTime, int trafficSplitRate, string param1, string param2,
        string param3, string param4, string param5, string param6)
    {
        this.sn = sn;
        this.bucketName = bucketName;
        this.ownerGroup = ownerGroup;
        this.beginTime = beginTime;
        this.endTime = endTime;
        this.trafficSplitRate = trafficSplitRate;
        this.param1 = param1;
        this.param2 = param2;
        this.param3 = param3;
        this.param4 = param4;
        this.param5 = param5;
        this.param6 = param6;
    }

    public static int ColumnCount => 12;

    public static int KeyOf(ConfAbtestBuckets row) => row.sn;

    public static ConfAbtestBuckets Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadString(), rs.ReadString(),
        rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString());
}
