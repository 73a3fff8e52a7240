namespace Tessaroon.Rows;

/// <summary>Banners, labels, languages, ranks and rights of alliances, and the lines that the game writes into their rooms.</summary>
public sealed class AllianceRows : RowSet
{
    public const int ClothType = 1, SignType = 2;
    public const int FirstCloth = 101, NoSign = 201, AnyLanguage = 1;

    /// <summary>Keys of <see cref="ConfAllianceNotice"/>. Each takes the member's name, the last also the officer's.</summary>
    public const string Founded = "Founded", Joined = "Joined", Left = "Left", Dismissed = "Dismissed";

    private const string Who = "<link=player><color=#3F8FE0>{0}</color></link>";

    private int rights;

    /// <summary>The key of the line for a member who now has that rank.</summary>
    public static string Became(int rank) => $"Became{rank}";

    protected override void Write()
    {
        Banners();
        Labels();
        Languages();
        Ranks();
        Rights();
        Lines();
    }

    private void Banners()
    {
        string[] cloths = ["Red", "Green", "Orange", "Violet", "Blue", "Water", "Night", "Gold"];
        string[] signs =
            ["None", "Shield", "Fire", "Moon", "Sun", "Bread", "Heart", "Star", "Crown", "Leaf", "Water", "Hammer", "Key", "Bell"];
        foreach (var (i, cloth) in cloths.Index())
        {
            Add(new ConfAllianceFlag { sn = FirstCloth + i, type = ClothType, image = $"Cloth{cloth}" });
        }

        // A value of 1 leaves the cloth bare.
        foreach (var (i, sign) in signs.Index())
        {
            Add(new ConfAllianceFlag { sn = NoSign + i, type = SignType, image = $"Sign{sign}", value = i == 0 ? 1 : 0 });
        }
    }

    private void Labels()
    {
        Label(1, "#5CC04A", ("Early risers", "Früh wach"));
        Label(2, "#9A5BE3", ("Night owls", "Nachteulen"));
        Label(3, "#FF9D2E", ("Chatty", "Gesprächig"));
        Label(4, "#4FB3D9", ("Easy-going", "Gemütlich"));
        Label(5, "#E5523D", ("Ambitious", "Ehrgeizig"));
        Label(6, "#3F9BF0", ("New here", "Neu hier"));
    }

    private void Label(int sn, string colour, Words name) => Add(new ConfAllianceLabel
    {
        sn = sn,
        labelName = Text($"alliancelabel_{sn}_name", name),
        bgColor1 = "#E9D2A3",
        fontColor1 = "#613D34",
        fontSideColor1 = "#E9D2A3",
        bgColor2 = colour,
        fontColor2 = "#FFFFFF",
        fontSideColor2 = "#2B1A30",
    });

    private void Languages()
    {
        Language(AnyLanguage, "World", ("Any", "Alle"));
        Language(2, "English", ("English", "English"), "en");
        Language(3, "German", ("Deutsch", "Deutsch"), "de");
    }

    private void Language(int sn, string flag, Words name, params string[] codes) =>
        Add(new ConfAllianceLanguage { sn = sn, flag = flag, language = Text($"alliancelanguage_{sn}_language", name), localId = codes });

    private void Ranks()
    {
        Rank(1, places: 1, permission: 959, ("Leader", "Leitung"), ("leads the alliance now", "leitet jetzt die Allianz"));
        Rank(2, places: 3, permission: 447, ("Co-leader", "Vize"), ("is a co-leader now", "ist jetzt Vize"));
        Rank(3, places: 10, permission: 7, ("Elder", "Beirat"), ("is an elder now", "sitzt jetzt im Beirat"));
        Rank(4, places: 30, permission: 3, ("Member", "Mitglied"), ("is a plain member again", "ist wieder einfaches Mitglied"));
    }

    private void Rank(int sn, int places, long permission, Words name, Words news)
    {
        Add(new ConfAllianceRank { sn = sn, name = Text($"alliancerank_{sn}_name", name), number = places, Permission = permission });
        Line(Became(sn), news);
    }

    private void Rights()
    {
        Right("AllianceChat", 2, ("Chat", "Chatten"));
        Right("Leave", 1, ("Leave", "Austreten"));
        Right("Invite", 4, ("Answer requests", "Anfragen beantworten"));
        Right("Kick", 8, ("Dismiss members", "Mitglieder entlassen"));
        Right("ChangeRank", 128, ("Promote, demote", "Ränge vergeben"));
        Right("AllianceSetting", 32, ("Settings and notice", "Einstellungen, Aushang"));
        Right("AllianceActive", 256, ("Decide on wars", "Über Kriege entscheiden"));
        Right("Recell", 16, ("Recall the leader", "Leitung ablösen"));
        Right("Transfer", 512, ("Hand over the lead", "Leitung übergeben"));
    }

    private void Right(string key, int bit, Words name) => Add(new ConfAllianceJurisdiction
    {
        sn = key,
        PermissionID = bit,
        name = Text($"alliancejurisdiction_{key.ToLowerInvariant()}_name", name),
        bgColor = ++rights % 2,
    });

    private void Lines()
    {
        Line(Founded, ("has founded the alliance", "hat die Allianz gegründet"));
        Line(Joined, ("has joined. Say hello", "ist jetzt dabei. Sagt Hallo"));
        Line(Left, ("has left", "ist ausgetreten"));
        Line(Dismissed, ("was dismissed by {1}", "wurde von {1} entlassen"));
    }

    private void Line(string key, Words news) => Add(new ConfAllianceNotice(
        key, Text($"alliancenotice_{key.ToLowerInvariant()}_notice", $"{Who} {news.English}.", $"{Who} {news.German}.")));
}
