namespace Tessaroon.Server;

/// <summary>The <c>errorCode</c>s of the alliance's answers. The protocol numbers them anew for each request.</summary>
internal static class AllianceCodes
{
    public static class Found
    {
        public const int HasAlliance = 1, TooPoor = 2, BadName = 3, BadDescription = 4, NameTaken = 5;
    }

    public static class Ask
    {
        public const int HasAlliance = 1, AskedAlready = 2, TooManyRequests = 3, Gone = 4, Full = 5, TooFewMedals = 6, BadWords = 7;
    }

    public static class Answer
    {
        public const int NoRight = 2, NoRequest = 3, Gone = 4, Full = 5;
    }

    public static class Leave
    {
        public const int Gone = 1, NotYours = 2, StillLeads = 3;
    }

    /// <summary>Dismissing, ranks, the recall, settings and labels begin alike.</summary>
    public static class Officer
    {
        public const int NoMember = 1, NotYours = 2, Gone = 3, NoRight = 4;
    }

    public static class Rank
    {
        public const int NoPlace = 6;
    }

    public static class Recall
    {
        public const int TooNew = 5, LeaderAwake = 6, IsLeader = 7;
    }

    public static class Edit
    {
        public const int BadName = 5, BadDescription = 6, NameTaken = 7, BadNotice = 8;
    }
}
