namespace Tessaroon.Client;

/// <summary>The tip under a part of the main interface: how things stand, then what it is good for.</summary>
internal static class MainTips
{
    private const float HangsBelow = 1;

    public static string HelpOn(int resource) =>
        ConfGameResource.Get(resource) is { } row && ConfUiHelp.Get(row.tipsId) is { } help ? CommonUtil.TextOf(help.content) : "";

    public static void Explain(Transform part, string title, string state, string help) =>
        TipManager.Instance.ShowCommonTip(title, $"<b>{state}</b>\n{help}", part.WorldPosition, HangsBelow);
}
