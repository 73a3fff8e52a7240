namespace Tessaroon.Client;

/// <summary>The tip below a counter or another sign, which says at a tap what it is.</summary>
internal static class SignTip
{
    private const float HangsBelow = 1;

    public static void Show(Transform sign, string? titleKey, string? textKey, params ReadOnlySpan<object?> arguments) =>
        Hang(sign, CommonUtil.TextOf(titleKey), CommonUtil.TextOf(textKey, arguments));

    /// <summary>Says how things stand, then what the sign is good for. It takes finished texts.</summary>
    public static void ShowState(Transform sign, string title, string state, string help) => Hang(sign, title, $"<b>{state}</b>\n{help}");

    /// <param name="resource">One of <see cref="ResourceIds"/>.</param>
    public static ConfUiHelp? HelpOn(int resource) => ConfUiHelp.Get(ConfGameResource.Get(resource)?.tipsId);

    private static void Hang(Transform sign, string title, string text) =>
        TipManager.Instance.ShowCommonTip(title, text, sign.WorldPosition, HangsBelow);
}
