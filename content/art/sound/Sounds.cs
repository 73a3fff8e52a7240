namespace Tessaroon.Art;

/// <summary>Every sound of the game.</summary>
public static class Sounds
{
    public static readonly Sound[] All =
    [
        new("music-city", CityMusic.Record, LoopSeconds: CityMusic.Seconds),
        new("music-battle", BattleMusic.Record, LoopSeconds: BattleMusic.Seconds),
        .. ButtonSounds.All, .. CitySounds.All, .. RewardSounds.All, .. BattleSounds.All, .. BoardSounds.All,
    ];
}
