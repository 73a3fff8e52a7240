namespace Tessaroon.Client;

/// <summary>Loads what the game needs before the player enters it.</summary>
public sealed class BeforInGameLoadManager : Singleton<BeforInGameLoadManager>
{
    public void Load(Action<float>? onProgressChange, Action? onFinished) { }
}
