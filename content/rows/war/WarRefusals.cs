namespace Tessaroon.Rows;

/// <summary>The keys of the tips with which the server refuses an attack in a war.</summary>
public static class WarRefusals
{
    public const string NoBattle = "refusal_war_no_battle";
    public const string Spectator = "refusal_war_spectator";
    public const string NoAttacks = "refusal_war_no_attacks";
    public const string Beaten = "refusal_war_beaten";
    public const string Taken = "refusal_war_taken";
    public const string LockLost = "refusal_war_lock_lost";
    public const string HeroSpent = "refusal_war_hero_spent";
}
