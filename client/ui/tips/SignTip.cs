namespace Tessaroon.Client;

/// <summary>The tip below a counter or another sign, which says at a tap what it is.</summary>
internal static class SignTip
{
    private const float HangsBelow = 1;

    public static void Show(Transform sign, string? titleKey, string? textKey, params ReadOnlySpan<object?> arguments) =>
        Hang(sign, GameText.Of(titleKey), GameText.Of(textKey, arguments));

    /// <summary>Says how things stand, then what the sign is good for. It takes finished texts.</summary>
    public static void ShowState(Transform sign, string title, string state, string help) => Hang(sign, title, $"<b>{state}</b>\n{help}");

    /// <summary>What a resource is good for.</summary>
    /// <param name="resource">One of <see cref="ResourceIds"/>.</param>
    public static void ShowResource(Transform sign, int resource, HelpPlace place = HelpPlace.Counter)
    {
        if (ResourceHelp.Of(resource, place) is var (title, text)) Hang(sign, title, text);
    }

    private static void Hang(Transform sign, string title, string text) =>
        TipManager.Instance.ShowCommonTip(title, text, sign.WorldPosition, HangsBelow);
}
