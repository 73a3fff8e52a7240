namespace Tessaroon.Client;

/// <summary>What a sound does about copies of itself that still sound.</summary>
public enum SoundPlayType
{
    /// <summary>Plays beside them.</summary>
    Add = 0,

    /// <summary>Stops them first.</summary>
    Rest = 1,

    /// <summary>Stays silent.</summary>
    Skip = 2,
}
