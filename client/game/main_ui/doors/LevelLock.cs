namespace Tessaroon.Client;

/// <summary>The lock on a button whose feature waits for a level of the player, with that level on it.</summary>
public sealed class LevelLock : Component
{
    [Child("Sign")] private readonly SceneObject sign = null!;
    [Child("Sign/Level")] private readonly Text level = null!;

    /// <summary>Null for a feature that is always open.</summary>
    [NotCopied]
    public Func<int>? OpensAt { get; set; }

    protected override void OnLateFrame()
    {
        var needed = OpensAt?.Invoke() ?? 0;
        sign.Active = PlayerModel.Instance.Level < needed;
        if (sign.Active) level.Value = $"{needed}";
    }
}
