using System.Runtime.CompilerServices;

namespace Tessaroon.Art;

/// <summary>
/// What lies in the bag. Each field is a family of icons, the plainest first; a new family is one more field.
/// </summary>
[PictureSet("item")]
public static partial class ItemIcons
{
    /// <summary>Pictures under the names by which rows and the game ask for them as items.</summary>
    /// <remarks>No field, because those of the other files may be filled later.</remarks>
    [PictureSet("item")]
    public static Drawing[] Borrowed =>
    [
        Icons.Energy.Drawing with { Name = "icon_item_4001" },
        Tickets[^1].Drawing with { Name = "icon_item_5005" },
        Icons.Flag.Drawing with { Name = "icon_item_flags" },
    ];

    private static Icon[] Family(Action<Pen>[] drawings, [CallerMemberName] string name = "") =>
        [.. drawings.Select((draw, i) => new Icon(draw, name + (i + 1)))];

    /// <summary>For families that only change their trim with the star level, from 1 to 5.</summary>
    private static Icon[] Family(Action<Pen, int> draw, [CallerMemberName] string name = "") =>
        [.. Enumerable.Range(1, 5).Select(level => new Icon(pen => draw(pen, level), name + level))];

    /// <summary>A colour for a star level that stands out from the cell of the same quality.</summary>
    private static SKColor Accent(int level) => level switch
    {
        1 => Palette.Wood, 2 => Palette.Red, 3 => Palette.Orange, 4 => Teal, _ => Palette.Violet,
    };

    /// <summary>Rare things shine.</summary>
    private static void Halo(Pen pen, int level)
    {
        if (level > 3) pen.Glow(50, 50, 50, Palette.Light(Palette.Quality(level), 0.75f), 240);
    }
}
