/*
 * Fills one place of a team with either a hero's card or the sign of an empty place. A cell is
 * made under its parent first, and InitUi then keeps the hero and switches between the two
 * children. It may run again with another hero or with null.
 */
namespace Tessaroon.Client;

/// <summary>One place of the team in another player's profile, 174 by 300.</summary>
public sealed class RaidHeroTroopInfoScript : Component
{
    private const float CardScale = 0.88f;

    [Child("GameButton_NoData")] private readonly SceneObject GameButton_NoData = null!;
    [Child("Transform_Hero")] private readonly Transform Transform_Hero = null!;

    [NotCopied] public HeroData? heroData { get; private set; }

    /// <summary>Kept for the caller; a tap on the card shows the hero.</summary>
    [NotCopied] public Action? OnClickHero { get; private set; }

    [NotCopied] public HeroItem_NewNFT? HeroItem { get; private set; }

    public static RaidHeroTroopInfoScript GetListItemBox(SceneObject parent) =>
        CellTemplates.Add<RaidHeroTroopInfoScript>("Window_Raids/PlayerInfoHeroTroopItem", parent);

    public void InitUi(int ind, HeroData? data, Action? onClickHero = null, Action? onClickTroop = null)
    {
        heroData = data;
        OnClickHero = onClickHero;
        GameButton_NoData.Active = data is null;
        Transform_Hero.SceneObject.Active = data is not null;
        if (data is not null) InitHero();
    }

    public void InitHero()
    {
        // The card is made only for the first hero and filled anew for later ones, so repeated
        // calls don't stack cards under Transform_Hero.
        HeroItem ??= HeroItem_NewNFT.GetHeroItem(Transform_Hero.SceneObject);
        HeroItem.Transform.Scale = new(CardScale);
        HeroItem.IniUI(heroData, OpenHeroInfoType.FromRaidsPlayerInfo);
    }
}
