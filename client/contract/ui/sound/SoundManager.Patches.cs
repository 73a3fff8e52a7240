namespace Tessaroon.Client;

public sealed partial class SoundManager
{
    /// <summary>Seconds between two voices, for patches: the game itself has none.</summary>
    public const float VOICE_CD_TIME = 2;

    /// <summary>The kinds of sound that a patch may tell apart.</summary>
    public enum SoundType
    {
        Music = 0,
        Sound = 1,
        Voice = 2,
    }

    public void PlayMusic(string name, bool loop) => PlayMusic(name, loop, 1);

    public void StopSoundGroups(IEnumerable<int> ids)
    {
        foreach (var id in ids) StopSound(id);
    }

    public void UnloadSound(AssetType kind, int id)
    {
        if (ConfAudio.Get(id) is { } row) UnloadSound(kind, row.fileName);
    }

    public void UnloadSound(AssetType kind, string name) =>
        loader.UnloadSound(kind == AssetType.Music ? ResourcePath.GetMusicPath(name) : ResourcePath.GetSoundPath(name));

    /// <summary>An object of that name below the manager, made when it is first asked for.</summary>
    public Transform GetSoundEffectObj(string name)
    {
        var holder = root.Find(root.Name) ?? new SceneObject(root.Name, root.Transform);
        return (holder.Find(name) ?? new SceneObject(name, holder.Transform)).Transform;
    }

    public new void Clear()
    {
        loader.Release();
        root.Find(root.Name)?.DestroyNow();
    }
}
