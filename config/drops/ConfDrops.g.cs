// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table Drops, and through its static members the table itself.</summary>
public sealed class ConfDrops : ConfTable<ConfDrops, int>, IKeyedRow<ConfDrops, int>
{
    public int sn;
    public int gemMin;
    public int gemMax;
    public int foodMin;
    public int foodMax;
    public int ironMin;
    public int ironMax;
    public int farmerMin;
    public int farmerMax;
    public int aetherOreMin;
    public int aetherOreMax;
    public int exp;
    public int[] sureItem = [];
    public int[] itemNum = [];
    public int[] sureHero = [];
    public int[] sureHeroNum = [];
    public int[] sureTroop = [];
    public int[] sureTroopNum = [];
    public int[] sureArtifact = [];
    public int[] sureArtifactNum = [];
    public int item1DropID;
    public int[] item1Num = [];
    public int item2DropID;
    public int[] item2Num = [];
    public int item3DropID;
    public int[] item3Num = [];
    public int item4DropID;
    public int[] item4Num = [];
    public int item5DropID;
    public int[] item5Num = [];
    public int heroDropID;
    public int[] heroNum = [];
    public int[] heroNumRate = [];
    public int troopDropID;
    public int[] troopNum = [];
    public int[] troopNumRate = [];
    public int artifactDropID;
    public int[] artifactNum = [];
    public int[] artifactNumRate = [];
    public int activeDropID;
    public int[] activeNum = [];
    public int specialDrop;
    [RefersTo(typeof(ConfGiftDrop))] public int specialDropID;
    public int[] otherItemId = [];
    public int[] otherItemNum = [];
    public int[] avatarDrop = [];

    public ConfDrops()
    {
    }

    public ConfDrops(
        int sn, int gemMin, int gemMax, int foodMin, int foodMax, int ironMin, int ironMax, int farmerMin, int farmerMax, int aetherOreMin,
        int aetherOreMax, int exp, int[] sureItem, int[] itemNum, int[] sureHero, int[] sureHeroNum, int[] sureTroop, int[] sureTroopNum,
        int[] sureArtifact, int[] sureArtifactNum, int item1DropID, int[] item1Num, int item2DropID, int[] item2Num, int item3DropID,
        int[] item3Num, int item4DropID, int[] item4Num, int item5DropID, int[] item5Num, int heroDropID, int[] heroNum, int[] heroNumRate,
        int troopDropID, int[] troopNum, int[] troopNumRate, int artifactDropID, int[] artifactNum, int[] artifactNumRate,
        int activeDropID, int[] activeNum, int specialDrop, int specialDropID, int[] otherItemId, int[] otherItemNum, int[] avatarDrop)
    {
        this.sn = sn;
        this.gemMin = gemMin;
        this.gemMax = gemMax;
        this.foodMin = foodMin;
        this.foodMax = foodMax;
        this.ironMin = ironMin;
        this.ironMax = ironMax;
        this.farmerMin = farmerMin;
        this.farmerMax = farmerMax;
        this.aetherOreMin = aetherOreMin;
        this.aetherOreMax = aetherOreMax;
        this.exp = exp;
        this.sureItem = sureItem;
        this.itemNum = itemNum;
        this.sureHero = sureHero;
        this.sureHeroNum = sureHeroNum;
        this.sureTroop = sureTroop;
        this.sureTroopNum = sureTroopNum;
        this.sureArtifact = sureArtifact;
        this.sureArtifactNum = sureArtifactNum;
        this.item1DropID = item1DropID;
        this.item1Num = item1Num;
        this.item2DropID = item2DropID;
        this.item2Num = item2Num;
        this.item3DropID = item3DropID;
        this.item3Num = item3Num;
        this.item4DropID = item4DropID;
        this.item4Num = item4Num;
        this.item5DropID = item5DropID;
        this.item5Num = item5Num;
        this.heroDropID = heroDropID;
        this.heroNum = heroNum;
        this.heroNumRate = heroNumRate;
        this.troopDropID = troopDropID;
        this.troopNum = troopNum;
        this.troopNumRate = troopNumRate;
        this.artifactDropID = artifactDropID;
        this.artifactNum = artifactNum;
        this.artifactNumRate = artifactNumRate;
        this.activeDropID = activeDropID;
        this.activeNum = activeNum;
        this.specialDrop = specialDrop;
        this.specialDropID = specialDropID;
        this.otherItemId = otherItemId;
        this.otherItemNum = otherItemNum;
        this.avatarDrop = avatarDrop;
    }

    public static int ColumnCount => 46;

    public static int KeyOf(ConfDrops row) => row.sn;

    public static ConfDrops Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(),
        rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadInt(),
        rs.ReadIntArray(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadInt(),
        rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadInt(), rs.ReadIntArray(),
        rs.ReadIntArray(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadInt(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadIntArray(),
        rs.ReadIntArray());
}
