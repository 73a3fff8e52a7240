using System.Diagnostics.CodeAnalysis;

namespace Tessaroon.Protocol;

/// <summary>Keeps the filtered form of a member until the member changes, since lists of names ask for it on every redraw.</summary>
internal struct FilteredText
{
    private string? source;
    private string? filtered;

    [return: NotNullIfNotNull(nameof(text))]
    public string? Of(string? text)
    {
        if (!ReferenceEquals(text, source))
        {
            source = text;
            filtered = SizeTagFilter.Apply(text);
        }

        return filtered;
    }
}
