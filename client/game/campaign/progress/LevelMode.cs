namespace Tessaroon.Client;

/// <summary>The difficulty of a level.</summary>
public enum LevelMode
{
    None = 0,
    Nomal = 1,
    Hard = 2,
}
