namespace Tessaroon.Server;

/// <summary>The server's side of one feature. Every class of this project that implements it is found by itself.</summary>
public interface IFeature
{
    void Register(Registry on);
}
