namespace Tessaroon.Client;

/// <summary>The window that an artifact cell stands in.</summary>
public enum ArtifactState
{
    AS_None = 0,
    AS_LevelUp = 1,
    AS_Evolve = 2,
    AS_EditArtifact = 3,
    AS_ShowAdd = 4,
    AS_ShowEmpty = 5,
    AS_EditOther = 6,
}
