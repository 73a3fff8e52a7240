using System.Globalization;

namespace Tessaroon.Engine;

/// <summary>The places in a text where a caret can stand: never inside a letter with accents, an emoji or a tag.</summary>
internal sealed class CaretStops
{
    private readonly List<int> sources = [0], shown = [0];
    private readonly string characters;

    public CaretStops(string text, bool rich, bool secret)
    {
        var marked = MarkupReader.Read(text, rich && !secret, Lettering.Of(TextStyle.Default), Markup.Styles);
        for (var at = 0; at < marked.Shown.Length;)
        {
            at += StringInfo.GetNextTextElementLength(marked.Shown, at);
            sources.Add(marked.Sources?[at] ?? at);
            shown.Add(secret ? shown.Count : at);
        }

        // Tags alone show nothing, but there must be a way to delete them.
        if (sources[^1] < text.Length)
        {
            sources.Add(text.Length);
            shown.Add(0);
        }
        Written = secret ? new string('\u2022', sources.Count - 1) : text;
        characters = secret ? Written : marked.Shown;
    }

    private enum Kind { Space, Word, Sign }

    /// <summary>What the label is given.</summary>
    public string Written { get; }

    /// <summary>From a place in the text to the one among the label's shown characters.</summary>
    public int ToShown(int index) => shown[StopFrom(index)];

    /// <summary>The place itself, or the next one where a caret can stand.</summary>
    public int Snap(int index) => sources[StopFrom(index)];

    /// <param name="direction">-1 or 1.</param>
    public int Step(int index, int direction) => sources[Math.Clamp(StopFrom(index) + direction, 0, sources.Count - 1)];

    /// <summary>Over any spaces, and then over one word or one run of signs.</summary>
    public int StepWord(int index, int direction)
    {
        var stop = Skip(StopFrom(index), direction, Kind.Space);
        return sources[KindBeside(stop, direction) is { } kind ? Skip(stop, direction, kind) : stop];
    }

    public (int Start, int End) WordAt(int index)
    {
        var stop = StopFrom(index);
        var (before, after) = (KindBeside(stop, -1), KindBeside(stop, 1));
        var kind = before == Kind.Word ? Kind.Word : after ?? before ?? Kind.Space;
        return (sources[Skip(stop, -1, kind)], sources[Skip(stop, 1, kind)]);
    }

    /// <summary>The place in a line of the label's layout that is nearest to x; beyond its sides, its first or last.</summary>
    public int Nearest(TextLayout layout, int lineIndex, float x)
    {
        var line = layout.Lines[lineIndex];
        var nextLine = lineIndex + 1 < layout.Lines.Length ? layout.Lines[lineIndex + 1].Start : int.MaxValue;
        var best = Find(shown, line.Start);
        var bestDistance = float.PositiveInfinity;
        for (var stop = best; stop < shown.Count && shown[stop] < nextLine; stop++)
        {
            var distance = x switch
            {
                float.MaxValue => -stop,
                float.MinValue => stop,
                _ => MathF.Abs(layout.CaretX(shown[stop], line) - x),
            };
            if (distance < bestDistance)
            {
                best = stop;
                bestDistance = distance;
            }
        }
        return sources[best];
    }

    private static int Find(List<int> places, int place)
    {
        var found = places.BinarySearch(place);
        return found >= 0 ? found : Math.Min(~found, places.Count - 1);
    }

    private int StopFrom(int index) => Find(sources, index);

    private int Skip(int stop, int direction, Kind kind)
    {
        while (KindBeside(stop, direction) == kind) stop += direction;
        return stop;
    }

    private Kind? KindBeside(int stop, int direction)
    {
        var start = direction < 0 ? stop - 1 : stop;
        if (start < 0 || start >= shown.Count - 1) return null;
        var character = characters.Length > 0 ? characters[shown[start]] : ' ';
        if (char.IsWhiteSpace(character)) return Kind.Space;
        return char.IsLetterOrDigit(character) || character == '_' ? Kind.Word : Kind.Sign;
    }
}
