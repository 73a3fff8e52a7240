using msg;
using static Tessaroon.Config.HeroIds;

namespace Tessaroon.Rules.Tests;

public class FightBalanceTests
{
    private const int Fights = 100;

    private static GameRows Rows => GameRows.Shipped;

    [Theory]
    [InlineData(707, 100, 97, 100)]
    [InlineData(710, 100, 97, 100)]
    [InlineData(710, 80, 50, 100)]
    [InlineData(710, 60, 0, 20)]
    [InlineData(2410, 100, 97, 100)]
    [InlineData(2410, 60, 0, 20)]
    [InlineData(4810, 100, 95, 100)]
    public void Auto_wins_with_the_power_that_a_level_asks_for(int level, int percent, int least, int most) =>
        Assert.InRange(
            Won(seed => AutoPlayer.PlayToEnd(new(FightStarts.Of(Rows, SampleFights.Level(Rows, level, seed, percent))))), least, most);

    [Theory]
    [InlineData(700, 100, 95, 100)]
    [InlineData(1500, 100, 95, 100)]
    [InlineData(2600, 100, 95, 100)]
    [InlineData(700, 125, 50, 90)]
    [InlineData(1500, 125, 50, 90)]
    [InlineData(1500, 150, 0, 30)]
    public void Auto_beats_defenders_of_its_own_power_and_most_who_are_a_quarter_stronger(int power, int percent, int least, int most) =>
        Assert.InRange(
            Won(seed => AutoPlayer.PlayToEnd(new(FightStarts.Of(Rows, SampleFights.Raid(Rows, power, seed, percent))))), least, most);

    [Theory]
    [InlineData(101, 100, Basko, Pippa, Maud)]
    [InlineData(102, 100, Basko, Pippa, Maud)]
    [InlineData(105, 100, Basko, Pippa, Maud, Gorm, Odo)]
    [InlineData(110, 95, Basko, Pippa, Pia, Gorm, Rufus)]
    public void A_beginner_who_swaps_anything_gets_through_the_first_chapter(int level, int least, params int[] heroes)
    {
        var team = heroes.Select(sn => HeroFormula.NewRecord(Rows.Get<ConfContractHero>(sn)!, rank: 1, level: 1, skillLevel: 1))
            .Select((hero, index) => new DMatchHero { position = index + 1, hero = hero });
        Assert.InRange(Won(Play), least, Fights);

        Fight Play(int seed)
        {
            var message = SampleFights.Level(Rows, level, seed);
            message.battleTeam = new() { battleHero = [.. team.Select(FighterCards.RecordOf)] };
            var fight = new Fight(FightStarts.Of(Rows, message));
            var chance = new Random(seed);
            while (!fight.IsOver)
            {
                var swaps = fight.Board.Swaps().Select(swap => FightInput.Swap(swap.From, swap.To)).ToList();
                var input = AutoPlayer.Next(fight);
                fight.Play(input.Type == FightInputType.Swap ? swaps[chance.Next(swaps.Count)] : input);
            }

            return fight;
        }
    }

    [Fact]
    public void Troop_and_artifact_go_into_a_hero_and_without_a_troop_that_suits_him_he_has_the_default_one()
    {
        var hero = SampleFights.Team(Rows, power: 1500, seed: 1).battleHero[0];
        var plain = HeroFormula.Plain(hero, Rows.Get<ConfContractHero>(hero.sn)!);
        Assert.Equal(plain.Health * 101 / 100, FighterCards.OfHero(Rows, hero)!.Health);
        hero.soldierSn = TroopIds.Of(ElementIds.Water, stars: 1);
        Assert.Equal(ElementIds.Fire, FighterCards.OfHero(Rows, hero)!.Record!.soldierSn);

        hero.soldierSn = TroopIds.Of(ElementIds.Fire, stars: 3);
        hero.soldierLevel = 8;
        hero.equipmentSn = ArtifactIds.EmberHammer;
        hero.equipmentLevel = 1;
        var card = FighterCards.OfHero(Rows, hero)!;
        Assert.Equal(((plain.Attack + 16) * 110 / 100, 5), (card.Attack, card.Bonuses.Mana));
    }

    private static int Won(Func<int, Fight> play) => Enumerable.Range(1, Fights).Count(seed => play(seed).IsWon);
}
