namespace Tessaroon.Client;

/// <summary>Says what a feature is waiting for.</summary>
[Placeholder]
public sealed class Window_FunctionOpenTip : UIWindow
{
    /// <summary>The texts are keys.</summary>
    public record struct Param(
        string? TitleID = null, string? InfoID = null, string? BtnID = null, IconType IconType = default, string? Icon = null,
        Action? action = null);
}
