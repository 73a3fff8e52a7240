namespace Tessaroon.Server;

/// <summary>Marks the slices that hold what a player owns or has reached, which no request may touch during the tutorial.</summary>
internal interface IPossession;
