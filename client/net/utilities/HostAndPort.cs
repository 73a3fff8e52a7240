namespace Tessaroon.Client;

/// <summary>The address of a server as a person types it.</summary>
public sealed record HostAndPort(string Host, int Port)
{
    /// <summary>Reads "name:8780", "10.0.0.1:8780" or "[::1]:8780"; null for anything else.</summary>
    public static HostAndPort? Parse(string text) =>
        Uri.TryCreate($"tcp://{text}", UriKind.Absolute, out var address)
        && address is { Port: > 0, UserInfo: "", PathAndQuery: "/", Fragment: "", IdnHost: not "" }
            ? new(address.IdnHost, address.Port)
            : null;
}
