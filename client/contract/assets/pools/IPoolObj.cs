namespace Tessaroon.Client;

/// <summary>A pooled record that is kept under a key. The key must survive its reset.</summary>
public interface IPoolObj<out T> : INoKeyPoolObj
{
    T key();
}
