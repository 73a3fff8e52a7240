// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table MineActiveShow, and through its static members the table itself.</summary>
public sealed class ConfMineActiveShow : ConfTable<ConfMineActiveShow, int>, IKeyedRow<ConfMineActiveShow, int>
{
    public int sn;
    public int typeId;
    public int skillSn;
    public string buffIcon = "";
    public string name1 = "";
    public string name2 = "";
    public string nameColor = "";
    public string desc = "";
    public string frameColor = "";
    public string bgImage = "";
    public string bgColor = "";
    public string tipsTitle = "";
    public string bannerTitle = "";
    public string bannerTxt = "";
    public string bannerColor = "";
    public string bannerDesc = "";

    public ConfMineActiveShow()
    {
    }

    public ConfMineActiveShow(
        int sn, int typeId, int skillSn, string buffIcon, string name1, string name2, string nameColor, string desc, string frameColor,
        string bgImage, string bgColor, string tipsTitle, string bannerTitle, string bannerTxt, string bannerColor, string bannerDesc)
    {
        this.sn = sn;
        this.typeId = typeId;
        this.skillSn = skillSn;
        this.buffIcon = buffIcon;
        this.name1 = name1;
        this.name2 = name2;
        this.nameColor = nameColor;
        this.desc = desc;
        this.frameColor = frameColor;
        this.bgImage = bgImage;
        this.bgColor = bgColor;
        this.tipsTitle = tipsTitle;
        this.bannerTitle = bannerTitle;
        this.bannerTxt = bannerTxt;
        this.bannerColor = bannerColor;
        this.bannerDesc = bannerDesc;
    }

    public static int ColumnCount => 16;

    public static int KeyOf(ConfMineActiveShow row) => row.sn;

    public static ConfMineActiveShow Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(),
        rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(),
        rs.ReadString());
}
