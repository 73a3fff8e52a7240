namespace Tessaroon.Client;

/// <summary>A cell of the shop or the season pass. It finds its children when it first wakes, so it is shown before it is filled.</summary>
public abstract class ShopCell : Component
{
    public void Show() => SceneObject.Active = true;

    public void Hide() => SceneObject.Active = false;

    protected sealed override void OnAwake()
    {
        SceneObject.Bind(this);
        Connect();
    }

    protected sealed override void OnFrame()
    {
        if (RunTimer.ClocksAreDue) Tick();
    }

    /// <summary>Gives the buttons their actions, once.</summary>
    protected virtual void Connect()
    {
    }

    /// <summary>For countdowns.</summary>
    protected virtual void Tick()
    {
    }
}
