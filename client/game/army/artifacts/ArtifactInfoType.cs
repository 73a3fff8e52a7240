namespace Tessaroon.Client;

/// <summary>The buttons below an artifact: none, OK, or level-up and evolve.</summary>
public enum ArtifactInfoType
{
    AIT_None = 0,
    AIT_One = 1,
    AIT_Two = 2,
}
