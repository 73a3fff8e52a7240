namespace Tessaroon.Art;

public static partial class BoardArt
{
    /// <summary>The tokens once more, under the names by which cards ask for an element's badge.</summary>
    public static IEnumerable<Drawing> ElementBadges =>
        new[] { Ember, Sprout, Drop, Moony, Sunny }.Select((token, index) => token with { Name = $"{index + 1}_4_sm" });
}
