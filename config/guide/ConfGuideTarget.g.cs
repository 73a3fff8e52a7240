// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table GuideTarget, and through its static members the table itself.</summary>
public sealed class ConfGuideTarget : ConfTable<ConfGuideTarget, int>, IKeyedRow<ConfGuideTarget, int>
{
    public int sn;
    public int findType;
    public string pathStr1 = "";
    public string pathStr2 = "";
    public string pathStr3 = "";
    public string checkFunType = "";
    public int[] checkItemValue = [];
    public int limitFrame;
    public float maskScaleX;
    public float maskScaleY;
    public int waitFrame;
    public int isBanFunction;

    public ConfGuideTarget()
    {
    }

    public ConfGuideTarget(
        int sn, int findType, string pathStr1, string pathStr2, string pathStr3, string checkFunType, int[] checkItemValue, int limitFrame,
        float maskScaleX, float maskScaleY, int waitFrame, int isBanFunction)
    {
        this.sn = sn;
        this.findType = findType;
        this.pathStr1 = pathStr1;
        this.pathStr2 = pathStr2;
        this.pathStr3 = pathStr3;
        this.checkFunType = checkFunType;
        this.checkItemValue = checkItemValue;
        this.limitFrame = limitFrame;
        this.maskScaleX = maskScaleX;
        this.maskScaleY = maskScaleY;
        this.waitFrame = waitFrame;
        this.isBanFunction = isBanFunction;
    }

    public static int ColumnCount => 12;

    public static int KeyOf(ConfGuideTarget row) => row.sn;

    public static ConfGuideTarget Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadIntArray(), rs.ReadInt(),
        rs.ReadFloat(), rs.ReadFloat(), rs.ReadInt(), rs.ReadInt());
}
