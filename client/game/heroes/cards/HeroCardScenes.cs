namespace Tessaroon.Client;

/// <summary>Hero cards in the states that their contexts bring about.</summary>
public static class HeroCardScenes
{
    private const int Columns = 5;

    [Scene("heroes/cards")]
    private static void ShowCards(SceneContext scene)
    {
        var heroes = HeroScenes.LogIn(scene);
        heroes[1].IsNew = true;
        heroes[6].IsLock = true;
        Window_HeroLevelUpScript.ReturnHeroDatas.Add(heroes[7]);
        var page = Page(scene);
        for (var i = 0; i < heroes.Length; i++)
        {
            var context = (i / Columns) switch
            {
                0 => OpenHeroInfoType.FromHeroList,
                1 => OpenHeroInfoType.FromHeroLevelUp,
                2 => OpenHeroInfoType.FromHeroBreakUp,
                _ => OpenHeroInfoType.FromRaids,
            };
            HeroItem_New.GetHeroItem(page).IniUI(i < heroes.Length - 1 ? heroes[i] : null, context, showteam: true, action: _ => { });
        }
    }

    internal static SceneObject Page(SceneContext scene) => scene.Show("Window_Hero/CardSheet").Find("Window/Cards")!;
}
