using static Tessaroon.Config.ImpactTypes;
using static Tessaroon.Config.SkillTargets;
using static Tessaroon.Rules.Tests.FightSetup;

namespace Tessaroon.Rules.Tests;

public class FightRuleTests
{
    private const int Nature = ElementIds.Nature, Water = ElementIds.Water, Dark = ElementIds.Dark;

    private static FightInput Skill => FightInput.Skill(1);

    [Theory]
    [InlineData("EEMESDM", 31, Dark, 300, 80)]
    [InlineData("EEMESDM", 31, Nature, 300, 104)]
    [InlineData("EEMESDM", 31, Water, 300, 64)]
    [InlineData("MLEDMLS EEMESDM", 23, Dark, 400, 120)]
    [InlineData("MLEDMLS EEMEEDM", 23, Dark, 500, 160)]
    [InlineData("SDELSDM MLEDMLS MMEMSDM", 31, Dark, 0)]
    [InlineData("SDELSDM MLEDMLS MM-ESDM", -1, Dark, 100)]
    [InlineData("MLSDMLS EE-LSDM", -1, Dark, 200, 40)]
    [InlineData("MEEDMLS MMEMSDM", 31, Dark, 300, 88)]
    public void Tokens_charge_their_hero_and_make_him_strike(string rows, int from, int element, int charge, params int[] blows)
    {
        var fight = Of([Hero()], [Foe(element: element)]).Lay(rows);
        Assert.Equal(blows, fight.Tell(from < 0 ? FightInput.Tap(30) : FightInput.Swap(from, 30)).Blows());
        Assert.Equal(charge, fight.Heroes[0].Charge);
    }

    [Theory]
    [InlineData(Dark, 0, 2)]
    [InlineData(Nature, 0, 3)]
    [InlineData(Nature, 1, 1)]
    public void Heroes_strike_the_tapped_one_else_whom_they_beat_else_the_weakest(int elementOfThird, int tapped, int struck)
    {
        var fight = Of([Hero()], [Foe(900), Foe(500), Foe(700, elementOfThird)]);
        fight.Tell(FightInput.Target(tapped));
        Assert.Equal(struck, fight.Match().OfType<Happening.Struck>().First().Target.Place);
    }

    [Fact]
    public void Every_bonus_acts()
    {
        Assert.Equal([120], With(new() { Critical = 100 }).Match().Blows());
        Assert.Equal([100], With(new() { PassDefence = 100 }).Match().Blows());
        Assert.Equal(450, With(new() { Mana = 50 }).Match().OfType<Happening.Charged>().Single().Charge);
        Assert.Equal(300, With(new() { EarlyCharge = 30 }).Heroes[0].Charge);
        Assert.Equal([120], With(new() { SkillDamage = 50, EarlyCharge = 100 }).Tell(Skill).Blows());
        Assert.Equal(150, With(new() { Healing = 50, EarlyCharge = 100 }).Tell(Skill).OfType<Happening.Healed>().Single().Amount);
        var guarded = With(new() { LessDamage = 20 });
        guarded.Pass();
        Assert.Equal([40], guarded.Pass().Blows(ofHeroes: false));

        static Fight With(Bonuses bonuses) =>
            Of([Caster(new(Blow, 100, Chosen, false), new(HealOne, 10, Self, true)) with { Bonuses = bonuses, StartHealth = 500 }],
                [Foe()]);
    }

    // Two sleepwalkers strike in the moves 2 and 3; the hero begins with 500 of 1000.
    [Theory]
    [InlineData(Blow, 300, Chosen, 0, 400, 240, 0)]
    [InlineData(HitAll, 100, All, 0, 400, 80, 80)]
    [InlineData(Burn, 50, Chosen, 2, 400, 100, 0)]
    [InlineData(HealOne, 40, Weakest, 0, 800, 0, 0)]
    [InlineData(HealAll, 90, All, 0, 900, 0, 0)]
    [InlineData(HealOverTime, 14, All, 2, 540, 0, 0)]
    [InlineData(Shield, 25, All, 2, 450, 0, 0)]
    [InlineData(Shield, 6, All, 3, 460, 0, 0)]
    [InlineData(AttackDown, 50, All, 2, 434, 0, 0)]
    [InlineData(MissTurns, 1, All, 0, 450, 0, 0)]
    [InlineData(TakeBlows, 40, Self, 1, 420, 0, 0)]
    [InlineData(LieDownBelow, 15, Chosen, 0, 400, 0, 0)]
    public void A_skill_shows_in_the_next_three_moves(int type, int rate, int target, int turns, int health, int ofFirst, int ofSecond)
    {
        var isForFriends = type is HealOne or HealAll or HealOverTime or Shield or TakeBlows;
        var fight = Of([Caster(new FightImpact(type, rate, target, isForFriends, turns)) with { StartHealth = 500 }], [Foe(), Foe()]);
        fight.Tell(Skill);
        Assert.Equal((0, 0), (fight.Moves, fight.Heroes[0].Charge));
        for (var move = 0; move < 3; move++) fight.Pass();
        Assert.Equal((health, ofFirst, ofSecond), (fight.Heroes[0].Health, 10_000 - fight.Foes[0].Health, 10_000 - fight.Foes[1].Health));
    }

    [Theory]
    [InlineData(HealAll, true, 1000, false)]
    [InlineData(HealAll, true, 999, true)]
    [InlineData(HealOverTime, true, 1000, true)]
    [InlineData(EndTroubles, true, 1000, false)]
    [InlineData(Blow, false, 1000, true)]
    public void A_skill_that_only_mends_is_wasted_where_nothing_is_wrong(int type, bool isForFriends, int health, bool isUseful)
    {
        var fight = Of([Caster(new FightImpact(type, 25, All, isForFriends)) with { StartHealth = health }], [Foe()]);
        Assert.Equal(isUseful, fight.IsSkillUseful(fight.Heroes[0]));
    }

    [Theory]
    [InlineData(90, 0)]
    [InlineData(100, 20)]
    [InlineData(90, 10, BattleType.Titan)]
    public void The_second_impact_of_a_skill_meets_what_the_first_has_left(int health, int left, BattleType type = BattleType.Stage)
    {
        var hero = Caster(new(Blow, 100, Chosen, false), new(LieDownBelow, 15, Chosen, false));
        var fight = new Fight(new([hero], [[Foe(health), Foe()]]) { Type = type });
        fight.Tell(Skill);
        Assert.Equal(left, fight.Foes[0].Health);
    }

    [Fact]
    public void Lowered_defence_lets_more_through()
    {
        var fight = Of([Caster(new FightImpact(DefenceDown, 100, Chosen, false, Turns: 1))], [Foe()]);
        fight.Tell(Skill);
        Assert.Equal([100], fight.Match().Blows());
        Assert.Equal([80], fight.Match().Blows());
    }

    [Fact]
    public void A_second_effect_of_one_kind_never_weakens_the_first()
    {
        var weaker = Caster(new FightImpact(Burn, 20, Chosen, false, Turns: 1)) with { Position = 2 };
        var fight = Of([Caster(new FightImpact(Burn, 50, Chosen, false, Turns: 1)), weaker], [Foe()]);
        fight.Tell(Skill);
        fight.Tell(FightInput.Skill(2));
        fight.Pass();
        Assert.Equal(9_950, fight.Foes[0].Health);
    }

    [Fact]
    public void A_hero_who_charges_himself_casts_once_between_two_moves()
    {
        var fight = Of([Caster(new FightImpact(Charge, 100, All, true))], [Foe()]);
        fight.Tell(Skill);
        Assert.False(fight.Allows(Skill));
        fight.Pass();
        Assert.True(fight.Allows(Skill));
    }

    [Theory]
    [InlineData(ItemIds.SmallSip, 500, 650)]
    [InlineData(ItemIds.SmallSip, 1000, null)]
    [InlineData(ItemIds.SmallSip, 0, null)]
    [InlineData(ItemIds.HeartSyrup, 0, 400)]
    [InlineData(ItemIds.HeartSyrup, 500, null)]
    [InlineData(ItemIds.Sunrise, 1000, 1000)]
    public void A_potion_is_only_taken_by_a_hero_whom_it_helps(int item, int health, int? after)
    {
        var potion = new FightItem(item, 1, FightSkill.Of(GameRows.Shipped, SkillIds.OfPotion(item), 1)!);
        var fight = new Fight(new([Hero(), Hero(2) with { StartHealth = health }], [[Foe()]]) { Items = [potion] });
        Assert.Equal(after is not null, fight.Play(FightInput.Item(item, 2)));
        Assert.Equal(after ?? health, fight.Heroes[1].Health);
        Assert.False(fight.Allows(FightInput.Item(item, 2)));
    }

    [Fact]
    public void Sleepwalkers_strike_in_turn_and_grow_angry_from_move_40_on()
    {
        var fight = Of([Hero() with { Health = 100_000 }], [Foe(), Foe(), Foe()]);
        var blows = Enumerable.Range(0, 41).Select(_ => fight.Pass().OfType<Happening.Struck>().SingleOrDefault()).ToList();
        Assert.Equal([null, 1, 2, 3, 1], blows[..5].Select(blow => blow?.Striker.Place));
        Assert.Equal([50, 55, 60], blows[38..].Select(blow => blow!.Damage));
    }

    [Fact]
    public void The_next_wave_comes_when_all_lie_or_have_wandered_off()
    {
        var fight = Of([Hero()], [Foe(80), Foe() with { Stay = 1 }], [Foe(80)]);
        Assert.Equal(2, fight.Match().OfType<Happening.WaveBegan>().Single().Number);
        Assert.Equal((2, 300), (fight.Foes[0].Count, fight.Heroes[0].Charge));
        fight.Match();
        Assert.Equal((true, true, 3), (fight.IsOver, fight.IsWon, fight.Stars));
        Assert.False(fight.Play(AutoPlayer.Next(fight)));
    }

    [Fact]
    public void The_fight_is_lost_when_all_heroes_sleep()
    {
        var fight = Of([Hero() with { StartHealth = 50 }], [Foe()]);
        fight.Pass();
        fight.Pass();
        Assert.Equal((true, false, 0), (fight.IsOver, fight.IsWon, fight.Stars));
    }

    [Theory]
    [InlineData(900, false)]
    [InlineData(850, true)]
    public void Auto_heals_only_when_it_is_worth_it(int health, bool heals)
    {
        var fight = Of([Caster(new FightImpact(HealAll, 15, All, true)) with { StartHealth = health }], [Foe()]);
        Assert.Equal(heals, AutoPlayer.Next(fight) == Skill);
    }
}
