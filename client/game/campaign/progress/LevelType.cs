namespace Tessaroon.Client;

/// <summary>The kind of a level.</summary>
public enum LevelType
{
    None = 0,
    Normal = LevelTypes.Normal,
    Elite = LevelTypes.Elite,
    Boss = LevelTypes.Boss,
    Pvp = LevelTypes.Lookout,
}
