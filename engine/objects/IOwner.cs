namespace Tessaroon.Engine;

/// <summary>Something that timers, tweens, subscriptions and pending loads belong to, and end with.</summary>
public interface IOwner
{
    bool IsDestroyed { get; }
}
