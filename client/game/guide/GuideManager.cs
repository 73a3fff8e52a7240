namespace Tessaroon.Client;

/// <summary>Tells the features whether the tutorial is leading the player.</summary>
public sealed class GuideManager : Singleton<GuideManager>
{
    public bool IsGuide => false;
    public bool IsForceGuide => false;
    public int Id => 0;

    public void HandleClientSet(string? clientSet) { }

    public void Next() { }
}
