namespace Tessaroon.Client;

/// <summary>A cell of the shop or the season pass.</summary>
public abstract class ShopCell : Component
{
    public void Show() => SceneObject.Active = true;

    public void Hide() => SceneObject.Active = false;

    protected sealed override void OnAwake() => Connect();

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
