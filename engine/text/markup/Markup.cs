using System.Collections.Frozen;

namespace Tessaroon.Engine;

/// <summary>What the tags in a text can refer to, and the way to keep a player's words from being read as tags.</summary>
public static class Markup
{
    /// <summary>What <c>&lt;style=Name&gt;</c> finds. Other threads read it: replace the table, never change it.</summary>
    public static IReadOnlyDictionary<string, TextStyle> Styles { get; set; } = FrozenDictionary<string, TextStyle>.Empty;

    /// <summary>What <c>&lt;sprite=set/Name&gt;</c> finds. A missing picture leaves a gap.</summary>
    public static Func<string, Sprite?>? Pictures { get; set; }

    /// <summary>Gives mark-up that shows exactly this text.</summary>
    public static string Escape(string text) => text.Replace("<", "<lt>", StringComparison.Ordinal);

    /// <summary>The characters that the mark-up shows; an inline picture counts as one.</summary>
    public static string Strip(string markup) => MarkupReader.Read(markup, readTags: true, Lettering.Of(TextStyle.Default), Styles).Shown;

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
}
