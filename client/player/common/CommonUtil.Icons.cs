namespace Tessaroon.Client;

public static partial class CommonUtil
{
    private const string PlainPin = "UI_expression_0";
    private const string PlainRing = "GroundFireRing";

    /// <summary>The place of the highest rank that so many medals reach, counted from 1.</summary>
    public static int CalculateMedalLv(int medalNum) => Math.Max(ConfRaidRank.array.FindLastIndex(rank => rank.min <= medalNum) + 1, 1);

    /// <summary>The first level has no medal and hides the image.</summary>
    public static IconType SetPlayerMedalImg(Image? image, int level)
    {
        if (!image.IsAlive || level < 1 || level > ConfRaidRank.array.Count) return IconType.None;
        image.SceneObject.Active = level > 1;
        if (level == 1) return IconType.None;
        image.Sprite = GameIcon.Of(IconType.Raids, ConfRaidRank.array[level - 1].icon);
        return IconType.Raids;
    }

    /// <returns>The set in which the emblem was looked for last.</returns>
    public static IconType SetAllianceIcon(Image image, int id)
    {
        if (ConfAllianceFlag.Get(id) is not { value: 0 } flag)
        {
            ShowIfAny(image, null);
            return IconType.None;
        }

        var emblem = AssetManager.Instance.FindSprite(IconType.Alliance, flag.image);
        ShowIfAny(image, emblem ?? GameIcon.Of(IconType.Item, flag.image));
        return emblem is null ? IconType.Item : IconType.Alliance;
    }

    public static void SetAllianceIconBg(Image image, int id) => image.SetSprite(IconType.Alliance, ConfAllianceFlag.Get(id)?.image);

    public static void GetPlayerIcon(Image image, string? avatarUrl) => ImageDownloader.Instance.CacheImage(image, avatarUrl);

    public static Sprite? SetPlayerBg(Image image, long avatarInfo) =>
        ShowIfAny(image, HeadBackground(PlayerAvatarModel.BackgroundOf(avatarInfo)));

    public static Sprite? SetPlayerPin(Image image, long avatarInfo) => ShowIfAny(image, HeadPin(PlayerAvatarModel.PinOf(avatarInfo)));

    internal static Sprite? HeadBackground(int id) => GameIcon.Of(IconType.HeadBgIcon, ConfHeadPhoto.Get(id)?.image);

    /// <summary>The ring that goes with a background. Without one it is the ring that every player begins with.</summary>
    public static Sprite? HeadRing(int id) =>
        AssetManager.Instance.FindSprite(IconType.HeadBgIcon, $"{ConfHeadPhoto.Get(id)?.image}Ring")
        ?? GameIcon.Of(IconType.HeadBgIcon, PlainRing);

    internal static Sprite? HeadPin(int id) => ConfHeadPhoto.Get(id)?.image is { Length: > 0 } name
        ? AssetManager.Instance.FindSprite(IconType.HeadPinIcon, name) ?? GameIcon.Of(IconType.HeadPinIcon, PlainPin)
        : null;

    private static Sprite? ShowIfAny(Image image, Sprite? sprite)
    {
        image.SceneObject.Active = sprite is not null;
        image.Sprite = sprite ?? image.Sprite;
        return sprite;
    }
}
