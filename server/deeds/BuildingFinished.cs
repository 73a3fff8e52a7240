namespace Tessaroon.Server;

/// <summary>A builder has ended a job, and a building of this type and level stands.</summary>
public sealed record BuildingFinished(int BuildingType, int Level) : IDeed;
