namespace Tessaroon.Client;

/// <summary>The card of a hero who has just left the camp.</summary>
public sealed class BuildTrainHeroItemScript : Component
{
    [Child("Face")] private readonly RewardFace Face = null!;
    [Child("Stars")] private readonly Transform Image_Stars = null!;
    [Child("Image_Type")] private readonly Image Image_Type = null!;
    [Child("Text_Name")] private readonly Text Text_Name = null!;

    public void SetData(HeroData hero)
    {
        var row = hero.ConfContract;
        Face.Show(RewardLook.Of(RootType.HERO, row.sn)!.Value);
        RewardFace.ShowStars(Image_Stars, row.star);
        Image_Type.SetSprite(IconType.HeroTypeIcon, ConfRelation.Get(row.relation)?.heroCardRelation);
        Text_Name.SetI18N(row.name);
    }
}
