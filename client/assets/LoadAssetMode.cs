namespace Tessaroon.Client;

/// <summary>Where assets come from: <see cref="Editor"/> reads the plain content folder, every other mode the bundles.</summary>
public enum LoadAssetMode
{
    None = 0,
    Resource = 1,
    Editor = 2,
    PackageAssetBundle = 3,
    LocalAssetBundle = 4,
}
