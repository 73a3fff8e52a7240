/*
 * Names the text keys for refusals in one place, so that the code that refuses and HeroCardTexts,
 * which writes the words, agree on them.
 */
namespace Tessaroon.Rows;

/// <summary>The keys of the tips with which the server refuses something about heroes.</summary>
public static class HeroRefusals
{
    public const string Unknown = "refusal_hero_unknown";
    public const string Twice = "refusal_hero_twice";
    public const string InTeam = "refusal_hero_in_team";
    public const string InCharge = "refusal_hero_in_charge";
    public const string OnErrand = "refusal_hero_on_errand";
    /// <summary>
    /// This key lacks the refusal prefix of its neighbours, so a search by prefix misses it.
    /// </summary>
    public const string ClassRuns = "ui_appoint_cant_relieve";
    public const string GuestGone = "refusal_guest_gone";
    public const string GuestAsleep = "refusal_guest_asleep";
    public const string NoPlace = "refusal_hero_no_place";
    public const string AllPlacesBought = "refusal_hero_all_places";
}
