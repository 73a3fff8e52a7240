namespace Tessaroon.Client;

/// <summary>What an alliance is known by.</summary>
public sealed class AllianceInfo
{
    public long Id { get; set; }
    public string Name { get; set; } = "";
    [Placeholder] public bool IsNewNotice => false;
}
