using System.Reflection;

namespace Tessaroon.Client;

/// <summary>Holds the patch assembly, if the game has one.</summary>
public static class hotMgr
{
    public static PatchDomain? appdomain => null;

    /// <summary>The patch's static parser, which takes a message id and a stream. Asked for on the receiving threads.</summary>
    public static MethodInfo? MsgParserMethod => null;

    public static void Init(object? loader = null) { }

    public static void ReleaseAll() { }
}
