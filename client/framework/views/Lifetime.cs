namespace Tessaroon.Client;

/// <summary>An owner for a stretch of time, such as one opening of a window. It also ends with the owner around it.</summary>
public sealed class Lifetime(IOwner? within = null) : IOwner
{
    public bool IsDestroyed { get => field || within is { IsDestroyed: true }; private set; }

    public void End() => IsDestroyed = true;
}
