using System.Net;
using System.Net.Sockets;

namespace Tessaroon.Client;

/// <summary>Where a connection goes: a host, and another for when the first has no address.</summary>
internal sealed record Route(string Host, int Port, string BackupHost, int BackupPort)
{
    // Filled on a pool thread, by one connect after the other.
    private volatile Found? found;

    public bool HasSameHosts(Route other) => Host == other.Host && BackupHost == other.BackupHost;

    /// <summary>The same hosts with other ports need no new look-up.</summary>
    public Route KeepingAddressesOf(Route? earlier)
    {
        if (earlier is not null && HasSameHosts(earlier)) found = earlier.found;
        return this;
    }

    public void Forget() => found = null;

    /// <summary>Null when neither host has an address.</summary>
    public async Task<(IPAddress[] Addresses, int Port)?> Resolve(TimeSpan patience, CancellationToken stop)
    {
        var known = found = found ?? await LookUp(isBackup: false, patience, stop) ?? await LookUp(isBackup: true, patience, stop);
        if (known is null) return null;
        return (known.Addresses, known.IsBackup ? BackupPort : Port);
    }

    private async Task<Found?> LookUp(bool isBackup, TimeSpan patience, CancellationToken stop)
    {
        // The system would answer an empty name with this machine's own addresses.
        var name = isBackup ? BackupHost : Host;
        if (string.IsNullOrEmpty(name)) return null;
        try
        {
            var addresses = await Dns.GetHostAddressesAsync(name, stop).WaitAsync(patience, stop);
            return addresses is [] ? null : new(addresses, isBackup);
        }
        catch (Exception exception) when (exception is SocketException or TimeoutException or ArgumentException)
        {
            return null;
        }
    }

    private sealed record Found(IPAddress[] Addresses, bool IsBackup);
}
