namespace Tessaroon.Engine;

/// <summary>Keeps at most one of the toggles that name it on.</summary>
public sealed class ToggleGroup : Component
{
    /// <summary>Whether the one that is on can be switched off. If not, and none is on at the start, the first goes on.</summary>
    public bool AllowsNone { get; set; }

    /// <summary>The one that is on.</summary>
    [NotCopied]
    public Toggle? Current { get => field is { IsDestroyed: false, IsOn: true } && field.Group == this ? field : null; internal set; }
}
