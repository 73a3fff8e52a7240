namespace Tessaroon.Server;

/// <summary>A letter from the game. Title and body are text keys, so that it can be read in any language.</summary>
public sealed record Letter(string TitleKey, string BodyKey)
{
    /// <summary>What stands for {0}, {1} and so on in the body.</summary>
    public IReadOnlyList<string> Arguments { get; init; } = [];

    public IReadOnlyList<Reward> Presents { get; init; } = [];

    /// <summary>Without one, it comes from City Hall.</summary>
    public string? SenderKey { get; init; }

    /// <summary>It opens by itself once the player is at leisure in the city.</summary>
    public bool PopsUp { get; init; }
}
