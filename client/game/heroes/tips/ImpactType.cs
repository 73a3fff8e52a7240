namespace Tessaroon.Client;

/// <summary>The types of effects whose numbers are not shown as they stand in the table.</summary>
public static class ImpactType
{
    public const int LAST_HURT = 2, LAST_RECOVER = 4, LAST_POWER = 6, LAST_HURT_PLUS = 80, LAST_HURT_ADD_RATE = 110;

    /// <summary>With the next two lists: the effects that are shown as the sum of all their turns.</summary>
    public static readonly IReadOnlyList<int> TipsAddList = [LAST_HURT, LAST_RECOVER, LAST_HURT_PLUS, LAST_HURT_ADD_RATE];

    public static readonly IReadOnlyList<int> IMPACT_EXTRA_LASTHURT = [53, 54, 55, 56, 57];
    public static readonly IReadOnlyList<int> IMPACT_EXTRA_LASTHURT_PLUS = [81, 82, 83, 84, 85];
}
