// Generated from config/tables.json by "dotnet run --project tools/generator". Change the schema, not this file.
#nullable enable

namespace Tessaroon.Config;

/// <summary>A row of the table NewDropTemplate, and through its static members the table itself.</summary>
public sealed class ConfNewDropTemplate : ConfTable<ConfNewDropTemplate, int>, IKeyedRow<ConfNewDropTemplate, int>
{
    public int sn;
    public int exp;
    public int Gem;
    public int Qorb;
    public int Gold;
    public int food;
    public int iron;
    public int trainee;
    public int[] rewardType = [];
    public int[] rewardId = [];
    public int[] rewardCount = [];
    [RefersTo(typeof(ConfNewDropGroups))] public int[] dropGroupId = [];

    public ConfNewDropTemplate()
    {
    }

    public ConfNewDropTemplate(
        int sn, int exp, int Gem, int Qorb, int Gold, int food, int iron, int trainee, int[] rewardType, int[] rewardId, int[] rewardCount,
        int[] dropGroupId)
    {
        this.sn = sn;
        this.exp = exp;
        this.Gem = Gem;
        this.Qorb = Qorb;
        this.Gold = Gold;
        this.food = food;
        this.iron = iron;
        this.trainee = trainee;
        this.rewardType = rewardType;
        this.rewardId = rewardId;
        this.rewardCount = rewardCount;
        this.dropGroupId = dropGroupId;
    }

    public static int ColumnCount => 12;

    public static int KeyOf(ConfNewDropTemplate row) => row.sn;

    public static ConfNewDropTemplate Read(ReadStream rs) => new(
        rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadInt(), rs.ReadIntArray(),
        rs.ReadIntArray(), rs.ReadIntArray(), rs.ReadIntArray());
}
