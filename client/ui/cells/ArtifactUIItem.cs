namespace Tessaroon.Client;

/// <summary>An artifact on its element's colour.</summary>
public sealed class ArtifactUIItem : UIItem
{
    [Uncalled]
    public int ArtifactId => Id;

    public void FillData(int artifactId, long num, bool showEffect) =>
        Fill(RootType.ARTIFACT, artifactId, num, showEffect, num);
}
