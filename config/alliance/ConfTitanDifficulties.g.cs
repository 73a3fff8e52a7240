// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table TitanDifficulties, and through its static members the table itself.</summary>
public sealed class ConfTitanDifficulties : ConfTable<ConfTitanDifficulties, int>, IKeyedRow<ConfTitanDifficulties, int>
{
    public int sn;
    public int difficulty;
    public int btnName;
    public int titan;
    public int heros;
    public string icon = "";
    public int watcherHP;
    public int watcherInit;
    public int[] watcherPosition = [];
    public int watcherRound;
    public int watcherNum;
    public string watcherModel = "";
    public string watcherPic = "";
    public float watcherScale;
    public int manaDeduction;
    public int itemCd;
    public int itemDuration;
    public int monsterId;

    public ConfTitanDifficulties()
    {
    }

    public ConfTitanDifficulties(
        int sn, int difficulty, int btnName, int titan, int heros, string icon, int watcherHP, int watcherInit, int[] watcherPosition,
        int watcherRound, int watcherNum, string watcherModel, string watcherPic, float watcherScale, int manaDeduction, int itemCd,
        int itemDuration, int monsterId)
    {
        this.sn = sn;
        this.difficulty = difficulty;
        this.btnName = btnName;
        this.titan = titan;
        this.heros = heros;
        this.icon = icon;
        this.watcherHP = watcherHP;
        this.watcherInit = watcherInit;
        this.watcherPosition = watcherPosition;
        this.watcherRound = watcherRound;
        this.watcherNum = watcherNum;
        this.watcherModel = watcherModel;
        this.watcherPic = watcherPic;
        this.watcherScale = watcherScale;
        this.manaDeduction = manaDeduction;
        this.itemCd = itemCd;
        this.itemDuration = itemDuration;
        this.monsterId = monsterId;
    }

    public static int ColumnCount => 18;

    public static int KeyOf(ConfTitanDifficulties row) => row.sn;

    public static ConfTitanDifficulties Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadIntArray(), rs.ReadInt(), rs.ReadInt(), rs.ReadString(), rs.ReadString(), rs.ReadFloat(), rs.ReadInt(), rs.ReadInt(),
        rs.ReadInt(), rs.ReadInt());
}
