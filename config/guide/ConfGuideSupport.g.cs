// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table GuideSupport, and through its static members the table itself.</summary>
public sealed class ConfGuideSupport : ConfTable<ConfGuideSupport, int>, IKeyedRow<ConfGuideSupport, int>
{
    public int sn;
    public float startDelay;
    public string kickUiBtn = "";
    public float arrowRotate;
    [TextKey] public string msg = "";
    public int msgPosY;
    public int isBlack;
    public float maskScaleX;
    public float maskScaleY;

    public ConfGuideSupport()
    {
    }

    public ConfGuideSupport(
        int sn, float startDelay, string kickUiBtn, float arrowRotate, string msg, int msgPosY, int isBlack, float maskScaleX,
        float maskScaleY)
    {
        this.sn = sn;
        this.startDelay = startDelay;
        this.kickUiBtn = kickUiBtn;
        this.arrowRotate = arrowRotate;
        this.msg = msg;
        this.msgPosY = msgPosY;
        this.isBlack = isBlack;
        this.maskScaleX = maskScaleX;
        this.maskScaleY = maskScaleY;
    }

    public static int ColumnCount => 9;

    public static int KeyOf(ConfGuideSupport row) => row.sn;

    public static ConfGuideSupport Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadFloat(), rs.ReadString(), rs.ReadFloat(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadFloat(),
        rs.ReadFloat());
}
