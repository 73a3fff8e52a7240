namespace Tessaroon.Engine;

/// <summary>Takes what is typed while its object has the <see cref="Focus"/>.</summary>
public interface ITextReceiver
{
    /// <summary>Finished text, from a key or an input method.</summary>
    void OnTyped(string text);

    /// <summary>What an input method shows so far, with its caret; empty when it is done or given up.</summary>
    void OnComposing(string text, int caret);
}
