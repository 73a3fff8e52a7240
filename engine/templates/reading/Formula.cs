/*
 * Replaces each formula in a text by its result. Fill finds the braces and gives each formula an
 * instance of its own, which cuts it into a queue of tokens and uses them up by recursive descent.
 * Whole calls Choice, which goes down through Comparison, Sum and Product to Single, each level
 * binding tighter than the one before. Values travel as strings and become numbers only where an
 * operator needs them, while names are looked up through valueOf.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Tessaroon.Engine;

/// <summary>What stands in braces: a name, or sums, comparisons and choices made of names, numbers and 'words'.</summary>
internal sealed partial class Formula(string text, Func<string, string> valueOf)
{
    /// <summary>Each bracket is a deeper call, and a stack that runs over ends the process.</summary>
    private const int MostTokens = 200;

    private readonly Queue<string> tokens = new(Tokens().Matches(text).Select(match => match.Value));

    /// <summary>Replaces all formulas in a text. "{{" is a brace, and "{0}" stays for whoever formats the text later.</summary>
    public static string Fill(string text, Func<string, string> valueOf) => !text.Contains('{') ? text
        : Braces().Replace(text, match => match.Value == "{{" ? "{" : new Formula(match.Groups[1].Value, valueOf).Whole());

    public static bool IsTrue(string value) => value is not ("" or "0" or "false");

    /// <summary>
    /// "{{" is tried first, so it is not taken for the start of a formula. The lookahead passes
    /// over "{0}", "{0:F1}" and "{0,5}", but "{2*3}" is a formula because a sign follows the
    /// digits.
    /// </summary>
    [GeneratedRegex(@"\{\{|\{(?!\d+[}:,])([^{}]*)\}")]
    private static partial Regex Braces();

    /// <summary>
    /// The order counts: quoted words first, then names and numbers with their dots, then signs of
    /// two characters, and last any single one. A quote that is not closed becomes a token of its
    /// own, which Single refuses.
    /// </summary>
    [GeneratedRegex(@"'[^']*'|[\w.]+|[<>=!]=|\S")]
    private static partial Regex Tokens();

    /// <summary>
    /// Every step of a calculation passes through here and is rounded to four places, so "1/3*3"
    /// goes through 0.3333 and gives 0.9999.
    /// </summary>
    private static string Written(float number) =>
        float.IsFinite(number) ? number.ToString("0.####", CultureInfo.InvariantCulture) : throw new ContentError("A formula divides by 0");

    private static bool Equal(string a, string b) => Numbers.TryRead(a, out var x) && Numbers.TryRead(b, out var y) ? x == y : a == b;

    private string Whole()
    {
        if (tokens.Count > MostTokens) throw new ContentError($"A formula has more than {MostTokens} words and signs");
        var value = Choice();
        return tokens.Count == 0 ? value : throw Unexpected();
    }

    private string Choice()
    {
        var condition = Comparison();
        if (Take("?") is null) return condition;
        // Both branches are evaluated whatever the condition says, as their tokens must leave the
        // queue. A division by 0 in the branch not chosen still throws.
        var yes = Choice();
        var no = Take(":") is null ? throw Unexpected() : Choice();
        return IsTrue(condition) ? yes : no;
    }

    private string Comparison()
    {
        var left = Sum();
        if (Take("==", "!=", "<", ">", "<=", ">=") is not { } sign) return left;
        var right = Sum();
        var holds = sign switch
        {
            "==" => Equal(left, right),
            "!=" => !Equal(left, right),
            "<" => Numbers.One(left) < Numbers.One(right),
            ">" => Numbers.One(left) > Numbers.One(right),
            "<=" => Numbers.One(left) <= Numbers.One(right),
            _ => Numbers.One(left) >= Numbers.One(right),
        };
        return holds ? "true" : "false";
    }

    private string Sum()
    {
        // A lone value passes through unchanged, so words survive this level. Chains run from left
        // to right: "7-2-1" is 5, then 4.
        var value = Product();
        while (Take("+", "-") is { } sign) value = Written(Numbers.One(value) + Numbers.One(Product()) * (sign == "+" ? 1 : -1));
        return value;
    }

    private string Product()
    {
        var value = Single();
        while (Take("*", "/", "%") is { } sign)
        {
            var (left, right) = (Numbers.One(value), Numbers.One(Single()));
            value = Written(sign switch { "*" => left * right, "/" => left / right, _ => left % right });
        }
        return value;
    }

    private string Single()
    {
        // The minus binds tighter than a product, and it may be repeated: "--2" is 2.
        if (Take("-") is not null) return Written(0 - Numbers.One(Single()));
        if (Take("(") is not null)
        {
            var inner = Choice();
            return Take(")") is null ? throw Unexpected() : inner;
        }

        if (!tokens.TryPeek(out var token)) throw Unexpected();
        if (token is ['\'', .., '\'']) return tokens.Dequeue()[1..^1];
        if (char.IsDigit(token[0])) return tokens.Dequeue();
        return char.IsLetter(token[0]) ? valueOf(tokens.Dequeue()) : throw Unexpected();
    }

    private string? Take(params ReadOnlySpan<string> wanted) =>
        tokens.TryPeek(out var next) && wanted.Contains(next) ? tokens.Dequeue() : null;

    private ContentError Unexpected() =>
        new($"{{{text}}} {(tokens.TryPeek(out var next) ? $"makes no sense at '{next}'" : "ends too early")}");
}
