namespace Tessaroon.Client;

/// <summary>A row of a defence team, with the hero's name.</summary>
public sealed class AllianceWarMemberTeamItemScript2 : WarHeroCell
{
    [Child("Health")] private readonly Slider Slider_HeroHp = null!;
    [Child("Name")] private readonly Text heroName = null!;

    protected override void ShowHealth(WarHeroInfo hero)
    {
        Slider_HeroHp.Value = hero.Health;
        heroName.Value = hero.HeroData!.Name;
        if (hero.CurHp < 1) hpText.Value = GameText.Of("alliance_war_hero_asleep");
    }
}
