namespace Tessaroon.Client;

/// <summary>Shows what a chest, a video or a gift has brought.</summary>
public sealed class Window_SummonBoxGetReward : UIWindow
{
    /// <summary>The rewards and where they came from.</summary>
    public readonly record struct Param(int FromType, string? TitleText, string? SubTitleText, List<DBonus>? DDropInfo, Action? Ok);
}
