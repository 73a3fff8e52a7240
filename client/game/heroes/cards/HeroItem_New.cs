namespace Tessaroon.Client;

/// <summary>The card of a hero, or an empty place, in lists and teams.</summary>
public sealed class HeroItem_New : HeroCard
{
    public const string Template = "Window_EditTeam/HeroItem_New";

    public static HeroItem_New GetHeroItem(SceneObject parent) => CellTemplates.Add<HeroItem_New>(Template, parent);
}
