namespace Tessaroon.Client;

/// <summary>Shows what an invitation has brought.</summary>
public sealed class Window_FriendReward : UIWindow
{
    /// <summary>The rewards.</summary>
    public readonly record struct Param(List<DBonus>? DDropInfo);
}
