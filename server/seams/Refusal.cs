using System.Diagnostics.CodeAnalysis;

namespace Tessaroon.Server;

/// <summary>Throw it to say no. The change is undone, and the player sees the text of that key as a tip.</summary>
public sealed class Refusal(string textKey) : Exception(textKey)
{
    /// <summary>The code of a refusal that has a text instead, and of a fault of the server.</summary>
    public const int NoCode = -1;

    /// <summary>For answers with an <c>errorCode</c> that the client puts into words itself; no tip is sent.</summary>
    public Refusal(int code)
        : this($"code {code}") => Code = code;

    public int Code { get; } = NoCode;

    public static void Unless([DoesNotReturnIf(false)] bool allowed, string textKey = RefusalKeys.NotNow)
    {
        if (!allowed) throw new Refusal(textKey);
    }

    public static void Unless([DoesNotReturnIf(false)] bool allowed, int code)
    {
        if (!allowed) throw new Refusal(code);
    }

    internal static SCInformMsg? TipFor(Exception error) => error switch
    {
        Refusal { Code: not NoCode } => null,
        Refusal => Tip(error.Message),
        StorageException { Trouble: StorageTrouble.Full } => Tip(RefusalKeys.DiskFull),
        _ => Tip(RefusalKeys.ServerFault),
    };

    private static SCInformMsg Tip(string textKey) => new() { channel = (int)InformChannel.Tip, content = textKey };
}
