namespace Tessaroon.Client;

/// <summary>Sounds are named through the audio table, so this list is empty.</summary>
public static class SoundNames;
