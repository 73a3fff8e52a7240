namespace Tessaroon.Rows;

/// <summary>Keys of <see cref="ConfZombie"/>.</summary>
public static class SleepwalkerIds
{
    public const int Snuffle = 50001;
    public const int Dimmer = 50002;
    public const int Purr = 50003;
    public const int Curla = 50004;
    public const int Nipper = 50005;
    public const int Patches = 50006;
}
