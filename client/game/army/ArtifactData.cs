namespace Tessaroon.Client;

/// <summary>One of the player's artifacts, or one that is only shown.</summary>
public sealed class ArtifactData
{
    public int Sn { get; private set; }
    public int Rank { get; private set; }

    public void SetArtifactDataBySn(int sn, int rank) => (Sn, Rank) = (sn, rank);
}
