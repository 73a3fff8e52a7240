namespace Tessaroon.Rules;

/// <summary>The <c>langType</c> of a <see cref="DMailContent"/>, which has nothing to do with its language.</summary>
public static class MailMark
{
    /// <summary>The letter wears a star.</summary>
    public const string Special = "5";

    /// <summary>It also opens by itself.</summary>
    public const string PopUp = "6";
}
