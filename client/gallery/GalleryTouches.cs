namespace Tessaroon.Client;

/// <summary>The small answers that the pages of the gallery give to a tap.</summary>
internal static class GalleryTouches
{
    private const float LongestEffect = 3;

    public static void Pop(this Transform transform)
    {
        Tweens.Kill(transform);
        transform.ScaleTo(1, 0.35f).From(new(0.88f)).Eased(Ease.OutBack, 3);
    }

    /// <summary>Plays one of "EffectForUI" once, on the pivot of an object and over the whole page.</summary>
    public static void Celebrate(this SceneContext scene, string effect, Transform at, string sound)
    {
        var shown = scene.Show($"{AssetNames.Root}EffectForUI/{effect}");
        shown.Transform.WorldPosition = at.WorldPosition;
        new Sequence(shown).Wait(LongestEffect).Call(shown.Destroy);
        if (scene.Assets.Load<SoundClip>(AssetNames.Sounds + sound) is { } clip) Speaker.Play(scene, clip);
    }
}
