namespace Tessaroon.Client;

/// <summary>While a finger rests on the picture, sparks in the colour of the hero's element follow it.</summary>
public sealed class HangoverScript : Component, IDownReceiver, IUpReceiver
{
    /// <summary>Holds the effect, and is moved to the finger.</summary>
    [Child("Finger")] private readonly Transform pos = null!;

    private ParticleEmitter? trail;
    private bool isDrag;
    private int relation;

    public string effectName => $"effect_tuodong_{HeroModel.ColourName(relation)}";

    public void InitData(int num)
    {
        relation = num;
        setEffect();
    }

    /// <summary>Discards the trail; the next touch makes a new one.</summary>
    public void setEffect()
    {
        EngineUtil.ClearChildrenImmediate(pos);
        trail = null;
    }

    public void OnPointerDown(PointerEvent pointer) => isDrag = true;

    public void OnPointerUp(PointerEvent pointer) => isDrag = false;

    protected override void OnDisable() => isDrag = false;

    protected override void OnFrame()
    {
        if (!isDrag)
        {
            trail?.Stop();
        }
        else if (trail is null)
        {
            // Hidden for this frame, or its first sparks would fall where the finger was last time.
            pos.SceneObject.Active = false;
            var effect = AssetManager.Instance.LoadOneAssetItem<SceneObject>(effectName, AssetType.ParticleForBattle)?.Copy(pos);
            trail = effect?.GetBelow<ParticleEmitter>(inactiveToo: true);
            trail?.Space = pos.Parent;
            isDrag = trail is not null;
        }
        else
        {
            pos.LocalPosition = pos.Parent!.ScreenToLocal(EngineUtil.GetInputPos());
            pos.SceneObject.Active = true;
            if (!trail.IsEmitting) trail.Play();
        }
    }
}
