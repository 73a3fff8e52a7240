namespace Tessaroon.Rows;

/// <summary>Keys of the general tips with which the server says no. A feature with a better reason names a text of its own.</summary>
public static class RefusalKeys
{
    public const string NotNow = "refusal_not_now";
    public const string NotEnough = "refusal_not_enough";
    public const string DiskFull = "refusal_disk_full";
    public const string ServerFault = "refusal_server_fault";
}
