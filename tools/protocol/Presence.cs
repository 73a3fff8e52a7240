namespace Tessaroon.Tools;

/// <summary>How often a member occurs in a body.</summary>
public enum Presence
{
    Required,
    Optional,
    Repeated,
}
