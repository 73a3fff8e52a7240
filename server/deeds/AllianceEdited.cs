namespace Tessaroon.Server;

/// <summary>The player has changed settings, labels or the notice of their alliance.</summary>
public sealed record AllianceEdited : IDeed;
