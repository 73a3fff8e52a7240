namespace Tessaroon.Client;

/// <summary>Tells the server what the player has switched. It does not answer, so after a broken line it is told the latest again.</summary>
public sealed class SettingsReport : Singleton<SettingsReport>, ISessionState
{
    private CSSetConfig? told;

    public void Tell(CSSetConfig change)
    {
        told = MessageCodec.Merge(told ?? new(), MessageCodec.Write(change));
        Net.Send(change, false);
    }

    public void TellAgain()
    {
        if (told is not null) Net.Send(told, false);
    }

    public void OnSessionEnded() => told = null;
}
