namespace Tessaroon.Client;

public sealed partial class SCCommonHandler
{
    // No message reaches these two; a patch may register them.
    public void OnCSGmCmd(msg_base message) { }

    public void OnSCShowPellmoraSdkButton(msg_base message) { }
}
