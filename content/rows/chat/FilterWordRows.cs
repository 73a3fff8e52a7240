namespace Tessaroon.Rows;

/// <summary>Words that nobody needs at breakfast. They are found inside longer words too, so none may be part of a harmless one.</summary>
internal sealed class FilterWordRows : RowSet
{
    private static readonly string[] Rude =
    [
        "fuck", "bullshit", "asshole", "bitch", "bastard", "idiot", "wanker",
        "scheiße", "scheisse", "arschloch", "wichser", "hurensohn", "fotze", "vollpfosten",
    ];

    protected override void Write()
    {
        foreach (var (index, word) in Rude.Index()) Add(new ConfFilterWord(index + 1, word));
    }
}
