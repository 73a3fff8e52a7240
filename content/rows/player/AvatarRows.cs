namespace Tessaroon.Rows;

/// <summary>The faces, backgrounds and pins that every player may choose from.</summary>
internal sealed class AvatarRows : RowSet
{
    private const int Background = 1;
    private const int Portrait = 2;
    private const int Pin = 3;
    private const int ForEverybody = 1;

    protected override void Write()
    {
        // The naming window skips the first row and offers the next six, so one pin stands before the backgrounds.
        Decoration(301, Pin, "Trophy", ("Trophy", "Pokal"));
        foreach (var element in ElementIds.All)
        {
            Row(100 + element, Background, $"Ground{ElementRows.Art(element)}", ElementRows.NameKey(element));
        }

        Decoration(106, Background, "GroundOrange", ("Marmalade", "Marmelade"));
        Decoration(107, Background, "GroundWood", ("Workbench", "Werkbank"));
        Decoration(108, Background, "GroundStone", ("Cobbles", "Kopfstein"));
        Decoration(109, Background, "GroundSlate", ("Long Night", "Lange Nacht"));
        // What every player starts with is nobody from the story.
        Decoration(200, Portrait, "EarlyBird", ("Early Bird", "Früher Vogel"));
        foreach (var (index, hero) in Hero.All.OrderBy(hero => hero.Id != HeroIds.Basko).ThenBy(hero => hero.Stars).Index())
        {
            Row(201 + index, Portrait, hero.Art, hero.NameKey);
        }

        Decoration(302, Pin, "Heart", ("Heart", "Herz"));
        Decoration(303, Pin, "Star", ("Star", "Stern"));
        Decoration(304, Pin, "Hammer", ("Hammer", "Hammer"));
        Decoration(305, Pin, "Food", ("Loaf", "Laib"));
        Decoration(306, Pin, "Shield", ("Shield", "Schild"));
        Decoration(307, Pin, "Leaf", ("Leaf", "Blatt"));
        Decoration(308, Pin, "Moon", ("Moon", "Mond"));
        Decoration(309, Pin, "Zombie", ("Sleepyhead", "Schlafmütze"));
    }

    private void Decoration(int sn, int type, string picture, Words name) => Row(sn, type, picture, Text($"headphoto_{sn}_name", name));

    private void Row(int sn, int type, string picture, string nameKey) =>
        Add(new ConfHeadPhoto { sn = sn, type = type, name = nameKey, image = picture, ownType = ForEverybody });
}
