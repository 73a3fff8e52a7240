namespace Tessaroon.Server;

/// <summary>A hero has forgotten all talents.</summary>
public sealed record TalentsForgotten(long Hero) : IDeed;
