namespace Tessaroon.Client;

/// <summary>The web requests on the way to the login: all with the time-outs of the client settings and a checked certificate.</summary>
internal static class StartRequests
{
    /// <summary>How often the content server is asked before the player is.</summary>
    public const int Attempts = 3;

    public static HttpRequest ToContent(string address) => To(address, new Dorvane.Model.CustomVerifier());

    public static HttpRequest ToService(string address) => To(address, new Assets.Script.Framework.Core.Downloader.CustomVerifier());

    private static HttpRequest To(string address, CertificateVerifier verifier) => new(address)
    {
        TotalTimeout = GlobalConstants.GetHttpTimeOut(),
        ConnectTimeout = GlobalConstants.GetHttpConnectionTimeOut(),
        Verifier = verifier.For(address),
    };

    extension(HttpCall call)
    {
        public bool IsOk => call is { State: HttpState.Finished, Status: 200 };

        public string Failure => call.State switch
        {
            HttpState.Error => $"Request Finished with Error! Exception: {call.Error}",
            HttpState.Finished => $"Finished_StatusCode_{call.Status}",
            _ => $"{call.State}",
        };
    }
}
