using Tessaroon.Rules.HeroDispatch;

namespace Tessaroon.Server;

/// <summary>The College's errands: a list for each day, sending heroes, and collecting what they bring.</summary>
internal sealed class ErrandFeature : IFeature
{
    public void Register(Registry on)
    {
        on.Login(LoginStage.Rest, PushList);
        on.Grow(LoginStage.Rest, PushIfNew);
        on.Deed<DayBegan>((player, _) => PushIfNew(player));
        on.Deed<BuildingFinished>((player, _) => PushIfNew(player));
        on.HeroDuty(HeroDuties.Errand, player => player.Get<ErrandBoard>().Errands.SelectMany(errand => errand.Heroes));
        on.Request<CSErrandList>((player, _) => PushList(player));
        on.Request<CSSendErrand>(Send, refused: _ => new SCSendErrand { result = false });
        on.Request<CSCollectErrand>(Collect, refused: _ => new SCCollectErrand { result = false });
        on.Request<CSRenewErrands>((player, _) => Renew(player), refused: _ => new SCRenewErrands { result = false });
    }

    private static bool IsListDue(Player player) =>
        player.Get<ErrandBoard>().Day < player.Today() && player.Get<City>().LevelOf(BuildingIds.College) > 0;

    private static void PushIfNew(Player player)
    {
        if (IsListDue(player)) PushList(player);
    }

    private static void PushList(Player player)
    {
        var board = player.Get<ErrandBoard>();
        if (IsListDue(player))
        {
            board.Day = player.Today();
            board.FillUp(player.Dice);
        }

        player.Push(new SCErrandList
        {
            level = board.Level,
            exp = board.Exp,
            resetTime = Calendar.StartOf(player.Today() + 1),
            errands = board.Errands.ConvertAll(errand => errand.Describe()),
        });
    }

    private static void Send(Player player, CSSendErrand request)
    {
        var errand = player.Get<ErrandBoard>().Find(request.id);
        var row = errand.Row;
        Refusal.Unless(errand.IsOpen, GrowthRefusals.ErrandGone);
        Refusal.Unless(request.heroes.Count == row.heronum, GrowthRefusals.WrongRunners);
        var team = request.heroes.ConvertAll(player.Hero);
        team.ForEach(hero => player.RefuseIfBusy(hero.Id, HeroDuties.Errand));
        var runners = team.ConvertAll(hero => new Runner(hero.Id, hero.Row, hero.Rank));
        Refusal.Unless(Staffing.Fits(Condition.AllOf(row), runners, row.heronum), GrowthRefusals.WrongRunners);

        errand.Heroes = [.. request.heroes];
        errand.End = player.Now + (row.time * TimeSpan.MillisecondsPerSecond);
        errand.Exp = row.exp[Staffing.Bracket(row, team.Sum(hero => hero.Power))];
        player.Push(new SCSendErrand { result = true, errand = errand.Describe() });
        player.Did(new ErrandSent(row.sn));
    }

    private static void Collect(Player player, CSCollectErrand request)
    {
        var board = player.Get<ErrandBoard>();
        var errand = board.Find(request.id);
        Refusal.Unless(!errand.IsOpen && player.Now >= errand.End, GrowthRefusals.ErrandNotDone);
        board.Errands.Remove(errand);
        board.Learn(errand.Exp);

        player.Push(new SCCollectErrand
        {
            result = true,
            id = errand.Id,
            level = board.Level,
            exp = board.Exp,
            dropInfo = player.Grant([errand.Reward], RewardSource.Errand),
        });
    }

    private static void Renew(Player player)
    {
        var board = player.Get<ErrandBoard>();
        Refusal.Unless(board.Errands.Exists(errand => errand.IsOpen), GrowthRefusals.NothingToRenew);
        player.Pay(ResourceIds.Gems, GameRows.Shipped.ValueOf(GameConstants.DISPATCH_REFRESH_COST));
        board.Swap(player.Dice);
        player.Push(new SCRenewErrands { result = true });
        PushList(player);
    }
}
