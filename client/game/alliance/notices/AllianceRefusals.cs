using static Tessaroon.Client.AllianceError;

namespace Tessaroon.Client;

/// <summary>What the player is told for each refusal of an alliance's answers. Null for a number that we do not know.</summary>
internal static class AllianceRefusals
{
    public static AllianceError? ErrorOf(Enum refusal) => refusal switch
    {
        AllianceFoundingRefusal.HasAlliance or AllianceJoiningRefusal.HasAlliance => CreateError1,
        AllianceFoundingRefusal.TooPoor => TooLittleZest,
        AllianceFoundingRefusal.BadName or AllianceSettingRefusal.BadName => CreateError2,
        AllianceFoundingRefusal.NameTaken or AllianceSettingRefusal.NameTaken => CreateError3,
        AllianceFoundingRefusal.BadDescription or AllianceSettingRefusal.BadDescription => CreateError4,
        AllianceSettingRefusal.BadNotice => CreateError5,
        AllianceSettingRefusal.Closed => CreateError6,

        AllianceJoiningRefusal.AskedAlready => Error4,
        AllianceJoiningRefusal.TooManyRequests => Error5,
        AllianceJoiningRefusal.TooFewMedals => Error3,
        AllianceJoiningRefusal.BadWords => JoinError1,
        AllianceJoiningRefusal.Full or AllianceRequestRefusal.Full => Error2,
        AllianceRequestRefusal.HasAlliance => Error18,
        AllianceRequestRefusal.NoRequest => Error19,

        AllianceLeavingRefusal.StillLeads => Error20,
        AllianceDismissalRefusal.NoMember or AllianceRankRefusal.NoMember => Error12,
        AllianceRankRefusal.NoPlace => Error13,
        AllianceRecallRefusal.NotTheLeader or AllianceRecallRefusal.NotYours => Error12,
        AllianceRecallRefusal.TooNew => Error21,
        AllianceRecallRefusal.LeaderAwake => Error22,
        AllianceRecallRefusal.IsLeader => Error23,

        AllianceJoiningRefusal.Gone or AllianceRequestRefusal.Gone or AllianceLeavingRefusal.Gone or AllianceDismissalRefusal.Gone
            or AllianceRankRefusal.Gone or AllianceRecallRefusal.Gone or AllianceSettingRefusal.Gone => Error1,
        AllianceLeavingRefusal.NotYours or AllianceDismissalRefusal.NotYours or AllianceRankRefusal.NotYours
            or AllianceSettingRefusal.NotYours => Error6,
        AllianceRequestRefusal.NoRight or AllianceDismissalRefusal.NoRight or AllianceRankRefusal.NoRight
            or AllianceRankRefusal.NoRightToThisRank or AllianceRecallRefusal.NoRight or AllianceSettingRefusal.NoRight => Error7,
        _ => null,
    };
}
