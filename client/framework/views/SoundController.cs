namespace Tessaroon.Client;

/// <summary>Has nothing to register: sounds are played straight from the audio table.</summary>
public sealed class SoundController : AppController
{
    [Uncalled]
    public void registSound(string name, bool isMusic, int id)
    {
    }

    protected override void InitController()
    {
    }
}
