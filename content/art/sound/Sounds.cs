namespace Tessaroon.Art;

/// <summary>One entry of the sound list: how it is recorded, and how much louder or softer than the others it is.</summary>
public sealed record Sound(string Name, Action<Tape> Record, double Level = 0, double LoopSeconds = 0)
{
    public bool IsMusic => Name.StartsWith("music-");
}

/// <summary>Every sound of the game.</summary>
public static class Sounds
{
    public static readonly Sound[] All =
    [
        new("music-city", CityMusic.Record, LoopSeconds: CityMusic.Seconds),
        new("music-battle", BattleMusic.Record, LoopSeconds: BattleMusic.Seconds),
        .. ButtonSounds.All, .. CitySounds.All, .. RewardSounds.All, .. BattleSounds.All,
    ];
}
