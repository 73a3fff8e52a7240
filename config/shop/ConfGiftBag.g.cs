// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table GiftBag, and through its static members the table itself.</summary>
public sealed class ConfGiftBag : ConfTable<ConfGiftBag, int>, IKeyedRow<ConfGiftBag, int>
{
    public int sn;
    public int fristType;
    public string bgResName = "";
    public int heroId;
    [RefersTo(typeof(ConfRechargePackage))] public int rechargeId;
    public int mainType;
    public int subType;
    public int token;
    public int type;
    public int currencyType;
    public int number;
    public int starLevel;
    [TextKey] public string name = "";
    public int iconType;
    public string icon = "";
    public string lineColor = "";
    [Picture("summon")] public string frame = "";
    public string descriptionColor = "";
    public string titleColor = "";
    public string frameBgColor = "";
    public string bgLeftColor = "";
    public string bgRightColor = "";
    public string specialColor1 = "";
    public string specialColor2 = "";
    [TextKey] public string outDescribe = "";
    public string outDescribeValue = "";
    public string inDescribe = "";
    public int limitNumber;
    public int countDown;
    public int limitType;
    public int refreshInterval;
    public string timeBegin = "";
    public string timeFinish = "";
    [RefersTo(typeof(ConfDrops))] public int dropId;
    public string dataGiftType = "";
    public string dataGiftName = "";
    public string version = "";
    public float heroScale;
    public float heroX;
    public float heroY;
    public float smallScale;
    public float smallX;
    public float smallY;

    public ConfGiftBag()
    {
    }

    public ConfGiftBag(
        int sn, int fristType, string bgResName, int heroId, int rechargeId, int mainType, int subType, int token, int type,
        int currencyType, int number, int starLevel, string name, int iconType, string icon, string lineColor, string frame,
        string descriptionColor, string titleColor, string frameBgColor, string bgLeftColor, string bgRightColor, string specialColor1,
        string specialColor2, string outDescribe, string outDescribeValue, string inDescribe, int limitNumber, int countDown,
        int limitType, int refreshInterval, string timeBegin, string timeFinish, int dropId, string dataGiftType, string dataGiftName,
        string version, float heroScale, float heroX, float heroY, float smallScale, float smallX, float smallY)
    {
        this.sn = sn;
        this.fristType = fristType;
        this.bgResName = bgResName;
        this.heroId = heroId;
        this.rechargeId = rechargeId;
        this.mainType = mainType;
        this.subType = subType;
        this.token = token;
        this.type = type;
        this.currencyType = currencyType;
        this.number = number;
        this.starLevel = starLevel;
        this.name = name;
        this.iconType = iconType;
        this.icon = icon;
        this.lineColor = lineColor;
        this.frame = frame;
        this.descriptionColor = descriptionColor;
        this.titleColor = titleColor;
        this.frameBgColor = frameBgColor;
        this.bgLeftColor = bgLeftColor;
        this.bgRightColor = bgRightColor;
        this.specialColor1 = specialColor1;
        this.specialColor2 = specialColor2;
        this.outDescribe = outDescribe;
        this.outDescribeValue = outDescribeValue;
        this.inDescribe = inDescribe;
        this.limitNumber = limitNumber;
        this.countDown = countDown;
        this.limitType = limitType;
        this.refreshInterval = refreshInterval;
        this.timeBegin = timeBegin;
        this.timeFinish = timeFinish;
        this.dropId = dropId;
        this.dataGiftType = dataGiftType;
        this.dataGiftName = dataGiftName;
        this.version = version;
        this.heroScale = heroScale;
        this.heroX = heroX;
        this.heroY = heroY;
        this.smallScale = smallScale;
        this.smallX = smallX;
        this.smallY = smallY;
    }

    public static int ColumnCount => 43;

    public static int KeyOf(ConfGiftBag row) => row.sn;

    public static ConfGiftBag Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(),
        rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(),
        rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadString(),
        rs.ReadString(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat(),
        rs.ReadFloat(), rs.ReadFloat(), rs.ReadFloat());
}
