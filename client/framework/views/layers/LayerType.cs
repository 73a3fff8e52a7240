namespace Tessaroon.Client;

/// <summary>The layers of the interface, from back to front.</summary>
public enum LayerType
{
    SoundLayer, BackGroundLayer, ScreenLayer, FaceLayer, WindowLayer, EffectLayer, TipLayer, GuideLayer, TopLayer,
}
