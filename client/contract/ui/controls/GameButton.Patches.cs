namespace Tessaroon.Client;

public sealed partial class GameButton
{
    /// <summary>The older name of <see cref="Button.Clicked"/>.</summary>
    public event Action? onEnableClick { add => Clicked += value; remove => Clicked -= value; }

    public bool GetButtonIsClick() => wasPressed;

    /// <summary>The listener is called with the button.</summary>
    public void AddListener(Action<object> listener)
    {
        if (listeners.Contains(listener)) Log.Error("Listener is already exist.");
        else listeners.Add(listener);
    }

    public void ClearAllListener() => listeners.Clear();
}
