namespace Tessaroon.Client;

/// <summary>Music is named through the audio table, so this list is empty.</summary>
public static class MusicNames;
