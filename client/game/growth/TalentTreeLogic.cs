namespace Tessaroon.Client;

/// <summary>The state of a hero's talent tree while it is shown.</summary>
public sealed class TalentTreeLogic;
