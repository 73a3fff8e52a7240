using System.Runtime.CompilerServices;
using static Tessaroon.Config.ArtifactEffect;
using static Tessaroon.Rows.ArtifactIds;

namespace Tessaroon.Rows;

/// <summary>The artifacts and how they grow. From three stars on they have skills, of two effects by turns.</summary>
internal sealed class ArtifactRows : RowSet
{
    private static readonly int[] ArtifactsToEvolve = [1, 1, 2, 2];

    private static readonly Dictionary<int, (ArtifactEffect First, ArtifactEffect Second)> Effects = new()
    {
        [EmberHammer] = (Attack, SkillDamage),
        [ClockworkHeart] = (Mana, EarlyCharge),
        [Acorn] = (Healing, Health),
        [LuckyCat] = (Critical, PassDefence),
        [CrownedNightcap] = (Health, LessDamage),
        [TideHorn] = (SkillDamage, Mana),
        [StormKettle] = (PassDefence, Attack),
        [MoonLantern] = (SkillDamage, EarlyCharge),
        [SleeperMask] = (LessDamage, Defence),
        [Pillow] = (Attack, Defence),
        [Weathercock] = (EarlyCharge, Mana),
        [AlarmBell] = (Critical, Attack),
    };

    protected override void Write()
    {
        Artifact(EmberHammer, 4, ("Ember Hammer", "Gluthammer"), ("Still warm.", "Noch warm."));
        Artifact(ClockworkHeart, 4, ("Clockwork Heart", "Uhrwerkherz"), ("Runs a little fast.", "Geht etwas vor."));
        Artifact(OldBoot, 1, ("Old Boot", "Alter Stiefel"), ("Nobody wears it, all learn from it.", "Keiner trägt ihn, alle lernen."));
        Artifact(Acorn, 4, ("Grandmother Acorn", "Großmutter Eichel"), ("Knows a remedy.", "Kennt ein Hausmittel."));
        Artifact(LuckyCat, 3, ("Lucky Cat", "Winkekatze"), ("Waves at the weak spot.", "Winkt, wo es wehtut."));
        Artifact(Spyglass, 2, ("Spyglass", "Fernrohr"), ("The small end goes to the eye.", "Das kleine Ende ans Auge."));
        Artifact(CrownedNightcap, 5, ("Crowned Nightcap", "Gekrönte Schlafmütze"), ("Fit for a king.", "Königlich bequem."));
        Artifact(TideHorn, 4, ("Tide Horn", "Flutenhorn"), ("Calls the sea back.", "Ruft das Meer zurück."));
        Artifact(StormKettle, 3, ("Storm Kettle", "Sturmkessel"), ("Whistles up a gale.", "Pfeift einen Sturm herbei."));
        Artifact(Umbrella, 1, ("Umbrella", "Regenschirm"), ("As the boot, but drier.", "Wie der Stiefel, nur trockener."));
        Artifact(MoonLantern, 5, ("Moon Lantern", "Mondlaterne"), ("So that is where it went.", "Da steckt er also."));
        Artifact(SleeperMask, 4, ("Wide\u2011Awake Mask", "Hellwach-Maske"), ("The eyes are painted on.", "Die Augen sind aufgemalt."));
        Artifact(Pillow, 3, ("Throwing Pillow", "Wurfkissen"), ("Comes back at bedtime.", "Kommt abends zurück."));
        Artifact(Weathercock, 5, ("Weathercock", "Wetterhahn"), ("Up before everybody else.", "Vor allen anderen wach."));
        Artifact(AlarmBell, 4, ("Alarm Bell", "Weckglocke"), ("Has no snooze button.", "Kennt keine Pause."));
        Artifact(Compass, 2, ("Compass", "Kompass"), ("Points to the nearest bed.", "Zeigt zum nächsten Bett."));

        for (var stars = 1; stars <= 5; stars++) Growth(stars);
    }

    private static int TopLevel(int stars) => 5 + (5 * stars);

    private static int TopRank(int stars) => stars >= 3 ? ArtifactsToEvolve.Length : 0;

    // An artifact's picture bears the name of its id.
    private void Artifact(int sn, int stars, Words name, Words title, [CallerArgumentExpression(nameof(sn))] string art = "")
    {
        var element = sn / 100 % 10;
        var isForLearning = stars == 1;
        var row = new ConfArtifacts
        {
            sn = sn,
            name = Text($"artifacts_{sn}_name", name),
            artifactTitle = Text($"artifacts_{sn}_artifacttitle", title),
            icon = art,
            itemIcon = art,
            smallIcon = art,
            artifactImageEffect = stars == 5 ? "Sparkle" : "",
            star = stars,
            relation = element,
            exp = isForLearning ? 1 : 0,
            use = isForLearning ? 0 : 1,
            level = 1,
            maxLevel = TopLevel(stars),
            maxEvolve = TopRank(stars),
            power = 15 * stars,
            atk = 4 * stars,
            defence = 3 * stars,
            hp = 25 * stars,
            powerUpLv = 15 * stars / 10f,
            atkUpLv = 4 * stars / 10f,
            defUpLv = 3 * stars / 10f,
            hpUpLv = 25 * stars / 10f,
            powerUpEvolve = 10 * stars,
            buffUpID = 100 + (element * 10) + (sn % 10),
        };
        if (Effects.TryGetValue(sn, out var effects))
        {
            row.skill1 = ArtifactSkillRows.Id(effects.First, rank: 1);
            row.skill2 = ArtifactSkillRows.Id(effects.Second, rank: 2);
            row.skill3 = ArtifactSkillRows.Id(effects.First, rank: 3);
            row.skill4 = ArtifactSkillRows.Id(effects.Second, rank: 4);
        }

        Add(row);

        // Artifacts give points, not percents, but their windows expect a bonus row for every level.
        for (var level = 1; level <= row.maxLevel; level++)
        {
            Add(new ConfBuffUp { sn = TroopIds.Bonus(row.buffUpID, level), buffUpID = row.buffUpID, level = level });
        }
    }

    private void Growth(int stars)
    {
        for (var level = 1; level <= TopLevel(stars); level++)
        {
            var worth = (40 * stars) + (15 * level);
            Add(new ConfArtifactsUpLevel
            {
                sn = Step(stars, level),
                star = stars,
                level = level,
                upgradeExp = level < TopLevel(stars) ? 25 * stars * level : 0,
                supplyExp = worth,
                supplyExp2 = 4 * worth,
                cardIron = (40 * stars) + (20 * level),
                colorAdd = 20,
            });
        }

        for (var rank = 1; rank <= TopRank(stars); rank++)
        {
            Add(new ConfArtifactsEvolve
            {
                sn = Step(stars, rank),
                star = stars,
                evolve = rank,
                artifactsCost = ArtifactsToEvolve[rank - 1],
                needSerum = 2 * stars * rank,
            });
        }
    }
}
