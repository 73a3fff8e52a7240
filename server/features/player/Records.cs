namespace Tessaroon.Server;

/// <summary>A player's best, as the profile lists it. Alter it through <see cref="RecordFeature.Note"/>, which tells the client.</summary>
public sealed record Records
{
    public int HighestCombo { get; set; }

    public int MostMedals { get; set; }

    public int RaidWins { get; set; }

    /// <summary>The raids won since the last lost one.</summary>
    public int RaidStreak { get; set; }

    public int LongestRaidStreak { get; set; }

    public int Titans { get; set; }

    public int StrongestTitan { get; set; }

    public int HighestTitanDamage { get; set; }

    public int FinishingTitanStrikes { get; set; }
}
