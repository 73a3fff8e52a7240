namespace Tessaroon.Client;

/// <summary>Effects of the interface are named where they are played, so this list is empty.</summary>
public static class ParticleForUINames;
