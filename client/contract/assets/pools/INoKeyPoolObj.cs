namespace Tessaroon.Client;

/// <summary>A record that a pool can empty and hand out again.</summary>
public interface INoKeyPoolObj
{
    void reset();
}
