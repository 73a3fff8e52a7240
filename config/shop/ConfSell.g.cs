// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table Sell, and through its static members the table itself.</summary>
public sealed class ConfSell : ConfTable<ConfSell, int>, IKeyedRow<ConfSell, int>
{
    public int sn;
    public string dataSellName = "";
    public string dataSellType = "";
    public int type;
    public int group;
    public int position;
    public int push;
    public int pushTime;
    public int limitType;
    public string value1 = "";
    public string value1_bucketNormal = "";
    public string value1_bucketEarlyBird = "";
    public string value2 = "";
    public string value3 = "";
    public int limitNum;
    public int dropId;
    public int preventGift;
    public int mailId;
    public int[] preRecharge = [];
    public string version = "";
    public string versionList = "";
    public int[] Platform = [];
    public string mainIcon = "";
    public float mainIconSizeX;
    public float mainIconSizeY;
    public string mainIconDesc = "";
    public int layout;
    public int priority;
    public string nameBgImageColor = "";
    public string name = "";
    public string nameColor1 = "";
    public string nameColor2 = "";
    public string nameColor3 = "";
    public string nameColor4 = "";
    public string nameColor5 = "";
    public string nameColor6 = "";
    public string desc = "";
    public string descColor = "";
    public string descColor2 = "";
    public int discount;
    public string discountDesc = "";
    public string bgImage = "";
    public string bgImageColor = "";
    public int bgHumanId;
    public string bgHumanAnimation = "";
    public float bgHumanScaleX;
    public float bgHumanScaleY;
    public float bgHumanPosX;
    public float bgHumanPosY;
    public string bgEffect = "";
    public string bgEffectColor = "";
    public string bgEffectColor2 = "";
    public string bgImageFrame = "";
    public string bgImageFrameColor = "";
    public string bgImageFrame2 = "";
    public string bgImageFrameColor2 = "";
    public string rewardTitleBg = "";
    public string rewardTitleColor = "";
    public string ribbonDesc = "";
    public string[] itemDesc = [];
    [TextKey] public string[] itemDesc2 = [];
    [TextKey] public string[] itemDesc3 = [];
    public string[] itemDesc4 = [];
    public string itemDescColor = "";
    public string[] itemImage = [];
    public string itemImageEffectColor1 = "";
    public string itemImageEffectColor2 = "";
    public string dalyBgColor = "";
    public string dalyNormalImage = "";
    public string dalyOpenImage = "";
    public string dalyExImage = "";
    public string[] dalyDecorateImage = [];
    public float[] dalyDecorateImageScale = [];
    public float[] dalyDecorateImageX = [];
    public float[] dalyDecorateImageY = [];
    public string dalyRewardTitle = "";
    public string dalyRewardTitleColor1 = "";
    public string dalyRewardTitleColor2 = "";
    public string dalySRewardTitle = "";
    public string dalySRewardTitleColor1 = "";
    public string dalySRewardTitleColor2 = "";
    public string stockColor = "";
    public string dalyAddImageColor = "";
    public string dalyEffectName = "";
    public string dalyDateColor = "";
    public string dalyAreaBgColor = "";
    public string[] dalyDateEffectColor = [];

    public ConfSell()
    {
    }

    public ConfSell(
        int sn, string dataSellName, string dataSellType, int type, int group, int position, int push, int pushTime, int limitType,
        string value1, string value1_bucketNormal, string value1_bucketEarlyBird, string value2, string value3, int limitNum, int dropId,
        int preventGift, int mailId, int[] preRecharge, string version, string versionList, int[] Platform, string mainIcon,
        float mainIconSizeX, float mainIconSizeY, string mainIconDesc, int layout, int priority, string nameBgImageColor, string name,
        string nameColor1, string nameColor2, string nameColor3, string nameColor4, string nameColor5, string nameColor6, string desc,
        string descColor, string descColor2, int discount, string discountDesc, string bgImage, string bgImageColor, int bgHumanId,
        string bgHumanAnimation, float bgHumanScaleX, float bgHumanScaleY, float bgHumanPosX, float bgHumanPosY, string bgEffect,
        string bgEffectColor, string bgEffectColor2, string bgImageFrame, string bgImageFrameColor, string bgImageFrame2,
        string bgImageFrameColor2, string rewardTitleBg, string rewardTitleColor, string ribbonDesc, string[] itemDesc, string[] itemDesc2,
        string[] itemDesc3, string[] itemDesc4, string itemDescColor, string[] itemImage, string itemImageEffectColor1,
        string itemImageEffectColor2, string dalyBgColor, string dalyNormalImage, string dalyOpenImage, string dalyExImage,
        string[] dalyDecorateImage, float[] dalyDecorateImageScale, float[] dalyDecorateImageX, float[] dalyDecorateImageY,
        string dalyRewardTitle, string dalyRewardTitleColor1, string dalyRewardTitleColor2, string dalySRewardTitle,
        string dalySRewardTitleColor1, string dalySRewardTitleColor2, string stockColor, string dalyAddImageColor, string dalyEffectName,
        string dalyDateColor, string dalyAreaBgColor, string[] dalyDateEffectColor)
    {
        this.sn = sn;
        this.dataSellName = dataSellName;
        this.dataSellType = dataSellType;
        this.type = type;
        this.group = group;
        this.position = position;
        this.push = push;
        this.pushTime = pushTime;
        this.limitType = limitType;
        this.value1 = value1;
        this.value1_bucketNormal = value1_bucketNormal;
        this.value1_bucketEarlyBird = value1_bucketEarlyBird;
        this.value2 = value2;
        this.value3 = value3;
        this.limitNum = limitNum;
        this.dropId = dropId;
        this.preventGift = preventGift;
        this.mailId = mailId;
        this.preRecharge = preRecharge;
        this.version = version;
        this.versionList = versionList;
        this.Platform = Platform;
        this.mainIcon = mainIcon;
        this.mainIconSizeX = mainIconSizeX;
        this.mainIconSizeY = mainIconSizeY;
        this.mainIconDesc = mainIconDesc;
        this.layout = layout;
        this.priority = priority;
        this.nameBgImageColor = nameBgImageColor;
        this.name = name;
        this.nameColor1 = nameColor1;
        this.nameColor2 = nameColor2;
        this.nameColor3 = nameColor3;
        this.nameColor4 = nameColor4;
        this.nameColor5 = nameColor5;
        this.nameColor6 = nameColor6;
        this.desc = desc;
        this.descColor = descColor;
        this.descColor2 = descColor2;
        this.discount = discount;
        this.discountDesc = discountDesc;
        this.bgImage = bgImage;
        this.bgImageColor = bgImageColor;
        this.bgHumanId = bgHumanId;
        this.bgHumanAnimation = bgHumanAnimation;
        this.bgHumanScaleX = bgHumanScaleX;
        this.bgHumanScaleY = bgHumanScaleY;
        this.bgHumanPosX = bgHumanPosX;
        this.bgHumanPosY = bgHumanPosY;
        this.bgEffect = bgEffect;
        this.bgEffectColor = bgEffectColor;
        this.bgEffectColor2 = bgEffectColor2;
        this.bgImageFrame = bgImageFrame;
        this.bgImageFrameColor = bgImageFrameColor;
        this.bgImageFrame2 = bgImageFrame2;
        this.bgImageFrameColor2 = bgImageFrameColor2;
        this.rewardTitleBg = rewardTitleBg;
        this.rewardTitleColor = rewardTitleColor;
        this.ribbonDesc = ribbonDesc;
        this.itemDesc = itemDesc;
        this.itemDesc2 = itemDesc2;
        this.itemDesc3 = itemDesc3;
        this.itemDesc4 = itemDesc4;
        this.itemDescColor = itemDescColor;
        this.itemImage = itemImage;
        this.itemImageEffectColor1 = itemImageEffectColor1;
        this.itemImageEffectColor2 = itemImageEffectColor2;
        this.dalyBgColor = dalyBgColor;
        this.dalyNormalImage = dalyNormalImage;
        this.dalyOpenImage = dalyOpenImage;
        this.dalyExImage = dalyExImage;
        this.dalyDecorateImage = dalyDecorateImage;
        this.dalyDecorateImageScale = dalyDecorateImageScale;
        this.dalyDecorateImageX = dalyDecorateImageX;
        this.dalyDecorateImageY = dalyDecorateImageY;
        this.dalyRewardTitle = dalyRewardTitle;
        this.dalyRewardTitleColor1 = dalyRewardTitleColor1;
        this.dalyRewardTitleColor2 = dalyRewardTitleColor2;
        this.dalySRewardTitle = dalySRewardTitle;
        this.dalySRewardTitleColor1 = dalySRewardTitleColor1;
        this.dalySRewardTitleColor2 = dalySRewardTitleColor2;
        this.stockColor = stockColor;
        this.dalyAddImageColor = dalyAddImageColor;
        this.dalyEffectName = dalyEffectName;
        this.dalyDateColor = dalyDateColor;
        this.dalyAreaBgColor = dalyAreaBgColor;
        this.dalyDateEffectColor = dalyDateEffectColor;
    }

    public static int ColumnCount => 87;

    public static int KeyOf(ConfSell row) => row.sn;

    public static ConfSell Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadIntArray(), rs.ReadString(), rs.ReadString(), rs.ReadIntArray(), rs.ReadString(), rs.ReadFloat(),
        rs.ReadFloat(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(),
        rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(),
        rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadString(), rs.ReadFloat(), rs.ReadFloat(),
        rs.ReadFloat(), rs.ReadFloat(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(),
        rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadStringArray(), rs.ReadStringArray(),
        rs.ReadStringArray(), rs.ReadStringArray(), rs.ReadString(), rs.ReadStringArray(), rs.ReadString(), rs.ReadString(),
        rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadStringArray(), rs.ReadFloatArray(), rs.ReadFloatArray(),
        rs.ReadFloatArray(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(),
        rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadStringArray());
}
