namespace Tessaroon.Config;

/// <summary>One key of the constants table with its type, and the value that holds when its row is absent or malformed.</summary>
public sealed class Constant<T> : IConstant
{
    private readonly Func<string, T> parse;
    private readonly T fallback;
    private (ConfConstants? Row, T Value)? last;

    internal Constant(string key, bool isRequired, Func<string, T> parse, T fallback)
    {
        Key = key;
        IsRequired = isRequired;
        this.parse = parse;
        this.fallback = fallback;
    }

    public string Key { get; }

    public bool IsRequired { get; }

    public bool IsPresent => ConfConstants.Get(Key) is not null;

    /// <summary>The value in the loaded table. It is converted, and a fault logged, once for each load. Main thread only.</summary>
    public T Value
    {
        get
        {
            var row = ConfConstants.Get(Key);
            if (last is not { } known || known.Row != row) last = known = (row, From(row));

            return known.Value;
        }
    }

    /// <summary>The value that a row gives, without touching the loaded table.</summary>
    public T From(ConfConstants? row)
    {
        if (row is null)
        {
            if (IsRequired) ConfigUtil.LogError($"constant {Key} is missing; its built-in value is used");

            return fallback;
        }

        if (TryParse(row.value, out var value) is { } error) ConfigExtend.LogMalformed(Key, error);

        return value;
    }

    public bool Accepts(string text) => TryParse(text, out _) is null;

    private Exception? TryParse(string text, out T value)
    {
        try
        {
            value = parse(text);
            return null;
        }
        catch (Exception error) when (error is FormatException or OverflowException)
        {
            value = fallback;
            return error;
        }
    }
}
