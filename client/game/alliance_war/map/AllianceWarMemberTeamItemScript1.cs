namespace Tessaroon.Client;

/// <summary>A hero of a defence team with his health, or an empty place.</summary>
public sealed class AllianceWarMemberTeamItemScript1 : Component
{
    [Child("Rect_Content")] private readonly SceneObject Rect_Content = null!;
    [Child("Rect_Content/Image_Bg")] private readonly Image Image_Bg = null!;
    [Child("Rect_Content/Image_Icon")] private readonly Image Image_Icon = null!;
    [Child("Rect_Content/Image_Hp")] private readonly Slider Image_Hp = null!;
    [Child("Rect_Content/Sign")] private readonly Image sign = null!;

    public void SetData(WarHeroInfo? hero)
    {
        Rect_Content.Active = hero is not null;
        if (hero is null) return;
        Image_Bg.Sprite = hero.AvatarBgSprite;
        Image_Icon.Sprite = hero.IconSprite;
        Image_Hp.Value = hero.Health;
        HeroCardWords.Instance.ShowBadge(sign, hero.CurHp > 0 ? hero.HeroData!.ConfContract.relation : null);
    }
}
