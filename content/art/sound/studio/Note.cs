namespace Tessaroon.Art;

/// <summary>What an instrument is asked to play. The seed gives every stroke its own small irregularities.</summary>
public readonly record struct Note(double Hertz, double Seconds, double Force, int Seed);
