// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table SummonGroups, and through its static members the table itself.</summary>
public sealed class ConfSummonGroups : ConfTable<ConfSummonGroups, int>, IKeyedRow<ConfSummonGroups, int>
{
    public int sn;
    public string name = "";
    public int mutex;
    public int priority;
    public int groupId;
    public int groupWeight;
    public int troopGroupId;
    public int troopGroupWeight;
    public int artifactGroupId;
    public int artifactGroupWeight;
    public int[] hideHeroId = [];
    public int isActivity;
    public string tip = "";
    public string resultLanguage = "";
    public string cardBg = "";
    public string cardSide = "";
    public int cardSideType;
    public string cardFeaturBg = "";
    public string atlantisTitleBg = "";
    public string[] atlantisTitle = [];
    public int[] featureHeroId = [];
    public string featureTroopsImage = "";
    public int featureHeroNum;
    public int[] otherFeatureHeroId = [];
    public string bgImage = "";
    public bool canFree;
    public int freeInterval;
    public int freeTimes;
    public int tokenSn;
    public int tokenCnt;
    public int diamondCost;
    public int diamond10Cost;
    public int diamond30Cost;
    public int sign;
    public int getGiftNum;
    public int dropId;
    public int timeTypeId;
    public string startTime = "";
    public string endTime = "";
    public string recommendBg = "";
    public string recommendTitle = "";
    public string recommendDesc = "";
    public int recommendHero;
    public string rateTipsTitle = "";
    public string rateTipsDesc = "";
    public string[] rateTipsValue = [];
    public string monthRateTitle = "";
    public string monthRateDesc = "";
    public string[] monthRateValue = [];
    public string secretRateTitle = "";
    public string secretRateDesc = "";
    public string[] secretRateValue = [];
    public string fontColor = "";
    public string colorStrip = "";
    public string elementColorFrame = "";

    public ConfSummonGroups()
    {
    }

    public ConfSummonGroups(
        int sn, string name, int mutex, int priority, int groupId, int groupWeight, int troopGroupId, int troopGroupWeight,
        int artifactGroupId, int artifactGroupWeight, int[] hideHeroId, int isActivity, string tip, string resultLanguage, string cardBg,
        string cardSide, int cardSideType, string cardFeaturBg, string atlantisTitleBg, string[] atlantisTitle, int[] featureHeroId,
        string featureTroopsImage, int featureHeroNum, int[] otherFeatureHeroId, string bgImage, bool canFree, int freeInterval,
        int freeTimes, int tokenSn, int tokenCnt, int diamondCost, int diamond10Cost, int diamond30Cost, int sign, int getGiftNum,
        int dropId, int timeTypeId, string startTime, string endTime, string recommendBg, string recommendTitle, string recommendDesc,
        int recommendHero, string rateTipsTitle, string rateTipsDesc, string[] rateTipsValue, string monthRateTitle, string monthRateDesc,
        string[] monthRateValue, string secretRateTitle, string secretRateDesc, string[] secretRateValue, string fontColor,
        string colorStrip, string elementColorFrame)
    {
        this.sn = sn;
        this.name = name;
        this.mutex = mutex;
        this.priority = priority;
        this.groupId = groupId;
        this.groupWeight = groupWeight;
        this.troopGroupId = troopGroupId;
        this.troopGroupWeight = troopGroupWeight;
        this.artifactGroupId = artifactGroupId;
        this.artifactGroupWeight = artifactGroupWeight;
        this.hideHeroId = hideHeroId;
        this.isActivity = isActivity;
        this.tip = tip;
        this.resultLanguage = resultLanguage;
        this.cardBg = cardBg;
        this.cardSide = cardSide;
        this.cardSideType = cardSideType;
        this.cardFeaturBg = cardFeaturBg;
        this.atlantisTitleBg = atlantisTitleBg;
        this.atlantisTitle = atlantisTitle;
        this.featureHeroId = featureHeroId;
        this.featureTroopsImage = featureTroopsImage;
        this.featureHeroNum = featureHeroNum;
        this.otherFeatureHeroId = otherFeatureHeroId;
        this.bgImage = bgImage;
        this.canFree = canFree;
        this.freeInterval = freeInterval;
        this.freeTimes = freeTimes;
        this.tokenSn = tokenSn;
        this.tokenCnt = tokenCnt;
        this.diamondCost = diamondCost;
        this.diamond10Cost = diamond10Cost;
        this.diamond30Cost = diamond30Cost;
        this.sign = sign;
        this.getGiftNum = getGiftNum;
        this.dropId = dropId;
        this.timeTypeId = timeTypeId;
        this.startTime = startTime;
        this.endTime = endTime;
        this.recommendBg = recommendBg;
        this.recommendTitle = recommendTitle;
        this.recommendDesc = recommendDesc;
        this.recommendHero = recommendHero;
        this.rateTipsTitle = rateTipsTitle;
        this.rateTipsDesc = rateTipsDesc;
        this.rateTipsValue = rateTipsValue;
        this.monthRateTitle = monthRateTitle;
        this.monthRateDesc = monthRateDesc;
        this.monthRateValue = monthRateValue;
        this.secretRateTitle = secretRateTitle;
        this.secretRateDesc = secretRateDesc;
        this.secretRateValue = secretRateValue;
        this.fontColor = fontColor;
        this.colorStrip = colorStrip;
        this.elementColorFrame = elementColorFrame;
    }

    public static int ColumnCount => 55;

    public static int KeyOf(ConfSummonGroups row) => row.sn;

    public static ConfSummonGroups Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadIntArray(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadInt(),
        rs.ReadString(), rs.ReadString(), rs.ReadStringArray(), rs.ReadIntArray(), rs.ReadString(), rs.ReadInt(), rs.ReadIntArray(),
        rs.ReadString(), rs.ReadBool(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(),
        rs.ReadString(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadStringArray(), rs.ReadString(), rs.ReadString(),
        rs.ReadStringArray(), rs.ReadString(), rs.ReadString(), rs.ReadStringArray(), rs.ReadString(), rs.ReadString(), rs.ReadString());
}
