// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table MythicTitanActive, and through its static members the table itself.</summary>
public sealed class ConfMythicTitanActive : ConfTable<ConfMythicTitanActive, int>, IKeyedRow<ConfMythicTitanActive, int>
{
    public int sn;
    public string mainBackPic = "";
    public string mainBackPicAdd = "";
    public float titanMainX;
    public float titanMainY;
    public float titanMainSize;

    public ConfMythicTitanActive()
    {
    }

    public ConfMythicTitanActive(
        int sn, string mainBackPic, string mainBackPicAdd, float titanMainX, float titanMainY, float titanMainSize)
    {
        this.sn = sn;
        this.mainBackPic = mainBackPic;
        this.mainBackPicAdd = mainBackPicAdd;
        this.titanMainX = titanMainX;
        this.titanMainY = titanMainY;
        this.titanMainSize = titanMainSize;
    }

    public static int ColumnCount => 6;

    public static int KeyOf(ConfMythicTitanActive row) => row.sn;

    public static ConfMythicTitanActive Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat());
}
