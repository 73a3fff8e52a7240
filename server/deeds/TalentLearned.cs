namespace Tessaroon.Server;

/// <summary>A hero has learned a talent.</summary>
public sealed record TalentLearned(long Hero) : IDeed;
