namespace Tessaroon.Rows;

/// <summary>What heroes need to grow: handbooks by class, runes by element. All are of one worth, whatever their number.</summary>
internal sealed class GrowthItemRows : ItemSet
{
    private const int Stars = 3;

    protected override void Write()
    {
        Handbook(ClassIds.Guard, ("Guard Handbook", "Handbuch: Wache"), ("Chapter one: stand there.", "Kapitel eins: dastehen."));
        Handbook(ClassIds.Craft, ("Craft Handbook", "Handbuch: Handwerk"), ("With thumbprints.", "Mit Daumenabdrücken."));
        Handbook(ClassIds.Scout, ("Scout Handbook", "Handbuch: Spähtrupp"), ("Somebody has read ahead.", "Jemand hat vorgeblättert."));
        Handbook(ClassIds.Care, ("Care Handbook", "Handbuch: Fürsorge"), ("Half of it is soup recipes.", "Zur Hälfte Suppenrezepte."));
        Handbook(ClassIds.Lore, ("Lore Handbook", "Handbuch: Wissen"), ("Mostly footnotes.", "Vor allem Fußnoten."));

        Rune(ElementIds.Fire, ("Fire Rune", "Feuerrune"), ("Basko keeps the eggs warm on one.", "Basko hält darauf die Eier warm."));
        Rune(ElementIds.Nature, ("Nature Rune", "Naturrune"), ("Maud waters hers.", "Maud gießt ihre."));
        Rune(ElementIds.Water, ("Water Rune", "Wasserrune"), ("Joss has been asking for one.", "Joss fragt schon danach."));
        Rune(ElementIds.Dark, ("Dark Rune", "Nachtrune"), ("It snores a little.", "Sie schnarcht ein wenig."));
        Rune(ElementIds.Light, ("Light Rune", "Lichtrune"), ("Good for reading in bed.", "Gut zum Lesen im Bett."));
    }

    private void Handbook(int heroClass, Words name, Words wink)
    {
        var row = Item(ItemIds.Handbook(heroClass), ItemTypes.Handbook, "Books", name,
            ("For talents. Fights, errands and farewells bring it.", "Für Talente. Gibt es in Kämpfen, bei Besorgungen und Abschieden."),
            ($"Teaches talents to heroes of its class. {wink.English}", $"Lehrt Helden seiner Klasse Talente. {wink.German}"));
        row.star = Stars;
    }

    private void Rune(int element, Words name, Words wink)
    {
        var row = Item(ItemIds.Rune(element), ItemTypes.Rune, "Rune", name, ("For ascending. Fights and the Forge bring it.", "Zum Aufsteigen. Gibt es in Kämpfen und in der Schmiede."),
            ($"Lets heroes of its element ascend. {wink.English}", $"Lässt Helden ihres Elements aufsteigen. {wink.German}"));
        row.star = Stars;
        row.icon = $"Rune{ElementRows.Art(element)}";
    }
}
