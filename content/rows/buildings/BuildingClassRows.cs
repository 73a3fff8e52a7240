using static Tessaroon.Config.BuildingIds;

namespace Tessaroon.Rows;

/// <summary>What each type of building is called, what is said of it, and the labels of its values.</summary>
internal sealed class BuildingClassRows : RowSet
{
    private const string BreadRoom = "building_line_bread_room", IronRoom = "building_line_iron_room";

    public static string NameKey(int type) => $"buildingclass_{type}_name";

    protected override void Write()
    {
        Text(BreadRoom, "Room for bread", "Platz für Brot");
        Text(IronRoom, "Room for iron", "Platz für Eisen");
        Stores();
        Producers();
        Workshops();
        Others();
    }

    private void Stores()
    {
        var beds = Text("building_line_beds", "Beds", "Betten");
        Class(House, ("House", "Wohnhaus"), ("Beds for your people.", "Betten für deine Leute."),
            ("Every bed makes room for one more neighbour. Making it is up to them.",
                "Jedes Bett schafft Platz für einen Nachbarn mehr. Machen muss er es selbst."), beds);
        Class(Pantry, ("Pantry", "Speisekammer"), ("Room for more bread.", "Platz für mehr Brot."),
            ("Keeps your bread fresh and the cat outside.", "Hält das Brot frisch und die Katze draußen."), BreadRoom);
        Class(IronStore, ("Iron Store", "Eisenlager"), ("Room for more iron.", "Platz für mehr Eisen."),
            ("Keeps your iron dry. The shelves have stopped complaining.", "Hält das Eisen trocken. Die Regale klagen nicht mehr."),
            IronRoom);
        Class(IronVault, ("Iron Vault", "Eisentresor"), ("Holds more than an Iron Store.", "Fasst mehr als ein Eisenlager."),
            ("Iron, kept in iron. The key is under the mat.", "Eisen, in Eisen verwahrt. Der Schlüssel liegt unter der Matte."), IronRoom);
        Class(MarketHall, ("Market Hall", "Markthalle"), ("Holds more than a Pantry.", "Fasst mehr als eine Speisekammer."),
            ("Bread up to the roof. You can smell it from the gate.", "Brot bis unters Dach. Man riecht es schon am Tor."), BreadRoom);
        Class(Inn, ("Inn", "Gasthof"), ("New people arrive every hour.", "Jede Stunde kommen neue Leute."),
            ("Has more room than a House, and new people arrive by themselves. Breakfast is included.",
                "Hat mehr Platz als ein Wohnhaus, und neue Leute kommen von allein. Frühstück inbegriffen."),
            beds, Text("building_line_people", "People per hour", "Leute pro Stunde"), Text("building_line_seats", "Seats", "Sitzplätze"));
    }

    private void Producers()
    {
        string[] bread = [BreadRoom, Text("building_line_bread_output", "Bread per hour", "Brot pro Stunde")];
        string[] iron = [IronRoom, Text("building_line_iron_output", "Iron per hour", "Eisen pro Stunde")];
        Class(Farm, ("Farm", "Bauernhof"), ("Bakes bread.", "Backt Brot."),
            ("Sun, soil and one very proud rooster. Bakes for up to 12 hours, then waits for you.",
                "Sonne, Acker und ein sehr stolzer Hahn. Backt bis zu 12 Stunden und wartet dann auf dich."), bread);
        Class(IronMine, ("Iron Mine", "Eisenmine"), ("Digs up iron.", "Fördert Eisen."),
            ("Digs for up to 12 hours, then waits for you. Down there nobody noticed the night.",
                "Gräbt bis zu 12 Stunden und wartet dann auf dich. Unten fiel die Nacht keinem auf."), iron);
        Class(MillFarm, ("Mill Farm", "Mühlenhof"), ("Bakes more than a Farm.", "Backt mehr als ein Bauernhof."),
            ("More bread, now that the wind helps.", "Mehr Brot, seit der Wind mit anpackt."), bread);
        Class(DeepMine, ("Deep Mine", "Tiefe Mine"), ("Digs up more than an Iron Mine.", "Fördert mehr als eine Eisenmine."),
            ("More iron from further down. Lunch goes by rope.", "Mehr Eisen von weiter unten. Das Mittagessen kommt am Seil."), iron);
        Class(Watchtower, ("Watchtower", "Wachturm"), ("Raids start here. Brings bread and iron.", "Hier starten Raubzüge. Bringt Brot und Eisen."),
            ("Your raids start here. The tower also brings bread and iron, and more with every lookout you win.",
                "Hier starten deine Raubzüge. Dazu bringt er Brot und Eisen, mit jedem eroberten Ausguck mehr."),
            Text("building_line_stock", "Room", "Platz"), Text("building_line_output", "Per hour", "Pro Std."));
    }

    private void Workshops()
    {
        var recipes = Text("building_line_recipes", "Its level decides what it can make.", "Ihre Stufe bestimmt, was sie herstellen kann.");
        Class(Forge, ("Forge", "Schmiede"), ("Makes runes, potions and coffee.", "Stellt Runen, Tränke und Kaffee her."),
            ("Makes runes, potions and coffee. All in the same pot.", "Stellt Runen, Tränke und Kaffee her. Alles im selben Topf."),
            recipes);
        Class(HunterLodge, ("Hunter Lodge", "Jagdhütte"), ("Makes sleepy darts for titans.", "Stellt Schlafpfeile für Titanen her."),
            ("Makes the darts that help to tuck a titan in. Do not test the tips.",
                "Stellt die Pfeile her, die Titanen ins Bett helfen. Bitte nicht die Spitze prüfen."), recipes);
        Class(TrainingCamp, ("Training Camp", "Übungsplatz"), ("Turns people into heroes.", "Macht aus Leuten Helden."),
            ("Turns people into heroes. It takes bread and a hero in charge.",
                "Macht aus Leuten Helden. Dazu braucht es Brot und einen Helden als Leitung."),
            Text("building_line_classes", "Its level decides which classes it offers.", "Seine Stufe bestimmt, welche Kurse es gibt."));
        Class(AlchemyLab, ("Alchemy Lab", "Alchemielabor"), ("Lets troops grow further.", "Lässt Truppen weiter wachsen."),
            ("Decides how far troops can grow. The smell is part of it.", "Bestimmt, wie weit Truppen wachsen. Der Geruch gehört dazu."),
            Text("building_line_troops", "Its level decides how far troops grow.", "Seine Stufe bestimmt, wie weit Truppen wachsen."));
    }

    private void Others()
    {
        Text("building_more_desc_001_1", "The City Hall is as grand as it gets.", "Prächtiger wird das Rathaus nicht.");
        Class(CityHall, ("City Hall", "Rathaus"), ("Opens levels, buildings and areas.", "Öffnet Stufen, Gebäude und Viertel."),
            ("No building grows past the City Hall. You were up first, so you have the key.",
                "Kein Gebäude wächst übers Rathaus hinaus. Du warst zuerst wach, also hast du den Schlüssel."),
            Text("building_more_desc_001",
                "A higher City Hall lets the whole city grow.", "Ein höheres Rathaus lässt die ganze Stadt wachsen."));
        Class(College, ("College", "Akademie"), ("Talents, farewells and errands.", "Talente, Abschiede und Besorgungen."),
            ("Heroes learn talents here, run errands or say farewell. Nobody starts before ten.",
                "Hier lernen Helden Talente, machen Besorgungen oder nehmen Abschied. Vor zehn fängt keiner an."),
            Text("building_line_talents", "Teaches talents and sees heroes off.", "Lehrt Talente und verabschiedet Helden."),
            Text("building_line_errands", "Teaches talents and hands out errands.", "Lehrt Talente und verteilt Besorgungen."));
        Class(RailMine, ("Rail Mine", "Grubenbahn"), ("Keeps your artifacts.", "Verwahrt deine Artefakte."),
            ("Your artifacts are kept, trained and evolved down here. Arms stay inside the cart.",
                "Hier unten werden deine Artefakte verwahrt, trainiert und veredelt. Die Arme bleiben in der Lore."),
            Text("building_line_artifacts", "Artifacts", "Artefakte"));
        Class(SnoozeHouse, ("Snooze House", "Schlummerhaus"), ("Beds for sleepwalkers.", "Betten für Schlafwandler."),
            ("Sleepwalkers stay here until they wake up by themselves. Please whisper.",
                "Hier bleiben Schlafwandler, bis sie von selbst aufwachen. Bitte flüstern."),
            Text("building_line_sleep", "How long a sleepwalker takes to wake up.", "So lange braucht ein Schlafwandler zum Aufwachen."),
            Text("building_line_now", "Now", "Jetzt"), Text("building_line_next", "Next level", "Nächste Stufe"));
    }

    private void Class(int type, Words name, Words purpose, Words details, params string[] valueLabels)
    {
        var kind = BuildingKind.All.SingleOrDefault(each => each.Type == type)
            ?? throw new InvalidOperationException($"BuildingKind.All has no line for \"{name.English}\"");
        Add(new ConfBuildingClass
        {
            sn = type,
            name = Text(NameKey(type), name),
            buildDesc = Text($"buildingclass_{type}_builddesc", purpose),
            buildingDetails = Text($"buildingclass_{type}_buildingdetails", details),
            moreDesc = valueLabels,
            upgradeDesc = valueLabels,
            build = kind.Plot,
            buildingRank = kind.IsConverted ? 2 : 1,
            showNeedCastlLevel = kind.HallLevels[0],
            canUpgrade = 1,
        });
    }
}
