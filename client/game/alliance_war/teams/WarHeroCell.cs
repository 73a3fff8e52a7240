namespace Tessaroon.Client;

/// <summary>One hero of a defence team with his health, his troop and his artifact. A tap on any of them shows it.</summary>
public abstract class WarHeroCell : Component
{
    public RaidsHeroItemInfoScript heroItem = null!;
    public EditTeamTroopsItem troopsItem = null!;
    public EditTeamArtifactItem artifactItem = null!;
    public SceneObject hpGroup = null!;
    public Text hpText = null!;

    /// <summary>Shows nothing for an empty place.</summary>
    public void SetData(WarHeroInfo? warHeroInfo)
    {
        var hero = warHeroInfo?.HeroData is { HasRow: true } ? warHeroInfo : null;
        SceneObject[] parts = [hpGroup, heroItem.SceneObject, troopsItem.SceneObject, artifactItem.SceneObject];
        foreach (var part in parts) part.Active = hero is not null;
        if (hero is null) return;

        heroItem.SetHeroDataHp(hero.HeroData, hero.CurHp, OpenHeroInfoType.FromAllianceWarEnemy, OpenHeroInfoFrom.Other);
        troopsItem.InitUI(hero.TroopData!, OpenTroopItemType.None, 0, null);
        artifactItem.SetData(hero.ArtifactData, ArtifactState.AS_ShowEmpty, 0, null);
        hpText.Value = NumHelper.ToNumberString(hero.CurHp);
        ShowHealth(hero);
    }

    protected abstract void ShowHealth(WarHeroInfo hero);
}
