/*
 * Numbers the sounds that FightKit.Play casts to int and hands to SoundManager.
 */
namespace Tessaroon.Client;

/// <summary>The audio ids of the battle screen.</summary>
internal enum FightSound
{
    Shuffle = 2020,
    Spell = 2023,
    Music = 2030,
    Hit = 2031,
    HardHit = 2032,
    Heal = 2033,
    Victory = 2034,
    Defeat = 2035,
    Swap = 2201,
    SwingBack,
    Special,
    Blast,
    Ready,
    LieDown,
    Wave,
    /// <summary>
    /// Counted on from Swap this is 2208; BoardView.Burst climbs from here by chain step, up to
    /// 2213.
    /// </summary>
    FirstMatch,
    HighestMatch = FirstMatch + 5,
}
