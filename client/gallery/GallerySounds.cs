namespace Tessaroon.Client;

/// <summary>Both pieces of music and a key for every sound.</summary>
public sealed class GallerySounds
{
    [Child("Window/Desk/Crier")] private readonly Figure crier = null!;
    [Child("Window/Desk/Tunes")] private readonly Toggle[] tunes = null!;
    [Child("Window/Desk/Music")] private readonly Slider musicVolume = null!;
    [Child("Window/Desk/Sounds")] private readonly Slider soundVolume = null!;
    [Child("Window/Keys/Viewport/Content")] private readonly Button[] keys = null!;

    private GallerySounds(SceneContext scene)
    {
        scene.Show("Gallery/Sounds").Bind(this);
        foreach (var tune in tunes) tune.Changed += on => Switch(tune.Get<SoundSource>()!, on);
        foreach (var key in keys) key.Clicked += () => Strike(key.SceneObject);
        Govern(musicVolume, tunes);
        Govern(soundVolume, keys);
    }

    [Scene("gallery/sounds", Icon = "icons/Music", Rank = 5)]
    public static void Show(SceneContext scene) => _ = new GallerySounds(scene);

    private static void Govern(Slider slider, IEnumerable<Component> players)
    {
        foreach (var source in players.Select(player => player.Get<SoundSource>()!))
        {
            source.Volume = slider.Value;
            slider.Changed += volume => source.Volume = volume;
        }
    }

    private static void Strike(SceneObject key)
    {
        key.Get<SoundSource>()!.Play();
        key.Transform.Pop();
    }

    private void Switch(SoundSource music, bool on)
    {
        if (on) music.Play();
        else music.Stop();
        crier.Play(on ? "cheer" : "idle");
    }
}
