namespace Tessaroon.Rows;

/// <summary>Keys of <see cref="ConfTroops"/> and of its growth tables. The default troop of an element has the element's id.</summary>
public static class TroopIds
{
    public const int MostStars = 3;

    public static int Of(int element, int stars) => 30_000 + (element * 100) + stars;

    /// <summary>The key of <see cref="ConfTroopsUpLevel"/>.</summary>
    public static int Level(int stars, int level) => (stars * 100) + level;

    /// <summary>The key of <see cref="ConfBuffUp"/>, for troops and artifacts alike.</summary>
    public static int Bonus(int buffUpID, int level) => (buffUpID * 100) + level;
}
