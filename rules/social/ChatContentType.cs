namespace Tessaroon.Rules;

/// <summary>The <c>contentType</c> of a <see cref="DZChatMessageInfo"/>.</summary>
public enum ChatContentType
{
    /// <summary>What a player wrote.</summary>
    Words = 0,

    /// <summary>An <see cref="AllianceLine"/> from the game.</summary>
    Command = 2,
}
