namespace Tessaroon.Client;

/// <summary>
/// The three rankings. The player's own row stands below a list that does not begin with it. A tab shows what is known at once, and asks anew.
/// </summary>
[Window(WindowType.Window_Rank, "Window_Rank/Window_Rank")]
public sealed class Window_RankScript : UIWindow
{
    private const int RowsInSight = 7;
    private const float FootHeight = 214;

    [Child("Rect_Top/GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("Rect_Top/Toggle_Menu/Content")] private readonly Toggle[] tabs = null!;
    [Child("Page/List")] private readonly RecyclingList list = null!;
    [Child("Page/Note")] private readonly Text note = null!;
    [Child("Page/Foot")] private readonly SceneObject foot = null!;
    [Child("Page/Foot/Player")] private readonly MedalRankItem ownRow = null!;
    [Child("Page/Foot/Alliance")] private readonly AllianceRankItem ownAllianceRow = null!;
    [Child("Page/Foot/NoAlliance")] private readonly SceneObject noAlliance = null!;

    private RankType shown;
    private float restingPosition;
    private List<DHumanRankingInfo> players = [];
    private List<DLeagueRankingInfo> alliances = [];

    public override bool IsFullScreen => true;

    public override void OnBack() => GoBack();

    protected override void OnInit()
    {
        GameButton_Close.Clicked += GoBack;
        list.Init(0, RowAt);
        foreach (var type in Enum.GetValues<RankType>()) TabOf(type).Chosen += () => Choose(type);
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(RankModel.Updated, OnAnswer);
        var asked = Data is Window_RankScriptParam plain ? (RankType)plain.rankType : (Data as Param?)?.rankType ?? default;
        Choose(Enum.IsDefined(asked) ? asked : RankType.GLOBALRANK);
    }

    private void GoBack() => WindowMemoryManager.HideWindow(Id);

    private Toggle TabOf(RankType type) => tabs[(int)type - 1];

    private void Choose(RankType type)
    {
        shown = type;
        TabOf(type).SetSilently(true);
        Fill(resetPosition: true);
        var server = RankNetManager.Instance;
        if (type == RankType.GLOBALRANK) server.RequestGlobalRankData();
        else if (type == RankType.LOCALRANK) server.RequestLocalRankData();
        else server.RequestAllianceRankData();
    }

    // The answer may move the player's row, so the list goes there again, unless the player has scrolled it.
    private void OnAnswer() => Fill(resetPosition: list.Position == restingPosition);

    private void Fill(bool resetPosition)
    {
        var answer = RankModel.Instance.AnswerFor(shown);
        var (own, others) = shown switch
        {
            RankType.GLOBALRANK => (answer?.rankings1, answer?.rankings2),
            RankType.LOCALRANK => (answer?.rankings3, answer?.rankings4),
            _ => (null, null),
        };
        var allianceAnswer = shown == RankType.ALLIANCERANK ? answer : null;
        players = others ?? [];
        alliances = allianceAnswer?.leagueRankings2 ?? [];

        var ownAlliance = allianceAnswer?.leagueRankings1;
        if (own is not null && IsInSight(players.FindIndex(player => player.id == own.id))) own = null;
        if (ownAlliance is not null && IsInSight(alliances.FindIndex(alliance => alliance.id == ownAlliance.id))) ownAlliance = null;

        ownRow.SceneObject.Active = own is not null;
        if (own is not null) ownRow.SetItemData(own, 0);
        ownAllianceRow.SceneObject.Active = ownAlliance is not null;
        if (ownAlliance is not null) ownAllianceRow.SetItemData(ownAlliance, 0);
        noAlliance.Active = allianceAnswer is { leagueRankings1: null };
        foot.Active = own is not null || ownAlliance is not null || noAlliance.Active;
        list.Transform.OffsetMin = list.Transform.OffsetMin with { Y = foot.Active ? FootHeight : 0 };

        list.SetCount(players.Count + alliances.Count, resetPosition);
        if (resetPosition && shown == RankType.LOCALRANK) ScrollToOwnRow();
        if (resetPosition) restingPosition = list.Position;
        note.SceneObject.Active = list.Count == 0;
        note.Value = GameText.Of(answer is null ? "rank_waiting" : "rank_empty");
    }

    /// <summary>Whether the list opens with this row in view, so that the foot need not repeat it.</summary>
    private bool IsInSight(int index) => index >= 0 && (shown == RankType.LOCALRANK || index < RowsInSight);

    private void ScrollToOwnRow()
    {
        const int RowsAbove = 4;
        var index = players.FindIndex(player => player.id == PlayerModel.Instance.ID);
        if (index > RowsAbove) list.MoveTo(index - RowsAbove);
    }

    private RecyclingItem RowAt(RecyclingList rows, int index)
    {
        var isAlliance = shown == RankType.ALLIANCERANK;
        var row = rows.NewItem(isAlliance ? "Alliance" : "Player");
        if (isAlliance) row.Get<AllianceRankItem>()!.SetItemData(alliances[index], index);
        else row.Get<MedalRankItem>()!.SetItemData(players[index], index);
        return row;
    }

    /// <summary>The tab to open at.</summary>
    public record struct Param(RankType rankType);
}
