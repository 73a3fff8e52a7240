namespace Tessaroon.Client.Resource;

/// <summary>A name that patches may refer to. Loading is done by <see cref="ResourcesManager"/>.</summary>
public sealed class ResourceManager : Singleton<ResourceManager>;
