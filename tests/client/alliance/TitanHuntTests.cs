namespace Tessaroon.Client.Tests;

public sealed class TitanHuntTests : ShellTest
{
    private const int Cinderbelly = 104;

    public TitanHuntTests() : base(new MadeUpPlayer()) => MadeUpAlliance.Lead();

    private static AllianceTitanData Hunt => AllianceModel.Instance.MyAllianceData.AllianceTitanData;

    private static long Self => PlayerModel.Instance.ID;

    [Fact]
    public void Attacks_of_one_member_count_together_and_who_was_faster_stands_higher()
    {
        Send([Attack(2, 100, at: 5), Attack(1, 150, at: 6), Attack(2, 50, at: 9), Attack(3, 0, at: 1), Attack(99, 70, at: 2)]);

        Assert.Equal([(1, 150, 1), (2, 150, 2), (99, 70, 1)], Told(Hunt.GetTopAllianceTitanDamageList()));
        Assert.Equal([(2, 150, 2), (3, 0, 1), (99, 70, 1), (1, 150, 1)], Told(Hunt.GetTopAllianceTitanAtkNumList()));
        Assert.Equal([9, 6, 5, 2, 1], Hunt.AllianceTitanEventList.Select(attack => attack.LogTime));

        // All members, and the attacker who has left.
        var everybody = Hunt.GetAllianceTitanDamageList().Select(attacker => attacker.MemberId).ToList();
        Assert.Equal([1L, 2, 99], everybody.Take(3));
        Assert.Equal(AllianceModel.Instance.MyAllianceData.AllianceMemberInfoDict.Keys.Append(99).Order(), everybody.Order());
        Assert.False(Hunt.IsIAttack);

        Send([Attack(Self, 1, at: 10)]);
        Assert.True(Hunt.IsIAttack);
    }

    [Theory]
    [InlineData(1, Cinderbelly, 5000, new[] { Cinderbelly }, 5000)]
    [InlineData(1, 0, 5000, new[] { 0 }, 5000)]
    [InlineData(2, Cinderbelly, 5000, new[] { 0, Cinderbelly }, 5000)]
    [InlineData(3, Cinderbelly, 5000, new[] { 0, Cinderbelly }, 5000)]
    public void A_page_lists_the_titan_that_is_up_or_the_wait_above_the_last(int status, int sn, long next, int[] listed, long until)
    {
        MadeUpTitan.Send(new() { sn = sn, hp = 7, status = status, nextTime = next });

        Assert.Equal(listed, Hunt.GetAllianceTitanInfoList().Select(titan => titan!.Id));
        Assert.Equal(until, Hunt.GetCurAllianceTitanInfo()!.EndTime);
    }

    [Fact]
    public void An_update_without_a_titan_changes_nothing_and_a_dismissed_member_keeps_nothing()
    {
        Send([Attack(1, 150, at: 6)]);
        AllianceModel.Instance.SCLeagueUpdate(new() { updateInfo = new() { hasLeague = true } });
        Assert.Equal(Cinderbelly, Hunt.CurAllianceTitanInfo!.Id);

        AllianceModel.Instance.SCLeagueUpdate(new() { updateInfo = new() { hasLeague = false } });
        Assert.Null(Hunt.GetCurAllianceTitanInfo());
        Assert.Empty(Hunt.AllianceTitanEventList);

        AllianceModel.Instance.MyAllianceData.SetAllianceTitanData(null);
        Assert.Equal(-1, Hunt.GetCurAllianceTitanInfo()!.EndTime);
    }

    [Fact]
    public void The_titan_gets_its_spot_once_the_chapter_is_known_and_moves_only_when_the_next_one_comes()
    {
        ConfAllianceBossIndex.Table.Fill([new ConfAllianceBossIndex(1, [3])]);
        Send([], next: 5_000_000);
        Assert.Equal(new(-1055, 39), Hunt.CurTitanPos);

        ConfAllianceBossIndex.Table.Fill([new ConfAllianceBossIndex(1, [4])]);
        Send([], next: 5_000_000);
        Assert.Equal(new(-1055, 39), Hunt.CurTitanPos);

        Send([], next: 5_001_000);
        Assert.Equal(new(865, 159), Hunt.CurTitanPos);

        // Somebody else on this device draws for himself.
        ConfAllianceBossIndex.Table.Fill([new ConfAllianceBossIndex(1, [3])]);
        new MadeUpPlayer().LogIn(human => human.id = 43);
        Assert.Equal(new(-1055, 39), Hunt.CurTitanPos);
    }

    [Theory]
    [InlineData(new[] { 10, 30, 60 }, 20, new[] { 1f, 0.5f, 0f })]
    [InlineData(new[] { 10, 10, 20 }, 15, new[] { 1f, 0f, 0.5f })]
    [InlineData(new[] { 10, 30 }, 20, new[] { 0f, 0f, 0f })]
    public void Dart_hits_fill_one_goal_after_the_other(int[] goals, int hits, float[] bars)
    {
        var group = Open(WindowType.Window_AllianceTitanHuntResults).Find("HarpoonHitGroup")!;

        new AllianceHarpoonHit(group).SetData([.. goals], hits, 0, 0);

        Assert.Equal(bars, Enumerable.Range(1, 3).Select(each => group.Find<Slider>($"Progress{each}")!.Value));
    }

    [Theory]
    [InlineData(WindowType.Window_Alliance)]
    [InlineData(WindowType.Window_AllianceTitanHunt)]
    [InlineData(WindowType.Window_AllianceTitanDamageList)]
    [InlineData(WindowType.Window_AllianceTitanAtkNumList)]
    [InlineData(WindowType.Window_AllianceTitanHuntResult)]
    [InlineData(WindowType.Window_AllianceTitanHuntResults)]
    public void Mark_up_in_an_attacker_s_name_shows_as_it_was_typed(int window)
    {
        const string Name = "<size=99><b>Ada</b>";
        Send([new() { humanId = 1, name = Name, damage = 7, logTime = 5 }]);
        AllianceModel.Instance.MyAllianceData.SetAllianceTitanBattleResult(new() { bossId = Cinderbelly, topName = Name });
        Hunt.SetAllianceTitanResult(new() { bossId = Cinderbelly, players = [new() { humanId = 1, name = Name }] });

        WindowManager.ShowWindow(window, window switch
        {
            WindowType.Window_Alliance => new Window_AllianceScript.Param((int)Window_AllianceScript.MenuType.Titans),
            WindowType.Window_AllianceTitanHunt => Hunt.CurAllianceTitanInfo,
            _ => null,
        });

        var shown = Await(window).GetAllBelow<Text>().Select(text => Markup.Strip(text.Value)).ToList();
        Assert.Contains(shown, text => text.Contains("<b>Ada</b>"));
    }

    private static DLeagueBossEvent Attack(long member, int damage, long at) =>
        new() { humanId = member, name = $"{member}", damage = damage, logTime = at };

    private static void Send(List<DLeagueBossEvent> attacks, long next = 5000) =>
        MadeUpTitan.Send(new() { sn = Cinderbelly, hp = 7, status = 1, nextTime = next, events = attacks });

    private static IEnumerable<(int, int, int)> Told(List<AllianceTitanEvent> attackers) =>
        attackers.Select(attacker => ((int)attacker.MemberId, attacker.Damage, attacker.AttackNum));
}
