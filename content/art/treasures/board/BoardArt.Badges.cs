namespace Tessaroon.Art;

public static partial class BoardArt
{
    /// <summary>The tokens once more, under the names by which cards and titans ask for an element's badge.</summary>
    [PictureSet("battleuimatch")]
    public static IEnumerable<Drawing> ElementBadges =>
        from token in new[] { Ember, Sprout, Drop, Moony, Sunny }.Index()
        from look in new[] { "4_sm", "1", "4" }
        select token.Item with { Name = $"{token.Index + 1}_{look}" };
}
