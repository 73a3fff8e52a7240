// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table Impact, and through its static members the table itself.</summary>
public sealed class ConfImpact : ConfTable<ConfImpact, int>, IKeyedRow<ConfImpact, int>
{
    public int sn;
    public string note = "";
    [TextKey] public string impactDes = "";
    [TextKey] public string buffTip = "";
    public int type;
    public int bulletTime;
    public int[] bulletID = [];
    public int waveNum;
    public int[] waveTime = [];
    public int bulletGap;
    public int[] hitEffect = [];
    public int delayEffect;
    public int delayEffect2;
    public int hitNum;
    public int[] hitTime = [];
    public int[] cutTime = [];
    public int delayTime;
    public int successRate;
    [Picture("buff")] public string buffIcon = "";
    public int hide;
    public int hideGroup;
    public int[] buffTime = [];
    public int[] buffTimeResetCondition = [];
    public int buffPer;
    public int buffPerSkill;
    public int buffPerSkillID;
    public int buffAdd;
    public int buffGroup;
    public int buffGroupOrder;
    public int impactType;
    public int buffType;
    public int buffType2;
    public int buffGroup2;
    public int resistGroup;
    public int[] data1 = [];
    public int[] data2 = [];
    public int[] data3 = [];
    public int[] data4 = [];
    public int[] data5 = [];
    public int[] data6 = [];
    public int[] num = [];
    public int[] rate = [];
    public int[] talentRate = [];

    public ConfImpact()
    {
    }

    public ConfImpact(
        int sn, string note, string impactDes, string buffTip, int type, int bulletTime, int[] bulletID, int waveNum, int[] waveTime,
        int bulletGap, int[] hitEffect, int delayEffect, int delayEffect2, int hitNum, int[] hitTime, int[] cutTime, int delayTime,
        int successRate, string buffIcon, int hide, int hideGroup, int[] buffTime, int[] buffTimeResetCondition, int buffPer,
        int buffPerSkill, int buffPerSkillID, int buffAdd, int buffGroup, int buffGroupOrder, int impactType, int buffType, int buffType2,
        int buffGroup2, int resistGroup, int[] data1, int[] data2, int[] data3, int[] data4, int[] data5, int[] data6, int[] num,
        int[] rate, int[] talentRate)
    {
        this.sn = sn;
        this.note = note;
        this.impactDes = impactDes;
        this.buffTip = buffTip;
        this.type = type;
        this.bulletTime = bulletTime;
        this.bulletID = bulletID;
        this.waveNum = waveNum;
        this.waveTime = waveTime;
        this.bulletGap = bulletGap;
        this.hitEffect = hitEffect;
        this.delayEffect = delayEffect;
        this.delayEffect2 = delayEffect2;
        this.hitNum = hitNum;
        this.hitTime = hitTime;
        this.cutTime = cutTime;
        this.delayTime = delayTime;
        this.successRate = successRate;
        this.buffIcon = buffIcon;
        this.hide = hide;
        this.hideGroup = hideGroup;
        this.buffTime = buffTime;
        this.buffTimeResetCondition = buffTimeResetCondition;
        this.buffPer = buffPer;
        this.buffPerSkill = buffPerSkill;
        this.buffPerSkillID = buffPerSkillID;
        this.buffAdd = buffAdd;
        this.buffGroup = buffGroup;
        this.buffGroupOrder = buffGroupOrder;
        this.impactType = impactType;
        this.buffType = buffType;
        this.buffType2 = buffType2;
        this.buffGroup2 = buffGroup2;
        this.resistGroup = resistGroup;
        this.data1 = data1;
        this.data2 = data2;
        this.data3 = data3;
        this.data4 = data4;
        this.data5 = data5;
        this.data6 = data6;
        this.num = num;
        this.rate = rate;
        this.talentRate = talentRate;
    }

    public static int ColumnCount => 43;

    public static int KeyOf(ConfImpact row) => row.sn;

    public static ConfImpact Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadInt(),
        rs.ReadIntArray(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadIntArray(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray(),
        rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray());
}
