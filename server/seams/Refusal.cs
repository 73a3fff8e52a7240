using System.Diagnostics.CodeAnalysis;
using System.Globalization;

namespace Tessaroon.Server;

/// <summary>Throw it to say no. The change is undone, and the player sees the text of that key as a tip.</summary>
public sealed class Refusal : Exception
{
    private readonly bool isExplainedByClient;

    public Refusal(string textKey)
        : base(textKey) => Code = (int)AnswerCode.Explained;

    /// <summary>For answers with a code that the client puts into words itself; no tip is sent.</summary>
    /// <param name="code">One of the enums in <c>rules/</c> that both ends know.</param>
    public Refusal(Enum code)
        : base($"{code.GetType().Name}.{code}")
    {
        Code = Convert.ToInt32(code, CultureInfo.InvariantCulture);
        isExplainedByClient = true;
    }

    public int Code { get; }

    public static void Unless([DoesNotReturnIf(false)] bool allowed, string textKey = RefusalKeys.NotNow)
    {
        if (!allowed) throw new Refusal(textKey);
    }

    public static void Unless([DoesNotReturnIf(false)] bool allowed, Enum code)
    {
        if (!allowed) throw new Refusal(code);
    }

    internal static SCInformMsg? TipFor(Exception error) => error switch
    {
        Refusal { isExplainedByClient: true } => null,
        Refusal => Tip(error.Message),
        StorageException { Trouble: StorageTrouble.Full } => Tip(RefusalKeys.DiskFull),
        _ => Tip(RefusalKeys.ServerFault),
    };

    internal static SCInformMsg Tip(string textKey) => new() { channel = (int)InformChannel.Tip, content = textKey };
}
