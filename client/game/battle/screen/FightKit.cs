namespace Tessaroon.Client;

/// <summary>The pictures, colours, words and sounds that all parts of the battle screen look up.</summary>
internal static class FightKit
{
    public static readonly Colour Gold = Colour.Parse("#FFC83A"), Red = Colour.Parse("#FF7561"), Green = Colour.Parse("#8BE86B");

    public static Sprite? Theme(string name) => AssetManager.Instance.LoadSpriteItem("theme", name);

    public static Sprite? PictureOf(Tile tile) => GameIcon.Of(IconType.BattleUIMatch, tile.ToString());

    public static Sprite? SignOf(int element) => GameIcon.Of(IconType.HeroTypeIcon, ConfRelation.Get(element)?.cardIElement);

    /// <summary>Gold for what has no element.</summary>
    public static Colour ColourOf(int element) => ConfRelation.Get(element) is { } row ? Colour.Parse(row.cardFrameColor) : Gold;

    public static void Play(this FightSound sound) => SoundManager.Instance.PlaySound((int)sound);

    /// <summary>Swells at once and settles back.</summary>
    public static void Bump(this Transform transform, float scale = 1.3f, float seconds = 0.25f)
    {
        Tweens.Kill(transform);
        transform.Scale = new(scale);
        transform.ScaleTo(1, seconds);
    }

    /// <summary>Fades in, stays for a while, and fades out.</summary>
    public static void Flash(this CanvasGroup group, float seconds)
    {
        Tweens.Kill(group);
        group.FadeTo(1, 0.1f);
        group.FadeTo(0, 0.2f).After(seconds);
    }

    public static void Glide(this Slider bar, float share)
    {
        Tweens.Kill(bar);
        Tweens.Value(bar, bar.Value, share, 0.25f, value => bar.Value = value);
    }
}
