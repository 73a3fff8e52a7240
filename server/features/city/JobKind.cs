namespace Tessaroon.Server;

/// <summary>The numbers are those of <c>status</c> on the wire.</summary>
internal enum JobKind
{
    None,
    Construct,
    Upgrade,
    Convert,
}
