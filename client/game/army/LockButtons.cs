namespace Tessaroon.Client;

/// <summary>The closed and the open lock of a troop or an artifact. They change only when the server has agreed.</summary>
public sealed class LockButtons : Component
{
    [Child("GameButton_Lock")] private readonly GameButton GameButton_Lock = null!;
    [Child("GameButton_UnLock")] private readonly GameButton GameButton_UnLock = null!;

    /// <summary>The player wants it locked, or not.</summary>
    public event Action<bool>? Wished;

    public void Show(bool isOffered, bool isLocked)
    {
        GameButton_Lock.SceneObject.Active = isOffered && isLocked;
        GameButton_UnLock.SceneObject.Active = isOffered && !isLocked;
    }

    protected override void OnAwake()
    {
        GameButton_Lock.Clicked += () => Wished?.Invoke(false);
        GameButton_UnLock.Clicked += () => Wished?.Invoke(true);
    }
}
