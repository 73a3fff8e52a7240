namespace Tessaroon.Rules;

/// <summary>The <c>channel</c> of an <see cref="SCInformMsg"/>: how the client shows it.</summary>
public enum InformChannel
{
    /// <summary>With a title.</summary>
    Dialog = 1,

    /// <summary>A text key, whose text floats over the game.</summary>
    Tip = 2,
}
