using System.Diagnostics.CodeAnalysis;

namespace Tessaroon.Server;

/// <summary>Throw it to say no. The change is undone, and the player sees the text of that key as a tip.</summary>
public sealed class Refusal(string textKey) : Exception(textKey)
{
    private const int FloatingTip = 2;

    public static void Unless([DoesNotReturnIf(false)] bool allowed, string textKey = RefusalKeys.NotNow)
    {
        if (!allowed)
        {
            throw new Refusal(textKey);
        }
    }

    internal static SCInformMsg TipFor(Exception error) =>
        new() { channel = FloatingTip, content = error is Refusal ? error.Message : RefusalKeys.ServerFault };
}
