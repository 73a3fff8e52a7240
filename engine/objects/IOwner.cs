namespace Tessaroon.Engine;

/// <summary>Something that timers, tweens, subscriptions and pending loads belong to, and end with.</summary>
public interface IOwner
{
    bool IsDestroyed { get; }

    /// <summary>What to keep for long: an owner that can come back to life, such as a view, answers one that cannot.</summary>
    IOwner PresentLife => this;
}
