// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table MineTemplate, and through its static members the table itself.</summary>
public sealed class ConfMineTemplate : ConfTable<ConfMineTemplate, int>, IKeyedRow<ConfMineTemplate, int>
{
    public int sn;
    public int level;
    public int type;
    public string name = "";
    public string name2 = "";
    public string icon = "";
    public int isAttackable;
    public int baseCount;
    public int maxCount;
    public int attackWinDropId1;
    public int attackWinDropId2;
    public int attackWinDropId3;
    public int attackWinDropId4;
    public int attackWinDropId5;
    public int attackWinDropId6;
    public int attackWinResourceRate;
    public int defenseWinCount;
    public int producePerMin;
    public int newMineChanceNpc;
    public int newMineChancePlayer;
    public int delRequireMinMinerCount;
    public int npcStageId;
    public string attackRewardsPreview1 = "";
    public string attackRewardsPreview2 = "";
    public string attackRewardsPreview3 = "";
    public string attackRewardsPreview4 = "";
    public string attackRewardsPreview5 = "";
    public string attackRewardsPreview6 = "";

    public ConfMineTemplate()
    {
    }

    public ConfMineTemplate(
        int sn, int level, int type, string name, string name2, string icon, int isAttackable, int baseCount, int maxCount,
        int attackWinDropId1, int attackWinDropId2, int attackWinDropId3, int attackWinDropId4, int attackWinDropId5, int attackWinDropId6,
        int attackWinResourceRate, int defenseWinCount, int producePerMin, int newMineChanceNpc, int newMineChancePlayer,
        int delRequireMinMinerCount, int npcStageId, string attackRewardsPreview1, string attackRewardsPreview2,
        string attackRewardsPreview3, string attackRewardsPreview4, string attackRewardsPreview5, string attackRewardsPreview6)
    {
        this.sn = sn;
        this.level = level;
        this.type = type;
        this.name = name;
        this.name2 = name2;
        this.icon = icon;
        this.isAttackable = isAttackable;
        this.baseCount = baseCount;
        this.maxCount = maxCount;
        this.attackWinDropId1 = attackWinDropId1;
        this.attackWinDropId2 = attackWinDropId2;
        this.attackWinDropId3 = attackWinDropId3;
        this.attackWinDropId4 = attackWinDropId4;
        this.attackWinDropId5 = attackWinDropId5;
        this.attackWinDropId6 = attackWinDropId6;
        this.attackWinResourceRate = attackWinResourceRate;
        this.defenseWinCount = defenseWinCount;
        this.producePerMin = producePerMin;
        this.newMineChanceNpc = newMineChanceNpc;
        this.newMineChancePlayer = newMineChancePlayer;
        this.delRequireMinMinerCount = delRequireMinMinerCount;
        this.npcStageId = npcStageId;
        this.attackRewardsPreview1 = attackRewardsPreview1;
        this.attackRewardsPreview2 = attackRewardsPreview2;
        this.attackRewardsPreview3 = attackRewardsPreview3;
        this.attackRewardsPreview4 = attackRewardsPreview4;
        this.attackRewardsPreview5 = attackRewardsPreview5;
        this.attackRewardsPreview6 = attackRewardsPreview6;
    }

    public static int ColumnCount => 28;

    public static int KeyOf(ConfMineTemplate row) => row.sn;

    public static ConfMineTemplate Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(),
        rs.ReadString(), rs.ReadString(), rs.ReadString());
}
