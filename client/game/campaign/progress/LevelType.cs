namespace Tessaroon.Client;

/// <summary>The kind of a level. Pvp is a lookout.</summary>
public enum LevelType
{
    None = 0,
    Normal = 1,
    Elite = 2,
    Boss = 3,
    Pvp = 4,
}
