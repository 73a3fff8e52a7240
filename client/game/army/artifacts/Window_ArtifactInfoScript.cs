namespace Tessaroon.Client;

/// <summary>All about one artifact.</summary>
public sealed class Window_ArtifactInfoScript : UIWindow
{
    public record struct Param(
        ArtifactInfoType ArtifactInfoType, ArtifactData ArtifactData, bool IsShowLock = false, bool IsFromSummon = false,
        Action? OKClick = null, Action? OKAllClick = null);
}
