namespace Tessaroon.Client.Tests;

public sealed class BundleLoaderTests() : LoaderTests(LoadAssetMode.LocalAssetBundle);
