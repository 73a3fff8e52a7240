namespace Tessaroon.Server;

/// <summary>A player's side of titan hunts.</summary>
internal sealed class TitanPart
{
    /// <summary>The result whose reward is not taken yet.</summary>
    public TitanResult? Result { get; set; }

    /// <summary>The day on which the player last woke a titan by joining.</summary>
    public int WokeOneOn { get; set; }
}
