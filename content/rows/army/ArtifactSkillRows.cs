namespace Tessaroon.Rows;

/// <summary>What the ranks of artifacts wake: each effect that the fight knows, in four strengths.</summary>
internal sealed class ArtifactSkillRows : RowSet
{
    private static readonly int[] TenthsByRank = [50, 80, 120, 180];

    public static int Id(ArtifactEffect effect, int rank) => 62_000 + ((int)effect * 10) + rank;

    protected override void Write()
    {
        Skills(ArtifactEffect.Attack, "Attack rises by {0}%.", "Angriff steigt um {0} %.");
        Skills(ArtifactEffect.Defence, "Defence rises by {0}%.", "Abwehr steigt um {0} %.");
        Skills(ArtifactEffect.Health, "Health rises by {0}%.", "Gesundheit steigt um {0} %.");
        Skills(ArtifactEffect.Critical, "{0}% more critical hits.", "{0} % mehr Volltreffer.");
        Skills(ArtifactEffect.Mana, "Charges {0}% faster.", "Lädt {0} % schneller.");
        Skills(ArtifactEffect.Healing, "Heals {0}% more.", "Heilt {0} % mehr.");
        Skills(ArtifactEffect.SkillDamage, "The skill hits {0}% harder.", "Die Fähigkeit trifft {0} % härter.");
        Skills(ArtifactEffect.LessDamage, "Takes {0}% less damage.", "Erleidet {0} % weniger Schaden.");
        Skills(ArtifactEffect.PassDefence, "Blows ignore {0}% of the defence.", "Schläge umgehen {0} % der Abwehr.");
        Skills(ArtifactEffect.EarlyCharge, "Begins with {0}% more charge.", "Beginnt mit {0} % mehr Ladung.");
    }

    private void Skills(ArtifactEffect effect, string english, string german)
    {
        var text = Text($"artifactskill_{(int)effect}_desc", english, german);
        foreach (var (index, tenths) in TenthsByRank.Index())
        {
            Add(new ConfArtifactSkill { sn = Id(effect, index + 1), skillDesc = text, buffDes = text, skillValue = tenths });
        }
    }
}
