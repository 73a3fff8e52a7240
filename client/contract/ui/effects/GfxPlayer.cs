/*
 * Loads one effect, places it and counts its time down. Init stores the place and asks for the
 * template, and OnLoaded copies it and calls BindTo. OnLateUpdate counts from Init on, so loading
 * uses up part of the duration. When the time is up or Stop is called, the fading phase begins;
 * the update that finds this phase spent resets the player and returns true.
 */
namespace Tessaroon.Client;

/// <summary>One effect of the <see cref="GfxManager"/>, from its loading to the end of its fading.</summary>
public sealed class GfxPlayer
{
    public const float INFINITE_FADE_TIME = 0.2f;
    private const float FadeShare = 0.2f, SmallestScale = 0.0001f;

    /// <summary>Whether no new particles appear once the effect is stopped.</summary>
    public bool enableFadeout;

    private SceneObject? effect;
    private string fileName = "";
    private (Transform? Parent, Vector2 Offset, float Rotation, int Sibling, float Scale) place;
    private float duration, timeLeft;
    private bool isEndless;

    public int Id { get; private set; }
    public bool isFadeoutting { get; private set; }

    public void Init(
        int id, string name, AssetType assetType, Transform? bindRoot, Vector2 offset, float rotation, int sibling,
        float seconds, float scale)
    {
        Id = id;
        fileName = name;
        duration = seconds;
        timeLeft = seconds;
        isEndless = seconds <= 0;
        // A scale of 0 or less becomes 0.0001.
        place = (bindRoot, offset, rotation, sibling, Math.Max(scale, SmallestScale));
        AssetManager.Instance.LoadOneAssetItemAsync<SceneObject>(name, assetType, OnLoaded);
    }

    public void OnLoaded(LoadAssetItem? item)
    {
        var template = item?.Obj as SceneObject;
        if (template is null) EngineLog.Error($"gfx {fileName} created failed !");
        // The parent may have been destroyed while the template was loading.
        if (template is null || place.Parent is { IsDestroyed: true })
        {
            reset();
            return;
        }

        effect = template.Copy(place.Parent);
        BindTo();
    }

    public void BindTo()
    {
        if (effect?.Transform is not { } placed) return;
        // Multiplied, so that the template's own scale still counts; a second call would multiply
        // it again.
        placed.Scale *= place.Scale;
        placed.Rotation = place.Rotation;
        if (place.Parent is null)
        {
            placed.WorldPosition = place.Offset;
        }
        else
        {
            placed.LocalPosition = place.Offset;
            placed.SiblingIndex = place.Sibling;
        }
    }

    public void Stop()
    {
        if (isFadeoutting) return;
        if (enableFadeout && effect.IsAlive) fadeout(effect.Transform);
        isFadeoutting = true;
        // Of 5 seconds with 3 left, 1 remains for fading; with 0.4 left, 0.4 remains. Time that
        // has run out stays spent, so the next update ends the effect.
        timeLeft = isEndless ? INFINITE_FADE_TIME : Math.Min(FadeShare * duration, timeLeft);
    }

    /// <summary>True when the effect is over.</summary>
    public bool OnLateUpdate(float deltaTime)
    {
        if (isEndless && !isFadeoutting) return false;
        timeLeft -= deltaTime;
        if (timeLeft > 0) return false;
        // Read first, because both calls below change isFadeoutting.
        var isOver = isFadeoutting;
        if (isOver) reset();
        else Stop();
        return isOver;
    }

    public void fadeout(Transform top)
    {
        foreach (var emitter in top.SceneObject.GetAllBelow<ParticleEmitter>()) emitter.Stop(withChildren: false);
    }

    public void reset()
    {
        // Keeps a load that is still under way from creating the effect after the reset.
        AssetManager.Instance.CancelAsyncLoad(fileName, OnLoaded);
        if (effect.IsAlive) effect.Destroy();
        effect = null;
        // Lets an endless effect end after a failed load: with no time left, one update calls Stop
        // and the next returns true.
        isEndless = false;
        isFadeoutting = false;
        timeLeft = 0;
    }

    public void destory() => reset();
}
