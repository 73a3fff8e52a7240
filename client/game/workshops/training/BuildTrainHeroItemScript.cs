namespace Tessaroon.Client;

/// <summary>The card of a hero who has just left the camp.</summary>
public sealed class BuildTrainHeroItemScript : Component
{
    public RewardFace Face = null!;
    public Transform Image_Stars = null!;
    public Image Image_Type = null!;
    public Text Text_Name = null!;

    public void SetData(HeroData hero)
    {
        var row = hero.ConfContract;
        Face.Show(RewardLook.Of(RootType.HERO, row.sn)!.Value);
        RewardFace.ShowStars(Image_Stars, row.star);
        Image_Type.SetSprite(IconType.HeroTypeIcon, ConfRelation.Get(row.relation)?.heroCardRelation);
        Text_Name.SetI18N(row.name);
    }
}
