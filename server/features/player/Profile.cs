namespace Tessaroon.Server;

/// <summary>What other players may know of a player, and when they came.</summary>
public sealed class Profile
{
    private const long PlainBackground = 101L << 32;

    public string Name { get; set; } = "";

    public int Level { get; set; } = 1;

    public int Medals { get; set; }

    /// <summary>A row of <see cref="ConfHeadPhoto"/>.</summary>
    public int Head { get; set; } = Faces.First;

    public long AvatarInfo { get; set; } = PlainBackground;

    public long Created { get; set; }

    /// <summary>When they last came or went; 0 for a player who has never been online.</summary>
    public long LastSeen { get; set; }

    public int Logins { get; set; }
}
