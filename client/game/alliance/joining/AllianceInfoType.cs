namespace Tessaroon.Client;

/// <summary>What <see cref="Window_AllianceInfoScript"/> shows above the members.</summary>
public enum AllianceInfoType
{
    /// <summary>The way in, for a player without an alliance.</summary>
    None = 0,

    /// <summary>The attacks that the alliance has left.</summary>
    War = 1,
}
