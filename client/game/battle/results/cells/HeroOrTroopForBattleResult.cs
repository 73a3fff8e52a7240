namespace Tessaroon.Client;

/// <summary>A hero, a troop or an artifact that a fight has brought. A tap opens its window.</summary>
public sealed class HeroOrTroopForBattleResult : ResultCell
{
    private HeroData? HeroData;
    private TroopData? TroopData;
    private ArtifactData? m_ArtifactData;

    public static HeroOrTroopForBattleResult GetheroOrTroopForBag(SceneObject parent) =>
        CellTemplates.Add<HeroOrTroopForBattleResult>(GameUINames.HeroOrTroopForBattle, parent);

    /// <summary>Shows the hero if there is one, else the troop.</summary>
    public void InitUI(HeroData? heroData, TroopData? troopData, bool isshoweffect)
    {
        HeroData = heroData is { HasRow: true } ? heroData : null;
        TroopData = troopData;
        var look = HeroData is null
            ? RewardLook.Of(RootType.TROOP, troopData?.ConfTroops?.sn ?? 0)
            : RewardLook.Of(RootType.HERO, HeroData.ConfContract.sn);
        Show(look, isshoweffect);
    }

    public void InitUI(ArtifactData? artifactData, bool isshoweffect)
    {
        m_ArtifactData = artifactData;
        Show(RewardLook.Of(RootType.ARTIFACT, artifactData?.Sn ?? 0), isshoweffect);
        NameInCapitals();
    }

    protected override void OnClick()
    {
        if (HeroData is not null)
        {
            HeroModel.OpenWindowHeroInfo(HeroData, OpenHeroInfoType.FromBattleResult);
        }
        else if (TroopData is not null)
        {
            var troop = new Window_TroopInfoScript.Param(TroopData, OpenTroopInfoType.FromBattleResult);
            WindowManager.ShowWindow(WindowType.Window_TroopInfo, troop);
        }
        else if (m_ArtifactData is not null)
        {
            var artifact = new Window_ArtifactInfoScript.Param(ArtifactInfoType.AIT_One, m_ArtifactData);
            WindowManager.ShowWindow(WindowType.Window_ArtifactInfo, artifact);
        }
    }
}
