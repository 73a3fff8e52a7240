namespace Tessaroon.Server;

/// <summary>The player has founded or joined an alliance, and has been sent it.</summary>
public sealed record AllianceJoined(long AllianceId, bool IsFounder) : IDeed;
