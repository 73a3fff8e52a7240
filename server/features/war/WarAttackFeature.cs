/*
 * Takes a player's attack in a war through its steps. Look only answers whether a camp can be
 * attacked, Choose locks it, Begin turns the lock into a fight and books the attack and the
 * heroes, and Settle writes the outcome into the war, or GiveBack undoes the booking. Choose must
 * come before Begin, which refuses a camp that is not locked. Obstacle holds the rules that Look,
 * Choose and Begin share, and changes of the war go out through WarCourse.
 */
namespace Tessaroon.Server;

/// <summary>A player's attacks on the camps of the other side: choosing one, and the fight.</summary>
internal sealed class WarAttackFeature : FightKind<SCLeagueWarBattle, WarAttackFeature.Terms>, IFeature
{
    private const long LockTime = 3 * TimeSpan.MillisecondsPerMinute;

    public override BattleType Type => BattleType.War;

    public void Register(Registry on)
    {
        on.Fight(this);
        on.Request<CSCanAttackTarget>(Look, refused: request => new SCCanAttackTarget { result = false, targetId = request.targetId });
        on.Request<CSLockTarget>(Choose, refused: request => new SCLockTarget { result = false, targetId = request.targetId });
        on.Request<CSReleaseLock>(Release, refused: request => new SCReleaseLock { result = false, targetId = request.targetId });
        on.Request<CSLeagueWarBattle>(Begin, refused: _ => new SCLeagueWarBattle { result = false });
    }

    protected override FightStart Read(SCLeagueWarBattle start) => FightStarts.Of(GameRows.Shipped, start);

    protected override void Settle(Player player, Terms terms, Fight fight, SCBattleResult answer)
    {
        answer.targetId = terms.Target;
        // Null when the battle has ended, another war runs or the player is not in this one. The
        // war then stays as it is.
        if (Running(player, terms) is not var (war, attacker, target))
        {
            answer.result = answer.win = false;
            answer.errorCode = (int)(player.Alliance() is null ? FightRefusal.NoMember : FightRefusal.TooLate);
            return;
        }

        // Taken before the loop overwrites the heroes' health, because WarCourse.Settle is handed
        // the points that the camp had before this fight.
        var before = target.PointsLeft;
        foreach (var foe in fight.Waves.SelectMany(wave => wave))
        {
            // Foes are matched to the stored heroes by position, so the camp keeps its wounds
            // after the fight. Each foe needs a hero at its position, as the one found is used
            // without a check.
            target.Team.Find(hero => hero.Position == foe.Card.Position)!.Health = foe.Health;
        }

        var news = new WarNews(war);
        var points = WarCourse.Settle(war, attacker, target, before, player.Now, news);
        answer.attackerGetPoint = answer.defenderReducePoint = points;
        answer.defenderPoint = target.PointsLeft;
        WarCourse.CatchUp(player.Change, war, news);
    }

    protected override void GiveBack(Player player, Terms terms)
    {
        if (Running(player, terms) is not var (war, attacker, target)) return;

        // Takes back what Begin has booked: one attack, the heroes named in Terms, and the camp's
        // state, which would otherwise keep others away.
        attacker.Attacks--;
        attacker.SpentHeroes.RemoveAll(terms.Heroes.Contains);
        target.Become(WarMemberStatus.Free);
        WarCourse.Show(player.Change, war, attacker, target);
    }

    /// <summary>
    /// The Uid is compared because the host may be in its next war by now: Terms for "5-2" do not
    /// fit the war "5-3", so an old fight cannot change it.
    /// </summary>
    private static (War War, WarMember Attacker, WarMember Target)? Running(Player player, Terms terms) =>
        player.War() is { IsBattle: true } war && war.Uid == terms.War && player.MemberIn(war) is { } attacker
            ? (war, attacker, war.Members.Single(member => member.PlayerId == terms.Target))
            : null;

    /// <summary>The reason why the player cannot attack that camp now, or null.</summary>
    private static string? Obstacle(Player player, War? war, WarMember? target)
    {
        // The order counts, as later checks rely on the running battle, the membership and the
        // known target that earlier ones have made sure of.
        if (war is not { IsBattle: true }) return WarRefusals.NoBattle;
        if (player.MemberIn(war) is not { } self) return WarRefusals.Spectator;
        if (target is null || war.SideOf(player.Alliance()!.Id).Members.Contains(target)) return RefusalKeys.NotNow;
        if (war.AttacksLeft(self) == 0) return WarRefusals.NoAttacks;
        if (!target.Stands) return WarRefusals.Beaten;
        // A camp locked by player 8 is open to player 8 and taken for player 9; a free one is open
        // to both.
        return target.Status == WarMemberStatus.Free || target.Rival == player.Id ? null : WarRefusals.Taken;
    }

    private static (War War, WarMember Self, WarMember Target) Attackable(Player player, long targetId)
    {
        var war = player.War();
        var target = war?.Members.FirstOrDefault(member => member.PlayerId == targetId);
        if (Obstacle(player, war, target) is { } reason) throw new Refusal(reason);
        return (war!, player.MemberIn(war)!, target!);
    }

    /// <summary>Only a question, so the answer comes without a tip.</summary>
    private static void Look(Player player, CSCanAttackTarget request)
    {
        var war = player.War();
        var target = war?.Members.FirstOrDefault(member => member.PlayerId == request.targetId);
        player.Push(new SCCanAttackTarget { result = Obstacle(player, war, target) is null, targetId = request.targetId });
    }

    private void Choose(Player player, CSLockTarget request)
    {
        // Comes before Attackable, so that the check sees the war as it is once an earlier fight
        // has been left.
        player.LeaveFight(Type);
        var (war, _, target) = Attackable(player, request.targetId);
        // Listed at once, because LockedBy is lazy and filters by the status that the next line
        // changes; read later, it would miss these camps for Show. Freeing them first leaves the
        // player a single lock, and choosing the same camp again starts its three minutes anew.
        List<WarMember> changed = [.. LockedBy(player, war)];
        changed.ForEach(member => member.Become(WarMemberStatus.Free));
        target.Become(WarMemberStatus.Locked, player.Id, player.Now + LockTime);
        player.Push(new SCLockTarget { result = true, targetId = request.targetId });
        WarCourse.Show(player.Change, war, changed.Append(target));
    }

    private static void Release(Player player, CSReleaseLock request)
    {
        // Success is answered even without a war or a lock, so a client may release twice. Locks
        // of other players stay, as LockedBy finds just the player's own.
        player.Push(new SCReleaseLock { result = true, targetId = request.targetId });
        if (player.War() is not { } war) return;

        List<WarMember> released = [.. LockedBy(player, war).Where(member => member.PlayerId == request.targetId)];
        released.ForEach(member => member.Become(WarMemberStatus.Free));
        WarCourse.Show(player.Change, war, released);
    }

    private static IEnumerable<WarMember> LockedBy(Player player, War war) =>
        war.Members.Where(member => member.Status == WarMemberStatus.Locked && member.Rival == player.Id);

    private static void Begin(Player player, CSLeagueWarBattle request)
    {
        var (war, self, target) = Attackable(player, request.targetId);
        // Attackable lets a free camp through too, so the lock is asked for here. A locked camp
        // that has passed Attackable is locked by this player.
        Refusal.Unless(target.Status == WarMemberStatus.Locked, WarRefusals.LockLost);

        var team = Team.Of(request.heros);
        var heroes = team.Places.ConvertAll(place => place.Hero);
        Refusal.Unless(!heroes.Exists(self.SpentHeroes.Contains), WarRefusals.HeroSpent);
        player.BeginFight(new Terms(war.Uid, target.PlayerId, heroes), (token, seed) => new SCLeagueWarBattle
        {
            result = true,
            battleToken = token,
            seed = seed,
            battleTeam = player.TeamForFight(team),
            opponentInfo = Describe(player.Change, war, target),
            skillId = war.Skill,
            defenderPoint = target.PointsLeft,
            enemySkillRate = FightStarts.DefenderRate,
        });
        // Booked after BeginFight, so an exception there books nothing, yet at the start of the
        // fight, so a running attack already counts in AttacksLeft.
        self.Attacks++;
        self.SpentHeroes.AddRange(heroes);
        target.Become(WarMemberStatus.Fought, player.Id);
        var news = new WarNews(war) { Flights = { (self, target) } };
        news.Changed.UnionWith([self, target]);
        WarCourse.CatchUp(player.Change, war, news);
    }

    private static DMatchInfo Describe(Change change, War war, WarMember target)
    {
        var player = change.Player(target.PlayerId);
        // Found by the camp and not by its owner's present alliance, so the id and name are those
        // of the side in this war.
        var side = war.Sides.Single(side => side.Members.Contains(target));
        return new DMatchInfo
        {
            isRobort = player.IsNeighbour(),
            id = player.Id,
            leagueId = side.AllianceId,
            leagueName = side.Name,
            heros = target.Team.ConvertAll(hero => hero.Describe()),
        }.Showing(player);
    }

    /// <param name="War">Its <see cref="War.Uid"/>.</param>
    internal sealed record Terms(string War, long Target, List<long> Heroes);
}
