namespace Tessaroon.Client;

/// <summary>The plain way to show the player what an answer of the server has brought.</summary>
public static class RewardPopUp
{
    /// <summary>Opens the general reward window. Without rewards nothing opens, and <paramref name="ok"/> runs at once.</summary>
    /// <param name="from">Chooses title and subtitle.</param>
    /// <param name="ok">Runs when the player has closed the window.</param>
    /// <param name="title">A finished text, for the sources that bring their own: gem gift bags and alliance wars.</param>
    /// <param name="subtitle">Likewise, for alliance wars.</param>
    public static void Show(
        IEnumerable<DBonus> rewards, FromType from = FromType.FROM_GIFT, Action? ok = null, string? title = null, string? subtitle = null)
    {
        var grant = new Window_ChapterBoxGetRewardScript.Param(from, title, subtitle, [.. rewards], ok);
        if (grant.DDropInfo is []) EventHelper.Do(ok);
        else WindowManager.ShowWindow(WindowType.Window_SummonBoxGetReward, grant);
    }
}
