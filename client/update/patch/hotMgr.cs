using System.Reflection;

namespace Tessaroon.Client;

/// <summary>Holds the patch assembly, if the game has one.</summary>
public static class hotMgr
{
    [Placeholder] public static PatchDomain? appdomain => null;

    /// <summary>The patch's static parser, which takes a message id and a stream. Asked for on the receiving threads.</summary>
    [Placeholder] public static MethodInfo? MsgParserMethod => null;

    [Placeholder] public static void Init(object? loader = null) { }

    [Placeholder] public static void ReleaseAll() { }
}
