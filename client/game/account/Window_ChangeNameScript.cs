namespace Tessaroon.Client;

/// <summary>The window in which the player chooses a new name.</summary>
public static class Window_ChangeNameScript
{
    private static readonly HostValues Values = new();

    /// <summary>The name that was last confirmed.</summary>
    public static string? Name { get => Values.Get<string?>(null); set => Values.Set(value); }
}
