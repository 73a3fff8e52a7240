namespace Tessaroon.Client;

/// <summary>Has results to hand over once a frame, until <see cref="MainThreadSyncScript"/> goes and disposes it.</summary>
public interface IMainThreadSync : IDisposable
{
    void Synchronize();
}
