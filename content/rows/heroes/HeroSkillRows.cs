/*
 * Gives each hero one special skill made of one or more effects. Special derives the skill's
 * number from the hero's id, as HeroRows does for the card, so the two meet without a shared
 * table. It then hands Skill from SkillSet a function that works out an effect's rates per skill
 * level from the hero's stars and the number of effects.
 */
using static Tessaroon.Config.HeroIds;
using static Tessaroon.Config.SkillTargets;
using static Tessaroon.Rows.Effect;

namespace Tessaroon.Rows;

/// <summary>The special skill of each hero.</summary>
internal sealed class HeroSkillRows : SkillSet
{
    /// <summary>
    /// Sets the number of rates per effect and also the skillMaxLv on the cards, so both change
    /// together.
    /// </summary>
    public const int Levels = 8;

    protected override void Write()
    {
        Special(Brunna, "HotIron", ("Hot Iron", "Heißes Eisen"), Blow, DefenceDown);
        Special(Basko, "Food", ("Full Breakfast", "Großes Frühstück"), HealAll);
        Special(Zizi, "Rocket", ("Morning Rocket", "Morgenrakete"), HitAll);
        Special(Odo, "Fire", ("Last Spark", "Letzter Funke"), Burn);
        Special(Lirren, "Target", ("Through the Keyhole", "Durchs Schlüsselloch"), HitThree);
        // The number of turns stands both in the argument and in the words, so a change has to
        // touch both.
        Special(Tarko, "Shield", ("Bear Hug", "Bärenumarmung"),
            TakeBlows(2, ("all blows for 2 turns", "2 Züge lang alle Schläge")), HealOne.On(Self));
        Special(Pia, "Hand", ("Got Your Nose", "Hab deine Nase"), Blow, Charge.On(Self));
        Special(Maud, "Leaf", ("Weeding", "Jäten"), HealOverTime);
        Special(Joss, "Water", ("Cold Fish", "Kalter Fisch"), Blow, MissTurn);
        Special(Mirel, "Hammer", ("Quick Fix", "Schnell geflickt"), Shield.On(TwoWeakest));
        Special(Dorro, "Water", ("Full Hose", "Wasser marsch"), HitAll, AttackDown(turns: 3));
        Special(Pippa, "Heart", ("Free Scoop", "Gratiskugel"), HealOne);
        // The second strike is a copy of HitAll with another target and line, so the text does not
        // read as the same strike twice. HitAll itself stays as it is for the other heroes.
        Special(Quillon, "Scroll", ("Almost Right", "Fast richtig"),
            HitAll, HitAll.On(Chosen) with { Line = ("One of them once more for {0}%.", "Einen davon nochmal mit {0} %.") });
        Special(Vesna, "Battle", ("Back Door", "Hintertür"),
            Blow.On(Weakest), Blow.On(Weakest) with { Line = ("And once more for {0}%.", "Und nochmal mit {0} %.") });
        Special(Gorm, "Sword", ("Digs a Bed", "Gräbt ein Bett"), Blow, LieDown);
        Special(Morwen, "Moon", ("Sweet Dreams", "Süße Träume"), HitAll, MissTurn.On(All));
        Special(Aldo, "Shield", ("After You", "Nach dir"), Shield, TakeBlows(1, ("the next blow", "einen Schlag")));
        Special(Senna, "Potion", ("This Will Sting", "Das pikst jetzt"), HealOne);
        Special(Tomas, "Sun", ("Lights On", "Licht an"), AttackDown(turns: 2));
        Special(Rufus, "Bell", ("Hear, Hear", "Hört, hört"), Charge);
    }

    /// <summary>
    /// The hero has to be in Hero.All, or the lookup of the stars throws.
    /// </summary>
    private void Special(int hero, string icon, Words name, params Effect[] effects)
    {
        var sn = SkillIds.OfHero(hero);
        var starsPercent = HeroGrade.Of(Hero.Of(hero).Stars).SkillPercent;
        // A skill with several effects has each growing one cut to 70 percent, to make up for the
        // company.
        var tenths = effects.Length > 1 ? 7 : 10;
        // Level 1 gives the plain strength for the stars and level 8 gives 1.7 times that. A
        // strength of 100 with 4 stars and two effects makes 100 * 110 * 10 * 7 / 10,000 = 77 at
        // level 1 and 130 at level 8. Dividing last keeps the loss to one cut. Effects that do not
        // grow repeat their strength at each level, untouched by stars or company.
        Skill(new ConfSkill { sn = sn, name = Text($"skill_{sn}_name", name), icon = icon }, effects, effect =>
        [
            .. Enumerable.Range(1, Levels)
                .Select(level => effect.Grows ? effect.Strength * starsPercent * (9 + level) * tenths / 10_000 : effect.Strength),
        ]);
    }
}
