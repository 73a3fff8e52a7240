namespace Tessaroon.Client;

/// <summary>The pop-up of a granted reward.</summary>
public static class Window_ChapterBoxGetRewardScript
{
    public record struct Param(
        FromType FromType, string? TitleText = null, string? SubTitleText = null, List<DBonus>? DDropInfo = null, Action? Ok = null);
}
