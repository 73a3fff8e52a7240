namespace Tessaroon.Client;

/// <summary>Whether an award cell shows its stars and its count, and how high. What is null is left unchanged.</summary>
internal readonly record struct AwardRows(bool? ShowsStars = null, bool? ShowsCount = null, float? StarsY = null, float? CountY = null)
{
    private enum Group
    {
        Goods,
        Fighter,
        Artifact,
        Fodder,
        Other,
    }

    public static AwardRows Of(RootType kind, int showType) => (showType, GroupOf(kind)) switch
    {
        (1 or 6, Group.Goods) => new(ShowsStars: false),
        (1 or 6, Group.Fighter or Group.Artifact) => new(true, false),
        (1, Group.Fodder) => new(true, true),
        (2, Group.Goods) => new(StarsY: 40, CountY: 10),
        (2, Group.Fighter) => new(null, false, 10, 40),
        (2, Group.Artifact) => new(StarsY: 10, CountY: 40),
        (3, Group.Goods) => new(StarsY: 200, CountY: 40),
        (3, Group.Fighter) => new(StarsY: 220, CountY: 10),
        (3, Group.Artifact) => new(StarsY: 210, CountY: 20),
        (4, _) => new(false, false),
        (5, Group.Fighter or Group.Artifact) => new(StarsY: 30, CountY: -10),
        (7, Group.Fighter or Group.Artifact) => new(true, true, 10, 40),
        (9, _) => new(true, true, 240, 0),
        _ => default,
    };

    public void Apply(Transform stars, Transform count)
    {
        Apply(stars, ShowsStars, StarsY);
        Apply(count, ShowsCount, CountY);
    }

    private static Group GroupOf(RootType kind) => kind switch
    {
        RootType.RESOURCE or RootType.ITEM or RootType.HEADICON or RewardLook.PlayerExperience => Group.Goods,
        RootType.HERO or RootType.TROOP => Group.Fighter,
        RootType.ARTIFACT => Group.Artifact,
        RootType.ExpItem or RootType.Zombie => Group.Fodder,
        _ => Group.Other,
    };

    private static void Apply(Transform row, bool? isShown, float? y)
    {
        if (isShown is { } active) row.SceneObject.Active = active;
        if (y is { } height) row.AnchoredPosition = new(0, height);
    }
}
