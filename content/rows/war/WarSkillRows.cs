namespace Tessaroon.Rows;

/// <summary>The skills of wars. Each war has the next one, and it acts on the heroes who attack.</summary>
internal sealed class WarSkillRows : RowSet
{
    protected override void Write()
    {
        Skill(1, "Sun", ImpactTypes.EarlyCharge, 30, ("Early Start", "Frühstart"),
            ("Attackers begin with {0}% charge.", "Wer angreift, beginnt mit {0} % Ladung."));
        Skill(2, "Sword", ImpactTypes.MoreAttack, 20, ("Heavy Pillows", "Schwere Kissen"),
            ("Attackers have {0}% more attack.", "Wer angreift, hat {0} % mehr Angriff."));
        Skill(3, "Heart", ImpactTypes.MoreHealth, 20, ("Soft Floor", "Weicher Boden"),
            ("Attackers have {0}% more health.", "Wer angreift, hat {0} % mehr Gesundheit."));
    }

    private void Skill(int number, string icon, int impactType, int percent, Words name, Words rule)
    {
        var skill = SkillIds.OfWar(number);
        var impact = SkillIds.Impact(skill, 1);
        Words filled = (rule.English.Replace("{0}", $"{percent}"), rule.German.Replace("{0}", $"{percent}"));
        Add(new ConfAllianceWarSkill { sn = skill, skillImage = icon, ruleDesc = Text($"alliancewarskill_{skill}_ruledesc", filled) });
        Add(new ConfSkill
        {
            sn = skill,
            name = Text($"skill_{skill}_name", name),
            icon = icon,
            targetFriend = [SkillTargets.All],
            impactFriend = [impact],
        });
        Add(new ConfImpact { sn = impact, type = impactType, num = [0], rate = [percent] });
    }
}
