namespace Tessaroon.Client;

public sealed partial class SCActivityHandler
{
    // No message reaches these three; a patch may register them.
    public void OnSCCustomPackageInit(msg_base message) { }

    public void OnSCCustomPackageUpdate(msg_base message) { }

    public void OnSCChoosePackage(msg_base message) { }
}
