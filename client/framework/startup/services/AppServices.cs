namespace Tessaroon.Client;

/// <summary>The services that the shell drives. One that is absent is passed over; a test may put in its own.</summary>
public sealed class AppServices : Singleton<AppServices>
{
    public IConnections? Connections { get; set; } = new Connections();
    public IDownloads? Downloads { get; set; } = new Downloads();
    public IPlatformSdk? Sdk { get; set; } = new PlatformSdk();
    public IOwnServer? OwnServer { get; set; }
}
