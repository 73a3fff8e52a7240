namespace Tessaroon.Server.Tests;

/// <summary>Cy fights beside Ada, and Dot beside Bob.</summary>
public sealed class WarRefusalTests : WarTest
{
    private const string Done = "";

    private readonly RawClient cy, dot;

    public WarRefusalTests() => (cy, dot) = (Joined("cy", Ada), Joined("dot", Bob));

    [Fact]
    public void The_server_lets_nobody_attack_who_may_not()
    {
        SkipTo(Preparation);
        Assert.Equal(WarRefusals.NoBattle, Try(Ada, Lock(Bob)));
        SkipTo(Battle);
        var late = Joined("late", Ada);
        var stranger = new DWarBattleHero { id = 99, position = 1 };

        (string Case, RawClient Who, msg_base Request, string Answer)[] steps =
        [
            ("an ally", Ada, Lock(cy), RefusalKeys.NotNow),
            ("nobody", Ada, new CSLockTarget { targetId = 4711 }, RefusalKeys.NotNow),
            ("as one who came later", late, Lock(Bob), WarRefusals.Spectator),
            ("without having chosen", Ada, With(0), WarRefusals.LockLost),
            ("first come", cy, Lock(Bob), Done),
            ("second", Ada, Lock(Bob), WarRefusals.Taken),
            ("by another's choice", Ada, With(0), WarRefusals.Taken),
            ("given back", cy, new CSReleaseLock { targetId = Bob.Human.id }, Done),
            ("free again", Ada, Lock(Bob), Done),
            ("with nobody", Ada, new CSLeagueWarBattle { targetId = Bob.Human.id }, TeamRefusals.Empty),
            ("with heroes of nobody", Ada, new CSLeagueWarBattle { targetId = Bob.Human.id, heros = { stranger } }, HeroRefusals.Unknown),
            ("with a hero", Ada, With(0), Done),
            ("another camp instead", Ada, Lock(dot), Done),
            ("with the same hero", Ada, With(0, dot), WarRefusals.HeroSpent),
            ("with the next", Ada, With(1, dot), Done),
            ("the third camp", Ada, Lock(Bob), Done),
            ("with the last", Ada, With(2), Done),
            ("a fourth time", Ada, Lock(dot), WarRefusals.NoAttacks),
        ];

        Assert.Equal(steps.Select(step => (step.Case, step.Answer)), steps.Select(step => (step.Case, Try(step.Who, step.Request))));
    }

    private static string Try(RawClient player, msg_base request)
    {
        var answers = player.Ask(request);
        var answer = answers.Single(message => message._msgid() == request._msgid() + 1);
        var tip = answers.OfType<SCInformMsg>().SingleOrDefault()?.content ?? Done;
        Assert.Equal(tip == Done, answer.GetType().GetProperty("result")!.GetValue(answer));
        return tip;
    }

    private static CSLockTarget Lock(RawClient target) => new() { targetId = target.Human.id };

    private CSLeagueWarBattle With(int hero, RawClient? target = null)
    {
        var attack = Attack(Ada, (target ?? Bob).Human.id);
        attack.heros = [attack.heros[hero]];
        return attack;
    }
}
