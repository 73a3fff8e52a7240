/*
 * Changes one property of a scene element and skips the change when the element is missing. A
 * position is copied with one coordinate replaced and written back whole. SetSprite and SetI18N
 * look their content up first and keep the old one when the lookup gives null.
 */
namespace Tessaroon.Client;

/// <summary>One-line setters for positions, icons and texts, which put up with an element that is not there.</summary>
public static class ExtendUtils
{
    [Uncalled]
    public static void SetPositionY(this Transform? transform, float y)
    {
        if (transform.IsAlive) transform.WorldPosition = transform.WorldPosition with { Y = y };
        else EngineLog.Warning("transform can not be null");
    }

    [Uncalled]
    public static void SetLocalPositionY(this Transform? transform, float y)
    {
        if (transform.IsAlive) transform.LocalPosition = transform.LocalPosition with { Y = y };
        else EngineLog.Error("transform can not be null when set localposition y");
    }

    /// <summary>
    /// For a null tran the right side is not evaluated either, and nothing is logged.
    /// </summary>
    public static void SetAnchorPositionX(this Transform? tran, float x) => tran?.AnchoredPosition = tran.AnchoredPosition with { X = x };

    public static void SetAnchorPositionY(this Transform? tran, float y) => tran?.AnchoredPosition = tran.AnchoredPosition with { Y = y };

    /// <summary>A name that the set lacks leaves the image as it is.</summary>
    public static void SetSprite(this Image? image, IconType type, string? iconName)
    {
        if (!image.IsAlive) EngineLog.Error("Image component can not be null when set sprite");
        else if (GameIcon.Of(type, iconName) is { } sprite) image.Sprite = sprite;
    }

    public static void SetI18N(this Text? txt, string i18n, params object?[] param)
    {
        if (!txt.IsAlive) return;
        // Asks LanguageManager directly, because GameText.Of turns a missing text into an empty
        // one, which would wipe the label.
        if (LanguageManager.Instance.GetLanguageText(i18n, param) is { } text) txt.Value = text;
        else EngineLog.Info($"i18n is error {i18n}");
    }
}
