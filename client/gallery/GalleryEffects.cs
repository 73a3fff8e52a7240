/*
 * Plays a chosen effect on a stage and repeats it until another takes its place. Choosing a toggle
 * or tapping the stage leads to Play, which replaces the current copy and starts the routine
 * Again. That routine waits for the emitters to finish and calls Play once more at the same place.
 */
using System.Collections;

namespace Tessaroon.Client;

/// <summary>Every effect, tried out on a sleepwalker. One that ends plays again until another is chosen.</summary>
public sealed class GalleryEffects
{
    private const float Enlarged = 1.25f, Waist = 150, Pause = 0.6f;

    [Child("Window/Stage")] private readonly GalleryTap stage = null!;
    [Child("Window/Stage/Room/Ground")] private readonly Transform ground = null!;
    [Child("Window/Stage/Room/Ground/Sleeper")] private readonly Figure sleeper = null!;
    [Child("Window/Choices")] private readonly Toggle[] choices = null!;

    private GalleryEffect chosen = null!;
    private SceneObject? playing;

    private GalleryEffects(SceneContext scene)
    {
        scene.Show("Gallery/Effects").Bind(this);
        foreach (var choice in choices) choice.Changed += on => Choose(choice, on);
        stage.Tapped += point => Play(ground.ScreenToLocal(point));
        // Comes after the handlers are attached, because this choice is what first fills chosen,
        // which every Play needs.
        choices[0].IsOn = true;
    }

    [Scene("gallery/effects", Icon = "icons/Fire", Rank = 4)]
    public static void Show(SceneContext scene) => _ = new GalleryEffects(scene);

    private void Choose(Toggle choice, bool on)
    {
        // The toggle being switched off reports too, and must not play its effect.
        if (!on) return;
        chosen = choice.Get<GalleryEffect>()!;
        // An effect that stands starts at the ground, any other 150 above it.
        Play(new(0, chosen.Stands ? 0 : Waist));
    }

    private void Play(Vector2 place)
    {
        playing?.Destroy();
        playing = chosen.Template!.Copy(ground);
        playing.Transform.LocalPosition = place;
        playing.Transform.Scale *= Enlarged;
        // The copy needs at least one emitter, since the first of them runs the routine.
        var emitters = playing.GetAllBelow<ParticleEmitter>();
        emitters[0].StartRoutine(Again(emitters, place));
        sleeper.Play("hit", then: "idle");
    }

    private IEnumerator Again(List<ParticleEmitter> emitters, Vector2 place)
    {
        Predicate<ParticleEmitter> isPlaying = emitter => emitter.IsPlaying;
        // Waits for all emitters, as some may last longer than others, then rests 0.6 seconds.
        yield return Wait.Until(() => !emitters.Exists(isPlaying));
        yield return Wait.Seconds(Pause);
        Play(place);
    }
}
