using System.Net.Sockets;

namespace Tessaroon.Client;

/// <summary>Where a platform could translate an address for a network without IPv4. Ours needs none.</summary>
public static class IPv6Helper
{
    public static void GetIPType(string serverIp, string serverPorts, out string newServerIp, out AddressFamily mIPType)
    {
        newServerIp = serverIp;
        mIPType = AddressFamily.InterNetwork;
    }
}
