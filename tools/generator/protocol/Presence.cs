namespace Tessaroon.Generator;

/// <summary>How often a member occurs in a body.</summary>
public enum Presence
{
    Required,
    Optional,
    Repeated,
}
