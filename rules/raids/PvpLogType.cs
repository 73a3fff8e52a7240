namespace Tessaroon.Rules;

/// <summary>The <c>pvpBattleType</c> of a raid, which is also the <c>type</c> of its <see cref="DBattleLog"/>.</summary>
public enum PvpLogType
{
    MATCH = 1,

    /// <summary>On somebody who has raided the player. Nobody takes revenge for it.</summary>
    REVERGE = 2,
}
