namespace Tessaroon.Client;

/// <summary>A hero's portrait among rewards.</summary>
public sealed class HeroUIItem : UIItem
{
    public int HeroId => Id;

    public void FillData(int heroId, long num, bool showEffect, bool isNft)
    {
        var kind = isNft ? RootType.NFTHero : RootType.HERO;
        Fill(kind, heroId, num, showEffect, num > 1 ? num : null);
        Go.Search("Image_NoSerum")?.Active = !isNft;
    }

    protected override void OnClickButtonBg()
    {
    }
}
