namespace Tessaroon.Client;

/// <summary>The orders of the artifact list.</summary>
public enum ArtifactSortType
{
    Power = 0,
    Element = 1,
    Name = 2,
}
