namespace Tessaroon.Client;

/// <summary>The closed and the open lock of a troop or an artifact. They change only when the server has agreed.</summary>
public sealed class LockButtons : Component
{
    [Child("GameButton_Lock")] private readonly GameButton lockButton = null!;
    [Child("GameButton_UnLock")] private readonly GameButton unlockButton = null!;

    /// <summary>The player wants it locked, or not.</summary>
    public event Action<bool>? Wished;

    public void Show(bool isOffered, bool isLocked)
    {
        lockButton.SceneObject.Active = isOffered && isLocked;
        unlockButton.SceneObject.Active = isOffered && !isLocked;
    }

    protected override void OnAwake()
    {
        lockButton.Clicked += () => Wished?.Invoke(false);
        unlockButton.Clicked += () => Wished?.Invoke(true);
    }
}
