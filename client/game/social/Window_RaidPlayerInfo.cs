namespace Tessaroon.Client;

/// <summary>The profile of another player.</summary>
[Placeholder]
public static class Window_RaidPlayerInfo
{
    public record struct Param(long targetId);
}
