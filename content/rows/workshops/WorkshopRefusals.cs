namespace Tessaroon.Rows;

/// <summary>Keys of the tips with which the server refuses work in a forge, a lodge or a camp.</summary>
public static class WorkshopRefusals
{
    public const string InUse = "refusal_workshop_in_use";
    public const string Idle = "refusal_workshop_idle";
    public const string Full = "refusal_workshop_full";
    public const string NoSuchFormula = "refusal_workshop_no_formula";
    public const string LevelTooLow = "refusal_workshop_level";
    public const string NotResearched = "refusal_workshop_not_researched";
    public const string Known = "refusal_workshop_known";
    public const string Elsewhere = "refusal_workshop_elsewhere";
    public const string NothingReady = "refusal_workshop_nothing_ready";
    public const string NoPlace = "refusal_workshop_no_place";
    public const string NoTeacher = "ui_appoint_stop_produce";
}
