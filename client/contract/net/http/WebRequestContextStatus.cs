namespace Tessaroon.Client;

/// <summary>How far a web request has come. The last three are final.</summary>
public enum WebRequestContextStatus
{
    None,
    Init,
    WaitResponse,
    Response,
    Finished,
    StopResponse,
    Error,
}
