/*
 * Holds strings that equal the names of their constants, since each is made with nameof. Renaming
 * a constant therefore changes the string too, and a lookup by the old name no longer matches it.
 */
namespace Tessaroon.Client;

/// <summary>The names of the heads of heroes.</summary>
public static class HeroHeadNames
{
    public const string Avatar_cultist_female_poisoner = nameof(Avatar_cultist_female_poisoner);
    public const string Avatar_cultist_female_poisoner_b = nameof(Avatar_cultist_female_poisoner_b);
    public const string Avatar_forest_female_druid = nameof(Avatar_forest_female_druid);
    public const string Avatar_nomad_female_archer = nameof(Avatar_nomad_female_archer);
    public const string Avatar_nordic_ancestral_warrior = nameof(Avatar_nordic_ancestral_warrior);
    public const string Avatar_oriental_brawler = nameof(Avatar_oriental_brawler);
}
