namespace Tessaroon.Art;

public static partial class BoardArt
{
    /// <summary>On a hero's card the sign is dark on a light disc, so that its shape is clear without colour.</summary>
    [PictureSet("battleuimatch")]
    public static IEnumerable<Drawing> CardBadges =>
        from element in new[] { Element.Fire, Element.Nature, Element.Water, Element.Dark, Element.Light }.Index()
        select new Drawing(60, 60, pen => DrawBadge(pen, element.Item), $"{element.Index + 1}_4_sm");

    /// <summary>The tokens once more, under the names by which titans ask for an element's badge.</summary>
    [PictureSet("battleuimatch")]
    public static IEnumerable<Drawing> ElementBadges =>
        from token in new[] { Ember, Sprout, Drop, Moony, Sunny }.Index()
        from look in new[] { "1", "4" }
        select token.Item with { Name = $"{token.Index + 1}_{look}" };

    private static void DrawBadge(Pen pen, Element element)
    {
        pen.Body(Shapes.Oval(30, 30, 27), Palette.Milk, outline: 5, depth: 0);
        pen.Place(30, 30, () => pen.Fill(ElementSign.Path(element), Palette.Plum));
    }
}
