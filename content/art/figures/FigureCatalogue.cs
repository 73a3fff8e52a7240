namespace Tessaroon.Art;

/// <summary>Every figure of the game under its asset name. Nothing is cut or measured before somebody asks.</summary>
public static class FigureCatalogue
{
    public static readonly IReadOnlyList<(string Name, Func<FigureArt> Make)> All = [.. List()];

    private static IEnumerable<(string, Func<FigureArt>)> List()
    {
        foreach (var hero in Heroes.All) yield return (hero.ShortName, () => PeopleRig.Of(hero, PeopleRig.Close));

        // The rating window asks for its host by this name.
        yield return ("hero_body_3_3105", () => PeopleRig.Of(Heroes.Named("Pippa"), PeopleRig.Close));

        foreach (var walker in Citizens.All.Concat(Zombies.All).Concat(Zombies.Bosses))
        {
            yield return (walker.ShortName, () => PeopleRig.Of(walker, PeopleRig.Near));
            yield return (walker.ShortName + "_Rear", () => PeopleRig.Of(walker, PeopleRig.Far, rear: true));
        }

        foreach (var titan in Titans.All) yield return (titan.Name, () => TitanRig.Of(titan));
        yield return (nameof(Bird), () => Bird.Figure);
        yield return (nameof(Dragon), () => Dragon.Figure);
        yield return ("plane_ui_1", () => Plane.Of(Palette.Red));
        yield return ("plane_ui_2", () => Plane.Of(Palette.Denim));
    }
}
