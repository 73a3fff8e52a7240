namespace Tessaroon.Rows;

/// <summary>Why the server does not let a hero grow, leave or go on an errand.</summary>
public sealed class GrowthRefusals : RowSet
{
    public const string OwnHelper = "refusal_hero_own_helper";
    public const string NothingToLearn = "refusal_hero_nothing_to_learn";
    public const string BelowCap = "refusal_hero_below_cap";
    public const string TopRank = "refusal_hero_top_rank";
    public const string NoCollege = "refusal_no_college";
    public const string TalentShut = "refusal_talent_shut";
    public const string NoTalents = "refusal_no_talents";
    public const string MustStay = "refusal_hero_must_stay";
    public const string ErrandGone = "refusal_errand_gone";
    public const string ErrandNotDone = "refusal_errand_not_done";
    public const string WrongRunners = "UI_dispatch_tips_003";
    public const string NothingToRenew = "UI_dispatch_tips_005";

    protected override void Write()
    {
        Text(OwnHelper, "Nobody can be their own helper.", "Niemand kann sich selbst helfen.");
        Text(NothingToLearn, "Training brings this hero nothing now.", "Training bringt hier gerade nichts.");
        Text(BelowCap, "First the top level of this rank.", "Erst die Höchststufe dieses Rangs.");
        Text(TopRank, "There is no higher rank for this hero.", "Höher steigt dieser Held nicht auf.");
        Text(NoCollege, "That takes a College.", "Dafür braucht es eine Akademie.");
        Text(TalentShut, "This talent cannot be learnt now.", "Dieses Talent ist gerade nicht dran.");
        Text(NoTalents, "There is nothing to forget yet.", "Es gibt noch nichts zu vergessen.");
        Text(MustStay, "Only rank 1 with 4 stars or more can leave.", "Gehen kann nur Rang 1 ab 4 Sternen.");
        Text(ErrandGone, "That errand is off the list.", "Diese Besorgung ist vom Tisch.");
        Text(ErrandNotDone, "They are not back yet.", "Sie sind noch nicht zurück.");
        Text(WrongRunners, "Fill every place and meet every wish.", "Besetz alle Plätze, erfüll jeden Wunsch.");
        Text(NothingToRenew, "No open errand is left to swap.", "Nichts Offenes zum Tauschen übrig.");
    }
}
