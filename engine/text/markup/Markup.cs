using System.Collections.Frozen;

namespace Tessaroon.Engine;

/// <summary>What the tags in a text can refer to, and the way to keep a player's words from being read as tags.</summary>
public static class Markup
{
    /// <summary>Invisible marks around words that read by themselves: see <see cref="Fence"/>.</summary>
    public const char FenceStart = '\u2068', FenceEnd = '\u2069';

    /// <summary>What <c>&lt;style=Name&gt;</c> finds. Other threads read it: replace the table, never change it.</summary>
    public static IReadOnlyDictionary<string, TextStyle> Styles { get; set; } = FrozenDictionary<string, TextStyle>.Empty;

    /// <summary>What <c>&lt;sprite=set/Name&gt;</c> finds. A missing picture leaves a gap.</summary>
    public static Func<string, Sprite?>? Pictures { get; set; }

    /// <summary>Gives mark-up that shows exactly this text.</summary>
    public static string Escape(string text) => text.Replace("<", "<lt>", StringComparison.Ordinal);

    /// <summary>
    /// Keeps the direction of words to themselves: an Arabic name does not turn the text around it, nor move the number behind it.
    /// What reads from left to right needs no fence, and marks of one within the words are taken out.
    /// </summary>
    public static string Fence(string markup)
    {
        var plain = WithoutFences(markup);
        return ReadingOrder.Concerns(plain) ? $"{FenceStart}{plain}{FenceEnd}" : plain;
    }

    /// <summary>Gives mark-up that shows exactly a player's words, within a text of ours.</summary>
    public static string Quote(string words) => Fence(Escape(words));

    /// <summary>The characters that the mark-up shows; an inline picture counts as one.</summary>
    public static string Strip(string markup) =>
        WithoutFences(MarkupReader.Read(markup, readTags: true, Lettering.Of(TextStyle.Default), Styles).Shown);

    internal static Sprite? Find(string picture)
    {
        Sprite? sprite = null;
        Guarded.Each(Pictures, picture, (find, name) => sprite = find(name));
        return sprite;
    }

    internal static void Reset()
    {
        Styles = FrozenDictionary<string, TextStyle>.Empty;
        Pictures = null;
    }

    private static string WithoutFences(string text) => string.Concat(text.Split(FenceStart, FenceEnd));
}
