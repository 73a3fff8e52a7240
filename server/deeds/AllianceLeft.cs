namespace Tessaroon.Server;

/// <summary>The player is no member any more. If they were the last, the alliance has ended too.</summary>
public sealed record AllianceLeft(long AllianceId, bool WasDismissed) : IDeed;
