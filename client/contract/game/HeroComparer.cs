namespace Tessaroon.Client;

/// <summary>Takes heroes of the same row and element as equal, however far they have grown.</summary>
public sealed class HeroComparer : IEqualityComparer<HeroData>
{
    public bool Equals(HeroData? x, HeroData? y) =>
        x?.ConfContract.sn == y?.ConfContract.sn && x?.ConfContract.relation == y?.ConfContract.relation;

    public int GetHashCode(HeroData? obj) => obj?.ConfContract.sn ?? 0;
}
