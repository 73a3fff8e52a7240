namespace Tessaroon.Builder;

/// <summary>Full paths of what a build reads and writes. It owns the two folders that it writes: strange files there are removed.</summary>
public sealed record BuildFolders(string Sources, string Rendered, string Data)
{
    public string Ledger => Rendered + ".ledger";
    public string Lock => Rendered + ".lock";
}
