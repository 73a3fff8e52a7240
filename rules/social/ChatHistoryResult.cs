namespace Tessaroon.Rules;

/// <summary>The <c>ret</c> of a <see cref="SCZChatGainMessage"/>.</summary>
public enum ChatHistoryResult
{
    Given = 0,

    /// <summary>The player has no such room.</summary>
    NotOpen = 1,
}
