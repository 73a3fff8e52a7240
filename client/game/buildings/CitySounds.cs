namespace Tessaroon.Client;

/// <summary>The sounds of the city, as keys of the audio table.</summary>
public static class CitySounds
{
    public const int Tap = 2002, Landing = 2006, WorkStarts = 2011, Done = 2013;
}
