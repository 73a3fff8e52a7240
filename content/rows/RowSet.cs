namespace Tessaroon.Rows;

/// <summary>The rows and texts of one feature. Every class derived from this one is found by itself.</summary>
public abstract class RowSet
{
    private readonly List<IConfRow> rows = [];

    internal IReadOnlyList<IConfRow> Collect()
    {
        Write();
        return rows;
    }

    protected abstract void Write();

    /// <summary>Adds a row to the table of its class. Rows keep the order in which they are added.</summary>
    protected void Add(IConfRow row) => rows.Add(row);

    /// <summary>Adds a text and returns its key, so it can stand in the cell that names it. Other languages show the English.</summary>
    protected string Text(string key, string english, string german)
    {
        english = Unbroken(english);
        Add(new ConfKey(
            key, Chinese: english, English: english, German: Unbroken(german), French: english, Italian: english, Russian: english, Polish: english,
            Korean: english, Spanish: english, Portuguese: english, Japanese: english, TraditionalChinese: english));
        return key;
    }

    protected string Text(string key, Words words) => Text(key, words.English, words.German);

    /// <summary>Keeps a number and its percent sign on one line, a German level and its number, and "e-mail" too.</summary>
    private static string Unbroken(string text) =>
        text.Replace(" %", "\u00A0%", StringComparison.Ordinal)
            .Replace("Stufe {", "Stufe\u00A0{", StringComparison.Ordinal)
            .Replace("-mail", "\u2011mail", StringComparison.Ordinal)
            .Replace("-Mail", "\u2011Mail", StringComparison.Ordinal);
}
