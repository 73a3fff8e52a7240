/*
 * Keeps one spoken line for each playable chapter and hands it out by chapter number. CampaignRows
 * asks for it once per playable chapter, for the text under the chapter's name. On the maps after
 * the first it asks again when it names the boss level, so there one entry ends up under two keys.
 * The position in the array is the only link between a line and its chapter.
 */
namespace Tessaroon.Rows;

/// <summary>What the cook says of each chapter. On the later maps it is also the line of the chapter's boss.</summary>
internal static class ChapterLines
{
    /// <summary>
    /// There are 48 entries, as many as Chapter.LastOpen, in four blocks of twelve: meadow, sand,
    /// snow and dream. Each block walks past the same landmarks in the same order. The third entry
    /// of the second block belongs to chapter 15, whose twin is (14 % 12) + 1 = 3, so it speaks of
    /// the oven as the line of chapter 3 speaks of rolls. An entry put in or taken out in the
    /// middle moves every later line to the wrong chapter.
    /// </summary>
    private static readonly Words[] Lines =
    [
        ("Half open. Somebody was half awake.", "Halb offen. Da war jemand halb wach."),
        ("That is not the wind. That is the miller.", "Das ist nicht der Wind. Das ist der Müller."),
        ("I smell rolls. Very old rolls.", "Ich rieche Brötchen. Sehr alte Brötchen."),
        ("No adults allowed. Bend your knees, boss.", "Nur für Kinder. Geh in die Knie, Boss."),
        ("The sea went home early.", "Das Meer ist früher heimgegangen."),
        ("A hundred years, and still no tea.", "Hundert Jahre, und noch immer kein Tee."),
        ("It is five to. Always. Come on, boss!", "Es ist fünf vor. Immer. Komm, Boss!"),
        ("Nobody ever got out of this bath.", "Aus diesem Bad ist noch keiner gestiegen."),
        ("The first alarm clock. You had to lift it.", "Der erste Wecker. Man musste ihn stemmen."),
        ("Do not disturb, it says. Shall I knock?", "Nicht stören, steht da. Soll ich klopfen?"),
        ("It goes off every nine minutes.", "Er geht alle neun Minuten los."),
        ("He cannot sleep without a story.", "Ohne Geschichte schläft er nicht ein."),

        ("This gate is all open. It has blown away.", "Dieses Tor steht ganz offen. Es ist verweht."),
        ("Here they grind the sand for your eyes.", "Hier wird der Sand für deine Augen gemahlen."),
        ("The oven is off. Nobody can tell.", "Der Ofen ist aus. Merkt nur keiner."),
        ("The only shade for miles. Members only.", "Der einzige Schatten weit und breit. Besetzt."),
        ("At last a ship with enough beach.", "Endlich ein Schiff mit genug Strand."),
        ("The tea is a mirage. The bill is not.", "Der Tee ist ein Trugbild. Die Rechnung nicht."),
        ("An hourglass that has run over.", "Eine Sanduhr, die übergelaufen ist."),
        ("A dry bath. Very good for the heels.", "Ein Trockenbad. Sehr gut für die Fersen."),
        ("They used to be bigger. Look around you.", "Die waren mal größer. Sieh dich um."),
        ("So quiet, you can hear the dunes move.", "So still, man hört die Dünen wandern."),
        ("It sneezes sand. Bless you.", "Er niest Sand. Gesundheit."),
        ("Crumbs in the bed. Nothing but crumbs.", "Krümel im Bett. Nichts als Krümel."),

        ("Who left this open? There is a draught.", "Wer hat das offen gelassen? Es zieht."),
        ("So this is where the snow is made.", "Hier wird also der Schnee gemacht."),
        ("Frozen rolls. No harder than before.", "Gefrorene Brötchen. Auch nicht härter."),
        ("Snowballs from above. No mercy for hats.", "Schneebälle von oben. Kein Hut ist sicher."),
        ("The sea came back and froze at the door.", "Das Meer kam zurück und fror an der Tür fest."),
        ("Iced tea. It was not ordered that way.", "Eistee. So war er nicht bestellt."),
        ("The clock has its hands in its pockets.", "Die Uhr hat die Zeiger in den Taschen."),
        ("Now they really cannot get out.", "Jetzt kommen sie wirklich nicht mehr raus."),
        ("Twelve snowmen, and each one rings.", "Zwölf Schneemänner, und jeder klingelt."),
        ("All you hear is teeth.", "Man hört nur Zähneklappern."),
        ("The biggest hot bottle in the world.", "Die größte Wärmflasche der Welt."),
        ("The blanket ends here. His feet do not.", "Die Decke endet hier. Seine Füße nicht."),

        ("You run and run, and the gate stays put.", "Du läufst und läufst, das Tor kommt nicht näher."),
        ("The sails stand still. The mill turns.", "Die Flügel stehen. Die Mühle dreht sich."),
        ("Did we leave the oven on?", "Haben wir den Ofen angelassen?"),
        ("There is a test today. In the tree.", "Heute ist Klassenarbeit. Im Baum."),
        ("It sails in a minute, and nothing is packed.", "Es legt gleich ab, und nichts ist gepackt."),
        ("Everybody is dressed up. We are in pyjamas.", "Alle sind fein angezogen. Wir im Pyjama."),
        ("It is five past. We have overslept!", "Es ist fünf nach. Wir haben verschlafen!"),
        ("Wading through pudding. Not my recipe.", "Waten durch Pudding. Nicht mein Rezept."),
        ("You wake up, and it rings again.", "Du wachst auf, und es klingelt schon wieder."),
        ("You shout, and only a squeak comes out.", "Du rufst, und es kommt nur ein Piepsen."),
        ("All the way up, and then the missing step.", "Ganz nach oben, und dann fehlt die Stufe."),
        ("Only a dream, Your Majesty. Good night.", "Nur ein Traum, Majestät. Gute Nacht."),
    ];

    /// <summary>
    /// Chapter numbers start at 1 and the array at 0, so chapter 1 reads entry 0 and chapter 48
    /// reads entry 47. Chapter.OnMaps also holds chapters beyond LastOpen, and for those the index
    /// would be out of range and throw. CampaignRows therefore asks only for chapters from
    /// Chapter.All, and raising LastOpen needs new lines at the end of the array first.
    /// </summary>
    public static Words Of(Chapter chapter) => Lines[chapter.Number - 1];
}
