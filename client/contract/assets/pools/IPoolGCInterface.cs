namespace Tessaroon.Client;

/// <summary>A pool that can drop all that it keeps.</summary>
public interface IPoolGCInterface
{
    void gc();
}
