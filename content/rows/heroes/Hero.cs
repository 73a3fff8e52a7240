/*
 * Holds the roster of heroes and derives element, picture name and text keys from a hero's id and
 * name. HeroRows walks All to write the cards, and HeroSkillRows finds a hero's stars through Of.
 * Stars pick the HeroGrade and Class picks the factors in HeroRows, so a new entry brings no
 * numbers of its own. Its card does point at a skill, which HeroSkillRows has to write.
 */
using static Tessaroon.Config.HeroIds;
using static Tessaroon.Rows.ClassIds;

namespace Tessaroon.Rows;

/// <summary>Who a hero is; all numbers follow from stars and class.</summary>
internal sealed record Hero(int Id, string Name, int Stars, int Class, Words Title)
{
    /// <summary>
    /// Ids must be unique for Of to work, stars must lie between 1 and 5, and the class must be a
    /// key of HeroRows.ByClass.
    /// </summary>
    public static IReadOnlyList<Hero> All { get; } =
    [
        new(Brunna, "Brunna Ambert", 4, Craft, ("Blacksmith, never cold", "Schmiedin, friert nie")),
        new(Basko, "Basko Tomm", 2, Care, ("Cook, up since four", "Koch, seit vier wach")),
        new(Zizi, "Zizi Fenn", 3, Craft, ("Firework maker, say again?", "Feuerwerkerin, wie bitte?")),
        new(Odo, "Odo Cinder", 1, Craft, ("Welder, no eyebrows", "Schweißer, ohne Brauen")),
        new(Lirren, "Lirren Vale", 5, Scout, ("Archer, knocks first", "Schützin, klopft vorher an")),
        new(Tarko, "Tarko Bruin", 4, Guard, ("Beast tamer, mostly tame", "Tierbändiger, meist zahm")),
        new(Pia, "Pia Ferngate", 2, Scout, ("Scout, already there", "Späherin, schon da")),
        new(Maud, "Maud Thistle", 1, Care, ("Gardener, a bit behind", "Gärtnerin, etwas im Verzug")),
        new(Joss, "Joss Brackwater", 3, Scout, ("Fisher, it was this big", "Fischer, er war so groß")),
        new(Mirel, "Mirel Tappe", 4, Craft, ("Engineer, one screw left", "Ingenieurin, Schraube übrig")),
        new(Dorro, "Dorro Kest", 5, Guard, ("Fire chief, eyeing Zizi", "Brandmeister, hat Zizi im Blick")),
        new(Pippa, "Pippa Sorbet", 1, Care, ("Ice-cream seller, keeps cool", "Eisverkäuferin, bleibt kühl")),
        new(Quillon, "Quillon Moor", 3, Lore, ("Professor, in theory awake", "Professor, theoretisch wach")),
        new(Vesna, "Vesna Dusk", 4, Scout, ("Night runner, owed overtime", "Nachtbotin, viele Überstunden")),
        new(Gorm, "Gorm Tallow", 2, Guard, ("Gravedigger, no customers", "Totengräber, ohne Kundschaft")),
        new(Morwen, "Morwen Sable", 5, Lore, ("Witch, it was not her", "Hexe, sie war es nicht")),
        new(Aldo, "Aldo Brightwell", 5, Guard, ("Knight, freshly polished", "Ritter, frisch poliert")),
        new(Senna, "Senna Halm", 3, Care, ("Medic, cold hands", "Sanitäterin, kalte Hände")),
        new(Tomas, "Tomas Wick", 2, Lore, ("Lamplighter, off duty at last", "Laternenmann, endlich frei")),
        new(Rufus, "Rufus Peal", 1, Lore, ("Town crier, indoors too", "Ausrufer, auch drinnen")),
    ];

    /// <summary>
    /// The hundreds digit of the id is the element: 12345 / 100 gives 123, and 123 % 10 gives 3.
    /// Giving a hero another id can therefore change the element too.
    /// </summary>
    public int Element => Id / 100 % 10;

    /// <summary>Pictures and figures go by the first name.</summary>
    public string Art => Name.Split(' ')[0];

    /// <summary>
    /// Built from the id, so a hero can be renamed without changing the key, whereas Art follows
    /// the name.
    /// </summary>
    public string NameKey => $"hero_{Id}_name";

    public string TitleKey => $"hero_{Id}_herotitle";

    /// <summary>
    /// Throws if no hero or more than one has the id, so a wrong id stops the writing instead of
    /// producing an empty card.
    /// </summary>
    public static Hero Of(int id) => All.Single(hero => hero.Id == id);
}
