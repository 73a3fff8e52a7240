/*
 * Keeps two lists with each player: the ids they have blocked, and the reports that others made
 * about them. A block request changes the sender's own list and is answered with the whole of it.
 * A report is stored with its target, while the reporter gets only a result code.
 */
namespace Tessaroon.Server;

/// <summary>Block lists, by which each client hides lines, and reports, which are kept with the reported player.</summary>
internal sealed class BlockFeature : IFeature
{
    private const int MostBlocked = 100, KeptReports = 50, LongestReport = 1024, Reasons = 4;

    public void Register(Registry on)
    {
        on.ChatRequest<CSZChatGainBlackList>((player, _) => PushList(player));
        on.ChatRequest<CSZChatModifyBlackList>(Modify);
        on.Request<CSReportChat>(TakeReport, refused: _ => new SCReportChat { ret = (int)AnswerCode.Refused });
    }

    private static void Modify(Player player, CSZChatModifyBlackList request)
    {
        var change = (BlockListChange)request.modifyType;
        var other = player.Change.Find((long)request.uid);
        // Players cannot block themselves, and a number that is neither Block nor Unblock is
        // refused before the list is touched.
        Refusal.Unless(other is not null && other != player && change is BlockListChange.Block or BlockListChange.Unblock);

        var blocked = player.Get<BlockList>().Ids;
        // Removing first keeps an id from being listed twice, and lets the unblocking of someone
        // who is not listed pass without effect.
        blocked.Remove(other.Id);
        if (change == BlockListChange.Block) blocked.Add(other.Id);

        // Counted after the change, so at the limit someone already listed can be blocked again
        // (100, 99, 100), while a new 101st is refused.
        Refusal.Unless(blocked.Count <= MostBlocked, "chat_block_list_full");
        PushList(player);
    }

    private static void PushList(Player player)
    {
        player.PushChat(new SCZChatBlackList
        {
            blackList = [.. player.Get<BlockList>().Ids.Select(id => ChatRoom.Describe(player.Change.Player(id)))],
        });
    }

    private static void TakeReport(Player player, CSReportChat request)
    {
        var target = player.Change.Find(request.targetId);
        // A missing quote counts as an empty one, so the report is still taken.
        var quoted = request.chatContent ?? "";
        Refusal.Unless(target is not null && target != player, AnswerCode.Refused);
        Refusal.Unless(request.reportType is >= 1 and <= Reasons && quoted.Length <= LongestReport, AnswerCode.Refused);

        // Only each player's latest report is kept, so nobody can push out those of others.
        var reports = target.Get<Complaints>().Reports;
        // With the reporter's older entry gone first, 50 kept reports stand for 50 different
        // players.
        reports.RemoveAll(report => report.By == player.Id);
        reports.Add(new Report(player.Id, request.reportType, quoted, player.Now));
        reports.KeepLatest(KeptReports);
        player.Push(new SCReportChat { ret = 0 });
    }

    /// <param name="Quoted">The line as the reporting client gave it.</param>
    private sealed record Report(long By, int Reason, string Quoted, long Time);

    private sealed class Complaints
    {
        public List<Report> Reports { get; set; } = [];
    }

    private sealed class BlockList
    {
        public List<long> Ids { get; set; } = [];
    }
}
