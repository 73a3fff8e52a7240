/*
 * Writes a name and an opening line, in English and German, for the 120 levels of chapters 1 to
 * 12. Write lists them by id and passes each to Level, which stores two texts under keys built
 * from NameKey. CampaignRows uses the same NameKey to point its level rows at these texts, also
 * for the later rounds, where a level borrows the name of its twin unless it is the boss. Lookouts
 * are missing from the list because CampaignRows gives them one common name.
 */
namespace Tessaroon.Rows;

/// <summary>The name of every level of the first map, and the line that is shown when its fight begins.</summary>
internal sealed class LevelTexts : RowSet
{
    /// <summary>
    /// CampaignRows calls this as well, when it fills the name of a level and when it names the
    /// bosses of later maps. Both sides have to form the same key, so the pattern belongs here
    /// only. Level 101 gives levelinfo_101_name.
    /// </summary>
    public static string NameKey(int level) => $"levelinfo_{level}_name";

    /// <summary>
    /// An id is the chapter times 100 plus the stage, so 110 is stage 10 of chapter 1 and 1001
    /// opens chapter 10. The ids have to match what LevelIds.Of yields for the same chapter and
    /// stage, or a level row points at a key without a text.
    /// </summary>
    protected override void Write()
    {
        // Stages 1 to 9 of this block serve chapters 1, 13, 25 and 37, since all four have twin 1.
        // A new line here therefore also shows up in the sand, the snow and the dream, and should
        // make sense there too.
        Level(101, "Good Morning", "Guten Morgen",
            "Somebody left the gate open. And the wall.", "Jemand ließ das Tor offen. Und die Mauer.");
        Level(102, "Sparks", "Funken",
            "Odo is welding the gate shut. From the wrong side.", "Odo schweißt das Tor zu. Von der falschen Seite.");
        Level(103, "Wet Slippers", "Nasse Puschen", "The tracks lead in a circle.", "Die Spuren führen im Kreis.");
        Level(104, "Town News", "Neues vom Tage", "Rufus announced it. Nobody woke up.", "Rufus hat es ausgerufen. Keiner wurde wach.");
        Level(105, "Pillow Talk", "Bettgeflüster", "They are asleep. They are also in the way.", "Sie schlafen. Und sie stehen im Weg.");
        Level(106, "The Queue", "Die Schlange", "They have waited for the bakery all night.", "Sie warten seit gestern auf den Bäcker.");
        Level(107, "Found You", "Hab dich", "Pia has been hiding since dusk. She won.", "Pia versteckt sich seit gestern Abend. Sie hat gewonnen.");
        // The English quotation marks need a backslash inside the string. The German ones are
        // characters of their own and need none.
        Level(108, "The Doormat", "Die Fußmatte",
            "It says \"Welcome\". They took it personally.", "Da steht „Willkommen“. Sie nehmen es wörtlich.");
        Level(109, "Lost Key", "Schlüssel weg", "It was in the lock. The lock is gone.", "Er steckte im Schloss. Das Schloss ist weg.");
        // Stage 10 is the boss, and its text is used on the first map only. Chapter 13 writes its
        // own boss name under levelinfo_1310_name, from the sleepwalker who sits there, so this
        // one may speak of its boss in person.
        Level(110, "Snuffle", "Schnief", "He only wants to go home. He lives here.", "Er will nur nach Hause. Er wohnt hier.");

        // The mill. Its twins are chapters 14, 26 and 38, where the mill grinds sand, makes snow
        // and turns while its sails stand still.
        Level(201, "A Light Breeze", "Leichte Brise", "In, and out. In, and out.", "Ein und aus. Ein und aus.");
        Level(202, "Tall Wheat", "Hoher Weizen", "Nobody harvested. It kept going.", "Keiner hat geerntet. Er wuchs einfach weiter.");
        Level(203, "The Scarecrow", "Die Vogelscheuche", "The only one who stayed at work.", "Als Einzige bei der Arbeit geblieben.");
        Level(204, "Flour Tracks", "Mehlspuren",
            "These are not ghosts. They fell into a sack.", "Das sind keine Geister. Sie fielen in den Sack.");
        Level(205, "Sack Race", "Sackhüpfen", "They think it is a sleeping bag.", "Sie halten ihn für einen Schlafsack.");
        Level(206, "Millstone", "Mühlstein", "A hard pillow, but it turns itself.", "Ein hartes Kissen, aber es wendet sich selbst.");
        Level(207, "Round and Round", "Rundherum", "One of them has been on the sail for years.", "Einer hängt seit Jahren am Flügel.");
        Level(208, "Headwind", "Gegenwind", "The miller has turned over.", "Der Müller hat sich umgedreht.");
        Level(209, "The Loft", "Der Dachboden", "Mind the step. It is asleep too.", "Vorsicht, Stufe. Die schläft auch.");
        Level(210, "Curla", "Locka", "She got up first. She just did not wake up.", "Sie stand als Erste auf. Nur wach wurde sie nicht.");

        // The bakery, as in the third line of every block of ChapterLines. Keep the jokes about
        // rolls and ovens in step with those.
        Level(301, "What a Smell", "Wie das duftet", "Follow your nose. Everybody else did.", "Immer der Nase nach. Wie alle anderen.");
        Level(302, "Crumb Trail", "Krümelspur", "The birds gave up on it.", "Die Vögel haben aufgegeben.");
        // The joke is that dough rests before it is baked, and here everybody else rests as well.
        // Both languages carry it, so a new wording has to keep the double meaning.
        Level(303, "Rising Dough", "Der Teig geht", "It was told to rest overnight.", "Er sollte über Nacht ruhen.");
        Level(304, "Cobbles", "Kopfsteinpflaster", "Look closer. Those are rolls.", "Sieh genau hin. Das sind Brötchen.");
        Level(305, "The Apprentice", "Der Lehrling", "He was to watch the oven for a minute.", "Er sollte kurz auf den Ofen achten.");
        Level(306, "Pretzel Path", "Brezelweg", "You will pass this spot three times.", "Hier kommst du dreimal vorbei.");
        Level(307, "Warm Bench", "Ofenbank", "All seats are taken. Twice.", "Alle Plätze sind besetzt. Doppelt.");
        Level(308, "Icing", "Zuckerguss", "Slippery, but nobody complains.", "Glatt, aber keiner beschwert sich.");
        Level(309, "Just One More", "Eins geht noch", "You cannot leave without seconds.", "Ohne Nachschlag geht hier keiner.");
        Level(310, "Aunt Crumble", "Tante Streusel", "She baked all night. Duck.", "Sie hat die ganze Nacht gebacken. Duck dich.");

        Level(401, "No Adults", "Nur für Kinder", "The sign is spelled suspiciously well.", "Das Schild ist verdächtig fehlerfrei.");
        Level(402, "The Password", "Das Passwort", "It is a yawn. A long one.", "Es ist ein Gähnen. Ein langes.");
        Level(403, "Rope Ladder", "Strickleiter", "Knitted, with a pattern.", "Gestrickt, mit Zopfmuster.");
        Level(404, "Acorn Rain", "Eichelregen", "Somebody up there is counting hits.", "Da oben zählt jemand die Treffer.");
        Level(405, "The Babysitter", "Der Babysitter", "Paid by the hour. Very rich by now.", "Wird pro Stunde bezahlt. Inzwischen reich.");
        Level(406, "Hammocks", "Hängematten", "Ripe, and ready to drop.", "Reif und kurz vorm Fallen.");
        Level(407, "Blanket Fort", "Deckenburg", "The walls are soft. The guards are too.", "Die Mauern sind weich. Die Wachen auch.");
        Level(408, "Owl Shift", "Eulenschicht", "She would like to go home now.", "Sie würde jetzt gern Feierabend machen.");
        Level(409, "Top Branch", "Oberster Ast", "Five more minutes, says the branch.", "Noch fünf Minuten, sagt der Ast.");
        // The sentence breaks off as the speaker falls asleep, inside the word for tired. Each
        // language therefore stops after the first letter of its own word, t in English and m in
        // German.
        Level(410, "Nipper", "Knirps", "Not tired. Not tired. Not t…", "Nicht müde. Nicht müde. Nicht m…");

        // The ship that the sea has left. The last line of the pier and the dry rowing only work
        // while the water is gone, which ChapterLines says of chapter 5.
        Level(501, "Low Tide", "Ebbe", "Very low. Bring walking shoes.", "Sehr viel Ebbe. Nimm feste Schuhe mit.");
        Level(502, "The Pier", "Der Steg", "It leads to more sand.", "Er führt zu noch mehr Sand.");
        Level(503, "Dry Rowing", "Trockenrudern", "They are making good time.", "Sie kommen gut voran.");
        Level(504, "Bottle Post", "Flaschenpost", "Back soon, signed: the sea.", "Bin gleich zurück. Gruß, das Meer.");
        Level(505, "The Boatswain", "Der Bootsmann", "Seasick, out of habit.", "Seekrank, aus Gewohnheit.");
        Level(506, "Anchor", "Der Anker", "Holding beautifully.", "Hält ausgezeichnet.");
        Level(507, "All Hands", "Alle an Deck", "With their blankets.", "Mit ihren Decken.");
        Level(508, "Crow's Nest", "Krähennest", "Land in sight. Everywhere.", "Land in Sicht. Überall.");
        Level(509, "Lighthouse", "Leuchtturm",
            "Somebody took the light. And left the house.", "Jemand nahm das Leuchten mit. Der Turm blieb.");
        // The name is the same in both languages, and Text still gets it twice because it takes
        // one wording for each. Tick, Echo and Toast repeat themselves for the same reason.
        Level(510, "Dimmer", "Dimmer", "He only wanted a night light. A big one.", "Er wollte nur ein Nachtlicht. Ein großes.");

        // The tea house. The hundred years of the menu in 604 come from the line of chapter 6, so
        // the two numbers belong together.
        Level(601, "Table for Five", "Tisch für fünf", "There is a short wait.", "Es dauert einen kleinen Moment.");
        Level(602, "Cloakroom", "Garderobe", "The coats still have people in them.", "In den Mänteln stecken noch Leute.");
        Level(603, "Sugar Steps", "Zuckerstufen", "One lump or two?", "Ein Stück oder zwei?");
        Level(604, "The Menu", "Die Karte", "Today's special is a hundred years old.", "Das Tagesgericht ist hundert Jahre alt.");
        Level(605, "Head Waiter", "Der Oberkellner", "Not his table.", "Nicht sein Tisch.");
        Level(606, "Tea Cosy", "Teewärmer", "Sleeps twelve.", "Hat zwölf Schlafplätze.");
        Level(607, "The Spout", "Die Tülle", "The only way up. Mind the steam.", "Der einzige Weg hinauf. Vorsicht, Dampf.");
        Level(608, "Well Brewed", "Gut gezogen", "The spoon stands by itself.", "Der Löffel steht von allein.");
        Level(609, "The Bill", "Die Rechnung", "Suddenly everybody is asleep.", "Plötzlich schlafen alle.");
        Level(610, "Purr", "Schnurr", "He would get up, but there is a cat on him.", "Er würde ja aufstehen, aber die Katze liegt.");

        // The boss lies under a cat, and the name is the sound of it, so it is translated by sound
        // and not by meaning.
        Level(701, "Five To", "Fünf vor", "No hurry, then.", "Also keine Eile.");
        Level(702, "Tick", "Tick", "The tock is expected shortly.", "Das Tack wird in Kürze erwartet.");
        // The German line turns a saying about stretching one's legs into one about teeth, because
        // gears have teeth and no feet. It is not a literal translation and should not be made
        // one.
        Level(703, "Loose Gears", "Lose Räder", "They went for a stroll.", "Sie vertreten sich die Zähne.");
        Level(704, "The Pendulum", "Das Pendel", "Now a swing, with a queue.", "Jetzt eine Schaukel, mit Warteschlange.");
        Level(705, "The Winder", "Der Aufzieher", "He had one job.", "Er hatte eine einzige Aufgabe.");
        Level(706, "Cuckoo", "Kuckuck", "Please do not knock.", "Bitte nicht klopfen.");
        Level(707, "Many Stairs", "Viele Stufen", "Somebody sleeps on each.", "Auf jeder schläft einer.");
        Level(708, "Small Hours", "Kleine Stunden", "They have piled up in the corner.", "Sie stapeln sich in der Ecke.");
        // The two lines differ on purpose of language: the English one counts the sheep that the
        // cap took, the German one says that forty of them had to freeze for it.
        Level(709, "The Nightcap", "Die Schlafmütze", "It took forty sheep.", "Vierzig Schafe haben dafür gefroren.");
        // This snorer comes back as the boss of chapter 10, so a new name here has to reach level
        // 1010 as well.
        Level(710, "The Big Snore", "Der große Schnarcher", "That was not thunder.", "Das war kein Donner.");

        Level(801, "Towels", "Handtücher", "Every chair has been reserved since dusk.", "Jede Liege ist seit gestern Abend reserviert.");
        Level(802, "Just a Toe", "Nur ein Zeh", "That is what they all said.", "Das haben sie alle gesagt.");
        Level(803, "Steam", "Dampf", "If it says sorry, it was not a rock.", "Wenn es Pardon sagt, war es kein Fels.");
        Level(804, "Rubber Ducks", "Gummienten", "They have formed a council.", "Sie haben einen Rat gewählt.");
        Level(805, "The Attendant", "Der Bademeister", "No running. No waking.", "Nicht rennen. Nicht wecken.");
        Level(806, "Soap", "Seife", "This way goes faster than planned.", "Hier geht es schneller als geplant.");
        Level(807, "Wrinkles", "Schrumpelfinger", "Those raisins are bathers.", "Die Rosinen da sind Badegäste.");
        Level(808, "Bubbles", "Schaum", "There is a village under it.", "Darunter liegt ein Dorf.");
        // The dry ship is the one of chapter 5, whose sea is missing. The hint needs the player to
        // have passed that chapter first, which the order of the unlocks ensures.
        Level(809, "The Plug", "Der Stöpsel", "Ask the dry ship what happens.", "Frag das trockene Schiff, was dann passiert.");
        Level(810, "Patches", "Flicken", "It is laundry day. He is the laundry.", "Es ist Waschtag. Er ist die Wäsche.");

        Level(901, "Early Days", "Frühe Zeiten", "Mornings were heavier then.", "Damals waren die Morgen schwerer.");
        Level(902, "Pebbles", "Kiesel", "The travel model.", "Das Reisemodell.");
        // Twelve stones stand for the hours of a clock, in line with ChapterLines, where this
        // place is the first alarm clock.
        Level(903, "The Circle", "Der Kreis", "Twelve stones. Guess why.", "Zwölf Steine. Rate mal, warum.");
        Level(904, "Moss", "Moos", "The first snooze button.", "Die erste Schlummertaste.");
        Level(905, "The Lifter", "Der Heber", "He sets the alarm. With both arms.", "Er stellt den Wecker. Mit beiden Armen.");
        Level(906, "Long Shadows", "Lange Schatten", "The sundial has forgotten how.", "Die Sonnenuhr ist aus der Übung.");
        Level(907, "Old Writing", "Alte Schrift", "It says: five more minutes.", "Da steht: noch fünf Minuten.");
        Level(908, "Echo", "Echo", "It answers when it is up.", "Es antwortet, wenn es auf ist.");
        Level(909, "Rolling Stone", "Es rollt", "The alarm has gone off. Downhill.", "Der Wecker ist losgegangen. Bergab.");
        // Returns to the boss of 510, who wanted a big night light. Both the name and the joke
        // build on that level, so the two should be changed together.
        Level(910, "Dimmer Again", "Wieder Dimmer", "Now he has his eye on the moon.", "Jetzt hat er ein Auge auf den Mond geworfen.");

        // From here the ids have four digits, because the chapter part has two. The place is a
        // house where nobody may make a noise, and the names from gravel to the sneeze are sounds
        // that break the rule.
        Level(1001, "Tiptoe", "Auf Zehenspitzen", "Aldo, the armour.", "Aldo, die Rüstung.");
        Level(1002, "Gravel", "Kiesweg", "Who puts gravel here?", "Wer streut denn hier Kies?");
        Level(1003, "Do Not Disturb", "Bitte nicht stören", "The sign squeaks.", "Das Schild quietscht.");
        Level(1004, "The Knocker", "Der Türklopfer", "It is so very shiny.", "Er glänzt aber auch so.");
        Level(1005, "The Shusher", "Der Psst-Sager", "The loudest in the house.", "Der Lauteste im Haus.");
        Level(1006, "Floorboards", "Dielen", "Each one knows a different note.", "Jede kann einen anderen Ton.");
        Level(1007, "Hiccups", "Schluckauf", "Not now.", "Nicht jetzt.");
        Level(1008, "A Pin", "Eine Stecknadel", "It dropped. Everybody heard.", "Sie fiel. Alle haben es gehört.");
        // The sneeze refers back to the gate, and its stage comes right before the boss, so it
        // closes a run of noises that grows through the chapter. Moving it further forward would
        // spoil the build-up.
        Level(1009, "The Sneeze", "Das Niesen", "It has been coming since the gate.", "Es kündigt sich seit dem Tor an.");
        Level(1010, "Snore Again", "Wieder der Schnarcher", "He came here for the quiet.", "Er kam wegen der Ruhe her.");

        // The nine minutes are the interval at which the mountain goes off in the line of chapter
        // 11. Level 1104 names them again, so a changed number has to be changed in all three
        // places.
        Level(1101, "Nine Minutes", "Neun Minuten", "Plenty of time. Eight, now.", "Reichlich Zeit. Jetzt noch acht.");
        Level(1102, "Warm Feet", "Warme Füße", "The best part of the climb.", "Das Beste am Aufstieg.");
        Level(1103, "Rumble", "Grummeln", "The mountain, or Basko's stomach.", "Der Berg oder Baskos Magen.");
        Level(1104, "Ash Blanket", "Aschedecke", "Freshly made, every nine minutes.", "Alle neun Minuten frisch bezogen.");
        Level(1105, "The Stoker", "Der Heizer", "He keeps hitting the mountain on the top.", "Er haut dem Berg immer wieder oben drauf.");
        Level(1106, "Hot Bottles", "Wärmflaschen", "This is where they are filled.", "Hier werden sie abgefüllt.");
        Level(1107, "Not Yet", "Noch nicht", "The mountain turns over.", "Der Berg dreht sich noch mal um.");
        Level(1108, "Toast", "Toast", "Just hold the bread up.", "Einfach das Brot hochhalten.");
        Level(1109, "The Rim", "Der Rand", "It smells of rolls. Oh no.", "Es riecht nach Brötchen. O nein.");
        // The aunt is the boss of 310, who baked all night. The smell of rolls in 1109 announces
        // her one stage earlier.
        Level(1110, "Auntie Again", "Wieder die Tante", "She has found a bigger oven.", "Sie hat einen größeren Ofen gefunden.");

        // The bed of the king is a landscape here, with a rug to cross and a bedpost to climb. The
        // same landmark ends each round, and the king is its boss in all of them, in chapters 12,
        // 24, 36 and 48.
        Level(1201, "The Rug", "Der Bettvorleger", "Two days' march, if the pile is with you.", "Zwei Tagesmärsche, mit dem Strich.");
        Level(1202, "Slippers", "Pantoffeln", "We camp in the left one.", "Wir lagern im linken.");
        Level(1203, "Dust Bunnies", "Wollmäuse", "Grete has asked for more brooms.", "Grete hat mehr Besen bestellt.");
        Level(1204, "The Bedpost", "Der Bettpfosten", "The north face is the easy one.", "Die Nordwand ist die leichte.");
        Level(1205, "The Chamberlain", "Der Kämmerer", "His Majesty is not asleep. As usual.", "Majestät schlafen nicht. Wie immer.");
        // A nod to the fairy tale in which a pea under the mattress keeps a princess awake. The
        // line before it says that the king is not asleep, so the two stages have to stay in this
        // order.
        Level(1206, "The Pea", "Die Erbse", "So it was not that.", "An der lag es also nicht.");
        Level(1207, "Counted Sheep", "Gezählte Schafe", "All of them. Twice.", "Alle. Zweimal.");
        Level(1208, "Warm Milk", "Warme Milch", "A lake of it. With a skin.", "Ein ganzer See. Mit Haut.");
        Level(1209, "Pillow Pass", "Kissenpass", "The lullaby is very close now.", "Das Schlaflied ist jetzt ganz nah.");
        // The line opens like a fairy tale because, in ChapterLines, this king cannot sleep
        // without a story. Later rounds take their line from there instead.
        Level(1210, "King Yawn", "König Gähn", "Once upon a time, there was a morning.", "Es war einmal ein Morgen.");
    }

    /// <summary>
    /// One call writes two texts: 101 gives levelinfo_101_name and levelinfo_101_name_line.
    /// CampaignRows adds the same ending for the lookout, the areas and the later bosses, so a
    /// changed ending has to be changed there too. The arguments go English, German, English,
    /// German, and since all four are strings the compiler does not notice a swap.
    /// </summary>
    private void Level(int sn, string name, string germanName, string line, string germanLine)
    {
        Text(NameKey(sn), name, germanName);
        Text($"{NameKey(sn)}_line", line, germanLine);
    }
}
