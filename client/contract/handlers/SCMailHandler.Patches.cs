namespace Tessaroon.Client;

public sealed partial class SCMailHandler
{
    /// <summary>No message leads here; a patch may give it work.</summary>
    public void OnSCReadMailMessage(object message) { }
}
