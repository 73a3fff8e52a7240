namespace Tessaroon.Client;

/// <summary>Loads each clip once and keeps it. Requests that come during the load play when it is done.</summary>
internal sealed class AudioClipLoader
{
    private readonly Dictionary<string, SoundClip> clips = new(StringComparer.OrdinalIgnoreCase);
    private readonly Dictionary<string, Action<SoundClip>?> waiting = new(StringComparer.OrdinalIgnoreCase);

    public void AsyncLoadAudio(string path, Action<SoundClip> play)
    {
        if (clips.TryGetValue(path, out var clip))
        {
            play(clip);
            return;
        }

        var isLoading = waiting.TryGetValue(path, out var earlier);
        waiting[path] = earlier + play;
        if (isLoading) return;
        AssetManager.Instance.LoadOneAssetItemAsyncWithPathAndExt<SoundClip>(
            path.ToLowerInvariant(), AssetKind.Sound.Extension, item => OnLoaded(path, item.Obj as SoundClip));
    }

    /// <summary>Requests that still wait for this clip will not play.</summary>
    public void Cancel(string path)
    {
        if (waiting.ContainsKey(path)) waiting[path] = null;
    }

    [Uncalled]
    public void UnloadSound(string path)
    {
        if (clips.Remove(path, out var clip)) AssetManager.Instance.UnloadAsset(clip);
    }

    [Uncalled]
    public void Release()
    {
        waiting.Clear();
        clips.Clear();
    }

    private void OnLoaded(string path, SoundClip? clip)
    {
        if (!waiting.Remove(path, out var plays)) return;
        if (clip is null) EventHelper.DoException($"未知的音乐资源:{path.ToLowerInvariant()}");
        else plays.Raise(clips[path] = clip);
    }
}
