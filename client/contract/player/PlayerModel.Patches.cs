/*
 * Adds setters and energy counters to the player's model, many of which only convert or forward
 * their argument. Energy changes through AddPveEnergy, AddRaidEnergy and AddBossEnergy, which keep
 * the counter at 0 or above and raise onTokenChange after storing it, so that listeners read the
 * new value.
 */
namespace Tessaroon.Client;

public sealed partial class PlayerModel
{
    public string? Country { get; private set; }
    public int globalRank { get; private set; }

    /// <summary>
    /// Values beyond the range of int stop at its limit: 3000000000 becomes 2147483647.
    /// </summary>
    public void SetExp1(long value) => SetExp(int.CreateSaturating(value));

    public int GetTotalMaxExpByLv(int level) => 0;

    public void InformNewGiftBag()
    {
        // If the entry is null, the comparison is false and nothing is sent.
        if (Level >= ConfGuestReward.Get(1)?.level) NotificationManager.Instance.Notify(ApplicationCMD.NewGiftBag_LvUp, Level);
    }

    public void SetFiveStarNum(int value) => fiveStarNum = value;

    public void SetFood1(long value) => SetFood(value);

    public void SetRecruitNum1(long value) => SetRecruitNum(value);

    public string GetTokText(string? name) => NumHelper.ToNumberString(GetTokForString(name));

    /// <summary>Only raises <see cref="OnTokenChange"/>: every limit follows from the level or the buildings.</summary>
    public void AddTokMax(string name, int amount) => Raise(onTokenChange);

    [Kept] public string? AppflyerId { get; set; }

    public void SetGlobalRank(int value) => globalRank = value;

    public void AddRecoverPveEnergy(int amount) => AddPveEnergy(amount);
    public void AddRecoverRaidEnergy(int amount) => AddRaidEnergy(amount);
    public void AddRecoverBossEnergy(int amount) => AddBossEnergy(amount);

    public int GetEnergyNumber(int kind) => kind switch { 1 => PveEnergy, 2 => RaidEnergy, 3 => BossEnergy, _ => 0 };

    public void AddPveEnergy(int amount)
    {
        // Taking 8 from 5 is reported here before 0 is stored; the other two energies are held at
        // 0 without a report.
        if (PveEnergy + amount < 0) EventHelper.DoException("PveEnergy值减成负了");
        PveEnergy = Math.Max(PveEnergy + amount, 0);
        Raise(onTokenChange);
    }

    public void AddRaidEnergy(int amount)
    {
        RaidEnergy = Math.Max(RaidEnergy + amount, 0);
        Raise(onTokenChange);
    }

    public void AddBossEnergy(int amount)
    {
        BossEnergy = Math.Max(BossEnergy + amount, 0);
        Raise(onTokenChange);
    }
}
