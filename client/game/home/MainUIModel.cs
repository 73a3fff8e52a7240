namespace Tessaroon.Client;

/// <summary>What the main interface remembers between openings of the city.</summary>
public sealed class MainUIModel : Singleton<MainUIModel>
{
    /// <summary>The real time of the last stamp.</summary>
    public float CheckMapEffectTime { get; private set; }

    public void SetCheckMapEffect() => CheckMapEffectTime = Time.Real;

    [Uncalled]
    public bool IsMapEffectOverTime(float needTime) => Time.Real - CheckMapEffectTime > needTime;
}
