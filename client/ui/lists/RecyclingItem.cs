namespace Tessaroon.Client;

/// <summary>A row of a <see cref="RecyclingList"/>, which shows one index after another.</summary>
public sealed class RecyclingItem : Component
{
    public int Index { get; internal set; }
    public string TemplateName { get; internal set; } = "";

    /// <summary>For the owner, to note that it has connected this row's buttons.</summary>
    [NotCopied]
    public bool IsInitialised { get; set; }

    /// <summary>From the middle of the view to the middle of the row, forward; kept while the list snaps.</summary>
    public float DistanceToCentre { get; internal set; }
}
