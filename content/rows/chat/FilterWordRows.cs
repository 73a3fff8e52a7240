namespace Tessaroon.Rows;

/// <summary>Words that are masked in the chat and refused in names, also inside longer words.</summary>
internal sealed class FilterWordRows : RowSet
{
    private static readonly string[] Rude =
    [
        "fuck", "bullshit", "asshole", "bitch", "bastard", "idiot", "wanker",
        "scheiße", "scheisse", "arschloch", "wichser", "hurensohn", "fotze", "vollpfosten",
    ];

    protected override void Write()
    {
        // A word is found only as it is written here.
        var spellings = Rude.SelectMany(word => new[] { word, char.ToUpperInvariant(word[0]) + word[1..], word.ToUpperInvariant() });
        foreach (var (index, word) in spellings.Index()) Add(new ConfFilterWord(index + 1, word));
    }
}
