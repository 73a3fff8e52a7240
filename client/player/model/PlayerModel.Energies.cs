/*
 * Keeps the amount, the maximum and the last recovery time of the energies, as plain values that
 * UpDateTokNum or a direct setter writes. Only RefreshPveEnergyMax works a value out, from the row
 * of the player's level, and only it tells listeners. Amounts are not held to their maximum, so an
 * energy may stand above it.
 */
namespace Tessaroon.Client;

// Energies do not grow here: the server sends each new amount. The times of the last recovery are for countdowns.
public sealed partial class PlayerModel
{
    public int PveEnergy { get; private set; }
    public int RaidEnergy { get; private set; }
    public int BossEnergy { get; private set; }
    /// <summary>
    /// Has no maximum beside it, and GetTokMax accordingly answers 0 for BabylonTower.
    /// </summary>
    public int BTEnergy { get; private set; }
    public int Max_PveEnergy { get; private set; }
    public int Max_RaidEnergy { get; private set; }
    public int Max_BossEnergy { get; private set; }
    public long Last_PveEnergy_Time { get; private set; }
    public long Last_RaidEnergy_Time { get; private set; }
    public long Last_BossEnergy_Time { get; private set; }
    public long Last_BTEnergy_Time { get; private set; }

    public void SetPveEnergy(int value) => PveEnergy = value;
    public void SetRaidEnergy(int value) => RaidEnergy = value;
    public void SetBossEnergy(int value) => BossEnergy = value;
    public void SetBTEnergy(int value) => BTEnergy = value;
    public void SetMaxPveEnergy(int value) => Max_PveEnergy = value;
    public void SetMaxRaidEnergy(int value) => Max_RaidEnergy = value;
    public void SetMaxBossEnergy(int value) => Max_BossEnergy = value;
    /// <summary>
    /// A negative time is stored as 0, so -1 becomes 0 and a countdown never starts from a moment
    /// before the epoch.
    /// </summary>
    public void SetLastPveEnergyTime(long time) => Last_PveEnergy_Time = Math.Max(time, 0);
    public void SetLastRaidEnergyTime(long time) => Last_RaidEnergy_Time = Math.Max(time, 0);
    public void SetLastBossEnergyTime(long time) => Last_BossEnergy_Time = Math.Max(time, 0);
    public void SetLastBTEnergyTime(long time) => Last_BTEnergy_Time = Math.Max(time, 0);

    /// <summary>
    /// Reads LevelRow, so Level must already be the new one. It raises onTokenChange alone, without
    /// the REFRESH_TOKEN notification that AnnounceTokens adds.
    /// </summary>
    public void RefreshPveEnergyMax()
    {
        Max_PveEnergy = LevelRow.pveEnergy;
        Raise(onTokenChange);
    }
}
