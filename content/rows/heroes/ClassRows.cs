/*
 * Writes the rows of the five classes and of their gifts. Class turns one line of Write into a
 * class, a skill, an impact and a row with the highest level, tied together by the ids from
 * SkillIds. The loop then adds the cost of each gift level, which the classes share.
 */
namespace Tessaroon.Rows;

/// <summary>The five classes, each with the gift that a talent wakes in its heroes.</summary>
internal sealed class ClassRows : RowSet
{
    /// <summary>The last talent of a gift raises it this far.</summary>
    public const int GiftLevels = 4;

    protected override void Write()
    {
        Class(ClassIds.Guard, "Shield", ("Guard", "Wache"), ("Takes the blows.", "Steckt die Schläge ein."),
            ("Thick Slippers", "Dicke Pantoffeln"), ("Takes {0}% less damage.", "Erleidet {0} % weniger Schaden."));
        Class(ClassIds.Craft, "Hammer", ("Craft", "Handwerk"), ("Steady, breaks defence.", "Verlässlich, bricht die Abwehr."),
            ("Good Tools", "Gutes Werkzeug"), ("Ignores {0}% of defence.", "Übergeht {0} % der Abwehr."));
        Class(ClassIds.Scout, "Eye", ("Scout", "Spähtrupp"), ("Strikes hard, holds little.", "Trifft hart, hält wenig aus."),
            ("First Bus", "Erster Bus"), ("Starts with {0}% charge.", "Beginnt mit {0} % Ladung."));
        Class(ClassIds.Care, "Heart", ("Care", "Fürsorge"), ("Heals, charges fast.", "Heilt, lädt schnell."),
            ("Second Helping", "Nachschlag"), ("Heals {0}% more.", "Heilt {0} % mehr."));
        Class(ClassIds.Lore, "Scroll", ("Lore", "Wissen"), ("Slow, hits everybody.", "Langsam, trifft alle."),
            ("Footnotes", "Fußnoten"), ("Skills hit {0}% harder.", "Fähigkeiten treffen {0} % härter."));

        // The costs are 20, 40 and 60, and 0 at level 4, after which nothing is left to buy.
        // Levels start at 1.
        for (var level = 1; level <= GiftLevels; level++)
        {
            Add(new ConfPassiveSkillLevel { sn = level, levelupExp = level < GiftLevels ? 20 * level : 0 });
        }
    }

    /// <summary>
    /// The gift's words carry {0} for a percentage. The percentages are the same for the five
    /// classes, so a line has to make sense with each of them.
    /// </summary>
    private void Class(int sn, string icon, Words name, Words role, Words giftName, Words giftLine)
    {
        var gift = SkillIds.ClassGift(sn);
        var impact = SkillIds.Impact(gift, 1);
        // Gives 6, 8, 10 and 12, one entry for each level. A higher GiftLevels lengthens this
        // list, the costs and the highest level together.
        int[] percents = [.. Enumerable.Range(1, GiftLevels).Select(level => 4 + (2 * level))];
        Add(new ConfClass
        {
            sn = sn,
            name = Text($"class_{sn}_name", name),
            description = Text($"class_{sn}_description", role),
            icon = icon,
            classItemId = ItemIds.Handbook(sn),
            passiveSkillId = gift,
        });
        Add(new ConfSkill
        {
            sn = gift,
            name = Text($"skill_{gift}_name", giftName),
            icon = icon,
            targetFriend = [SkillTargets.Self],
            impactFriend = [impact],
        });
        // The skill points to this row through impactFriend, so both use the id worked out above.
        Add(new ConfImpact
        {
            sn = impact,
            type = ImpactTypes.ClassGift(sn),
            impactDes = Text($"impact_{impact}_impactdes", giftLine),
            num = [0],
            rate = percents,
            talentRate = percents,
        });
        Add(new ConfPassiveRandom { sn = gift, maxLevel = GiftLevels });
    }
}
