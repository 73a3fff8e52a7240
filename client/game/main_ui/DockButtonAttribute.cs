namespace Tessaroon.Client;

/// <summary>Beside a <see cref="WindowAttribute"/>: gives that window or screen a button in the dock of the main interface.</summary>
/// <param name="icon">Its name in the set "icons".</param>
/// <param name="label">A text key.</param>
/// <param name="rank">The lowest stands on the left.</param>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class DockButtonAttribute(string icon, string label, int rank) : Attribute
{
    public string Icon => icon;
    public string Label => label;
    public int Rank => rank;

    /// <summary>The <see cref="RedDotType"/> that it shows.</summary>
    public int Badge { get; set; }
}
