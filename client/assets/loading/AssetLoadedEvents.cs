namespace Tessaroon.Client;

/// <summary>Under which key an asset is announced that had to be downloaded first.</summary>
public enum AssetLoadedEvents
{
    none,
    e_HDHeroInfo,
    count,
}
