namespace Tessaroon.Client;

/// <summary>The builder that everybody has, and the one that comes with a pass.</summary>
public enum eBuildQueueType
{
    Free, Vip,
}
