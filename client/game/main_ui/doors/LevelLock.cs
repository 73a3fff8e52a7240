namespace Tessaroon.Client;

/// <summary>The lock on a button whose feature waits for a level of the player, with that level on it.</summary>
public sealed class LevelLock : Component
{
    public SceneObject Sign = null!;
    public Text Level = null!;

    /// <summary>Null for a feature that is always open.</summary>
    [NotCopied]
    public Func<int>? OpensAt { get; set; }

    protected override void OnLateFrame()
    {
        var level = OpensAt?.Invoke() ?? 0;
        Sign.Active = PlayerModel.Instance.Level < level;
        if (Sign.Active) Level.Value = $"{level}";
    }
}
