/*
 * Turns a table of dialogue into the scenes shown with the chapter missions. Each story names a
 * companion and three lines, and Write sends these one by one to WriteScene, which adds one row
 * per line with its picture, figures, speech bubble and text. A story belongs to a chapter by its
 * place in the table alone. The scene number, 0 to 2, drives all that changes within a chapter:
 * the row's number, the missions needed, the figures' positions and the companion's mirroring.
 */
using static Tessaroon.Config.HeroIds;

namespace Tessaroon.Rows;

/// <summary>The story above the chapter missions: Basko and a companion arrive, get on with it, and are done.</summary>
internal sealed class ChapterSceneRows : RowSet
{
    /// <summary>
    /// Multiplied by the scene number this gives 0, 3 and 6 finished missions, so the last scene
    /// waits for all six that ChapterMissionRows writes for a chapter. If the number of missions
    /// there changes, this has to change with it.
    /// </summary>
    private const int TasksBetweenScenes = 3;

    /// <summary>
    /// The first entry is chapter 1, the second chapter 2, and so on. An entry put in the middle
    /// moves all later stories to another chapter, and with them their row numbers and text keys.
    /// Place.All needs at least as many places as there are stories, since WriteScene takes the
    /// picture from it by chapter and would fail on an index past its end.
    /// </summary>
    private static readonly (int Companion, Words Arrival, Words Halfway, Words Done)[] Stories =
    [
        (Maud,
            ("Half of the gate is open. All of the wall is missing.", "Das Tor steht halb offen. Die Mauer fehlt ganz."),
            ("We could walk around it. But that would be rude.", "Wir könnten außen herum. Aber das wäre unhöflich."),
            ("It is open. And somebody is snoring down the road.", "Es ist offen. Und weiter hinten schnarcht jemand.")),
        (Joss,
            ("No wind, and the mill turns. I do not like it.", "Kein Wind, und die Mühle dreht sich. Gefällt mir nicht."),
            ("It is the miller. He snores at force seven.", "Es ist der Müller. Er schnarcht mit Stärke sieben."),
            ("The miller is awake. Now we need real wind.", "Der Müller ist wach. Jetzt brauchen wir echten Wind.")),
        (Zizi,
            ("Somebody has been baking since the night began.", "Hier backt jemand, seit die Nacht begann."),
            ("Do not bite the rolls. Henk builds with them.", "Nicht in die Brötchen beißen. Henk baut damit."),
            ("The oven is off. I asked for the recipe anyway.", "Der Ofen ist aus. Das Rezept habe ich trotzdem.")),
        (Senna,
            ("No adults allowed, it says. In very neat writing.", "Für Erwachsene verboten, steht da. In Schönschrift."),
            ("They have pulled up the ladder. We have a longer one.", "Sie haben die Leiter hochgezogen. Unsere ist länger."),
            ("All are down for breakfast. With washed hands.", "Alle sind zum Frühstück unten. Mit sauberen Händen.")),
        (Quillon,
            ("A fine ship. The sea went home early.", "Ein schönes Schiff. Das Meer ist früher gegangen."),
            ("The crew rows in its sleep. They have made three feet.", "Die Mannschaft rudert im Schlaf. Schon einen Meter."),
            ("Land in sight, says the captain. He is right.", "Land in Sicht, sagt der Kapitän. Er hat recht.")),
        (Mirel,
            ("These guests ordered tea a hundred years ago.", "Diese Gäste haben vor hundert Jahren Tee bestellt."),
            ("A cat is lying on the kettle. That explains it.", "Auf dem Kessel liegt eine Katze. Das erklärt es."),
            ("Tea is served. One of them wanted coffee.", "Der Tee ist da. Einer wollte Kaffee.")),
        (Tarko,
            ("It is five to. It was five to yesterday.", "Es ist fünf vor. Gestern war es auch fünf vor."),
            ("Somebody big is asleep on the minute hand.", "Auf dem Minutenzeiger schläft jemand Großes."),
            ("Four to! Everybody is late at last.", "Vier vor! Endlich sind alle zu spät.")),
        (Brunna,
            ("Nobody ever got out of this bath.", "Aus diesem Bad ist noch niemand gestiegen."),
            ("I only put one foot in. That was on Tuesday.", "Ich habe nur einen Fuß hineingehalten. Am Dienstag."),
            ("We found the plug. We need more towels.", "Wir haben den Stöpsel. Wir brauchen mehr Handtücher.")),
        (Vesna,
            ("The first alarm clock. You had to lift it.", "Der erste Wecker. Man musste ihn hochheben."),
            ("It rings when you drop it. Mind your toes.", "Er klingelt, wenn er fällt. Achte auf die Zehen."),
            ("That woke the whole valley. And the next one.", "Das hat das ganze Tal geweckt. Und das nächste.")),
        (Dorro,
            ("Please do not disturb, it says. Shall I knock?", "Bitte nicht stören, steht da. Soll ich klopfen?"),
            ("They said five more minutes. In chorus.", "Noch fünf Minuten, haben sie gesagt. Im Chor."),
            ("The Quiet House is looking for a new name.", "Das stille Haus sucht einen neuen Namen.")),
        (Morwen,
            ("This mountain goes off every nine minutes.", "Dieser Berg geht alle neun Minuten los."),
            ("There is a button on top. Somebody keeps pressing it.", "Oben ist ein Knopf. Jemand drückt ständig darauf."),
            ("The mountain is up. Only the king is still in bed.", "Der Berg ist auf. Nur der König liegt noch im Bett.")),
        (Lirren,
            ("The king cannot sleep, so nobody may wake.", "Der König kann nicht schlafen, also darf keiner aufwachen."),
            ("He wants a good-night story. I only know recipes.", "Er will eine Gutenachtgeschichte. Ich kenne nur Rezepte."),
            ("He dropped off at the onions. Good morning, boss.", "Bei den Zwiebeln war er weg. Guten Morgen, Boss.")),
    ];

    protected override void Write()
    {
        // Index counts from zero and chapters from one, hence the index + 1 in the call below.
        foreach (var (index, (companion, arrival, halfway, done)) in Stories.Index())
        {
            // The order matters: a line's position is its scene number, and so decides after how
            // many missions it is spoken.
            Words[] lines = [arrival, halfway, done];
            for (var scene = 0; scene < lines.Length; scene++) WriteScene(index + 1, scene, companion, lines[scene]);
        }
    }

    /// <summary>With each scene the two stand a step nearer to the landmark.</summary>
    private void WriteScene(int chapter, int scene, int companion, Words line)
    {
        // The arrival uses the bare chapter number, later scenes a number in the hundreds: chapter
        // 2 has rows 2, 201 and 202, chapter 12 has 12, 1201 and 1202. The two kinds cannot meet
        // while there are fewer than 101 chapters. The number is also part of the bubble's text
        // key.
        var sn = scene == 0 ? chapter : (chapter * 100) + scene;
        // Both figures move by the same step, so the distance of 170 between them stays. Basko
        // stands at -300, -250 and -200, the companion at -130, -80 and -30.
        var step = 50 * scene;
        // The lists for heroImg, scale, isMirror, xPos and yPos run in parallel: the first value
        // is Basko's, the second the companion's, so a third figure needs an entry in each. Only
        // the companion is ever mirrored, and only in the middle scene. chapterName holds just a
        // key, for which this class writes no text; the bubble's text is written here.
        Add(new ConfChapterInfo
        {
            sn = sn,
            chapter = chapter,
            taskFinshNum = scene * TasksBetweenScenes,
            chapterName = $"chapterlist_{chapter}_chaptername",
            backPng = Place.All[chapter - 1].Art,
            backPngScale = 1.25f,
            backPngXPos = 250,
            backPngYpos = 60,
            heroImg = [Basko, companion],
            scale = [1, 1],
            isMirror = [0, scene == 1 ? 1 : 0],
            xPos = [-300 + step, -130 + step],
            yPos = [-170, -176],
            bubbleText = Text($"chapterinfo_{sn}_bubbletext", line),
            bubbleWidth = 560,
            bubbleHeight = 176,
            bubbleXPos = -180,
            bubbleYPos = 168,
        });
    }
}
