namespace Tessaroon.Rules.Tests;

/// <summary>Small fights with round numbers, and boards written as text.</summary>
internal static class FightSetup
{
    private const string Letters = ".ESDML-+";

    // It has no line, and none can fall into place in the lower rows.
    public static readonly string[] Calm = ["SDMLSDM", "MLSDMLS", "SDMLSDM", "MLSDMLS", "SDMLSDM"];

    /// <summary>Attack 100 against defence 25 is a blow of 80.</summary>
    public static FighterCard Hero(int position = 1) => new(ElementIds.Fire, Attack: 100, Defence: 100, Health: 1000)
    {
        Position = position,
        Mana = 1000,
        Against = [100, 130, 80, 100, 100],
    };

    /// <summary>Attack 100 against defence 100 is a blow of 50.</summary>
    public static FighterCard Foe(int health = 10_000, int element = ElementIds.Dark) => new(element, Attack: 100, Defence: 25, health);

    public static FighterCard Caster(params FightImpact[] impacts) =>
        Hero() with { Skill = new(new(), impacts), Bonuses = new() { EarlyCharge = 100 } };

    /// <summary>No Ember ever drops in, so heroes of fire strike only with those that a test lays.</summary>
    public static Fight Of(FighterCard[] heroes, params FighterCard[][] waves) =>
        new(new(heroes, waves) { Seed = 1, ServerSeed = 2, ColourWeights = [0, 1, 1, 1, 1] });

    /// <summary>Lays these rows at the bottom of a calm board.</summary>
    public static Fight Lay(this Fight fight, string rows)
    {
        var given = rows.Split(' ');
        fight.Board.Lay([.. string.Concat(Calm[..^given.Length].Concat(given)).Select(letter => (Tile)Letters.IndexOf(letter))]);
        return fight;
    }

    public static List<Happening> Tell(this Fight fight, FightInput input)
    {
        List<Happening> told = [];
        Assert.True(fight.Play(input, happenings: told));
        return told;
    }

    /// <summary>A move in which no hero of fire strikes.</summary>
    public static List<Happening> Pass(this Fight fight) => fight.Lay("-DMLSDM").Tell(FightInput.Tap(28));

    /// <summary>A move that matches three Embers.</summary>
    public static List<Happening> Match(this Fight fight) => fight.Lay("EEMESDM").Tell(FightInput.Swap(31, 30));

    public static int[] Blows(this List<Happening> told, bool ofHeroes = true) =>
        [.. told.OfType<Happening.Struck>().Where(blow => blow.Striker.IsHero == ofHeroes).Select(blow => blow.Damage)];
}
