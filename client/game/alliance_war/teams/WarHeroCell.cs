namespace Tessaroon.Client;

/// <summary>One hero of a defence team with his health, his troop and his artifact. A tap on any of them shows it.</summary>
public abstract class WarHeroCell : Component
{
    [Child("Health/Text")] protected readonly Text hpText = null!;

    [Child("Hero")] private readonly RaidsHeroItemInfoScript heroItem = null!;
    [Child("Troop")] private readonly EditTeamTroopsItem troopsItem = null!;
    [Child("Artifact")] private readonly EditTeamArtifactItem artifactItem = null!;
    [Child("Health")] private readonly SceneObject hpGroup = null!;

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
