namespace Tessaroon.Client;

/// <summary>The advice on which colours beat the other side.</summary>
internal static class StrongElements
{
    private const int EvenFight = 100;

    /// <summary>Fills the signs from the first on, and hides the rest.</summary>
    public static void Show(Image[] signs, IEnumerable<int> foeElements)
    {
        var strong = foeElements
            .SelectMany(foe => ConfRelation.array.Where(row => row.relationData.ElementAtOrDefault(foe - 1) > EvenFight))
            .Distinct().ToList();
        signs.Fill(strong, (sign, element) => sign.SetSprite(IconType.HeroTypeIcon, element.cardIElement));
    }
}
