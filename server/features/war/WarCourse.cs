using static Tessaroon.Rules.AllianceWarStage;

namespace Tessaroon.Server;

/// <summary>The way of a war from the preparation to the result. Any time may pass at once, such as a night without the server.</summary>
internal static class WarCourse
{
    private const long
        Preparation = 5 * TimeSpan.MillisecondsPerMinute,
        Battle = 24 * TimeSpan.MillisecondsPerHour,
        Celebration = 12 * TimeSpan.MillisecondsPerHour,
        Rest = 48 * TimeSpan.MillisecondsPerHour,
        Sleep = 30 * TimeSpan.MillisecondsPerMinute;

    private const int LeastWorth = 10, MoreWorth = 30;

    private static GameRows Rows => GameRows.Shipped;

    public static void Begin(Change change, long time, params (Alliance Alliance, List<Player> Fighters)[] sides)
    {
        var host = sides[0].Alliance.Id;
        var war = change.WarHostedBy(host);
        var skills = Rows.Of<ConfAllianceWarSkill>();
        war.Host = host;
        war.Skill = skills[war.Number % skills.Count].sn;
        war.Number++;
        war.Stage = BattleBefore;
        war.Ends = time + Preparation;
        war.Hits = [];
        war.Sides = [.. sides.Select(side => SideOf(side.Alliance, side.Fighters))];
        foreach (var (alliance, _) in sides)
        {
            change.WarClock(alliance.Id).Host = host;
            change.CancelTimer(new WarFeature.StageEnds(alliance.Id));
        }

        CatchUp(change, war, new(war) { IsNewStage = true, IsNewWar = true });
    }

    /// <summary>Shows those members to both sides as they are now.</summary>
    public static void Show(Change change, War war, params IEnumerable<WarMember> changed)
    {
        var news = new WarNews(war);
        news.Changed.UnionWith(changed);
        CatchUp(change, war, news);
    }

    /// <summary>Lets everything happen that is due, tells both sides, and sets the timer for what comes next.</summary>
    /// <param name="news">What the caller has done already.</param>
    public static void CatchUp(Change change, War war, WarNews? news = null)
    {
        news ??= new(war);
        while (war.NextEvent() is var next && next <= change.Now)
        {
            if (next == war.Ends) EndStage(change, war, next, news);
            else if (next == war.NeighboursAttackAt) WarNeighbours.Attack(change, war, next, news);
            else PassTime(war, next, news);
        }

        news.Tell(change);
        if (war.Stage != None) change.SetTimer(new WarFeature.Due(war.Host), war.NextEvent());
    }

    /// <summary>Ends an attack: the defenders have the health that is given to them already.</summary>
    /// <param name="pointsBefore">What the defender was still worth.</param>
    public static int Settle(War war, WarMember attacker, WarMember defender, int pointsBefore, long time, WarNews news)
    {
        var points = pointsBefore - defender.PointsLeft;
        attacker.Earned += points;
        war.Sides.Single(side => side.Members.Contains(attacker)).Points += points;
        if (defender.Stands) defender.Become(WarMemberStatus.Free);
        else defender.Become(WarMemberStatus.Asleep, until: time + Sleep);
        news.Add(new WarHit(attacker.PlayerId, defender.PlayerId, points, time));
        news.Changed.UnionWith([attacker, defender]);
        return points;
    }

    /// <summary>Before the battle the player's camp goes with them; later it stays, and their attacks end.</summary>
    public static void Leave(Player player, War war, long allianceId)
    {
        var change = player.Change;
        var side = war.SideOf(allianceId);
        if (side.Member(player.Id) is not { } member) return;

        if (war.Stage != BattleBefore)
        {
            member.HasLeft = true;
            player.LeaveFight(BattleType.War);
            List<WarMember> released = [.. war.Members.Where(other => other.Rival == player.Id)];
            released.ForEach(other => other.Become(WarMemberStatus.Free));
            Show(change, war, [member, .. released]);
            return;
        }

        side.Members.Remove(member);
        foreach (var other in WarReports.Audience(change, war)) other.Push(new SCDeleteWarGrid { humanId = { player.Id } });
        if (side.Members.Count == 0) Dissolve(change, war, side);
    }

    private static void Dissolve(Change change, War war, WarSide empty)
    {
        var rival = war.Against(empty).AllianceId;
        war.Stage = None;
        war.Sides = [];
        change.CancelTimer(new WarFeature.Due(war.Host));
        WarCalendar.Release(change, empty.AllianceId, restsUntil: 0);
        WarCalendar.SearchAgain(change, rival);
    }

    private static WarSide SideOf(Alliance alliance, List<Player> fighters)
    {
        var side = new WarSide { AllianceId = alliance.Id };
        side.Show(alliance.Settings);
        foreach (var player in fighters)
        {
            var member = new WarMember { PlayerId = player.Id };
            member.Muster(player);
            side.Members.Add(member);
        }

        return side;
    }

    private static void EndStage(Change change, War war, long time, WarNews news)
    {
        news.IsNewStage = true;
        switch (war.Stage)
        {
            case BattleBefore:
                war.Stage = BattleBegan;
                war.Ends = time + Battle;
                war.AttacksEach = WarRules.Attacks;
                war.MoreAttacksAt = time + (Battle / 2);
                war.NeighboursAttackAt = WarNeighbours.FirstAttack(change, war, time);
                war.Sides.ForEach(side => FixTeams(change, side));
                break;
            case BattleBegan:
                war.Stage = BattleEnd;
                war.Ends = time + Celebration;
                foreach (var member in war.Members) member.Become(WarMemberStatus.Free);
                WarRewards.Award(change, war, news);
                break;
            default:
                war.Stage = None;
                var alliances = war.Sides.ConvertAll(side => side.AllianceId);
                war.Sides = [];
                war.Hits = [];
                alliances.ForEach(alliance => WarCalendar.Release(change, alliance, restsUntil: time + Rest));
                break;
        }
    }

    private static void FixTeams(Change change, WarSide side)
    {
        side.Members.ForEach(member => member.Muster(change.Player(member.PlayerId)));
        var strongest = side.Members.Select(member => member.Power).DefaultIfEmpty().Max();
        side.Members.ForEach(member => member.Worth = LeastWorth + (MoreWorth * member.Power / Math.Max(1, strongest)));
    }

    private static void PassTime(War war, long time, WarNews news)
    {
        if (war.MoreAttacksAt <= time && war.AttacksEach == WarRules.Attacks)
        {
            war.AttacksEach *= 2;
            news.Changed.UnionWith(war.Members);
        }

        foreach (var member in war.Members.Where(member => member.Until <= time))
        {
            if (member.Status == WarMemberStatus.Asleep)
            {
                member.Team.ForEach(hero => hero.Health = hero.FullHealth);
                news.Risen.Add(member);
            }

            member.Become(WarMemberStatus.Free);
            news.Changed.Add(member);
        }
    }
}
