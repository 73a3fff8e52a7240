/*
 * Fills placeholders in a text with values read from an object by reflection. Format finds each
 * placeholder, ReplacePattern.Of splits it into member name, optional list index and number
 * format, and MemberValue looks the member up. The value becomes invariant text, which
 * GetFormatValue may then round or turn into a percentage. A null at any step of the lookup leaves
 * the placeholder as written.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Text.RegularExpressions;

namespace Tessaroon.Config;

public static partial class ConfigUtil
{
    [GeneratedRegex(@"\{\$(?<inside>[^}]+)\}")]
    private static partial Regex Placeholder { get; }

    /// <summary>
    /// Nine digits at most keep the index below int.MaxValue, so int.Parse in ReplacePattern.Of
    /// cannot overflow.
    /// </summary>
    [GeneratedRegex(@"^(?<list>\w+)\[(?<index>[0-9]{1,9})\]\.(?<member>\w+)$")]
    private static partial Regex ListMember { get; }

    /// <summary>
    /// A suffix such as ",3" is accepted but has no effect, because only kind and decimals are
    /// read.
    /// </summary>
    [GeneratedRegex("^(?<kind>[fFpP%])(?<decimals>[0-9]{1,2})(,[0-9]+)?$")]
    private static partial Regex NumberFormat { get; }

    /// <summary>Fills "{$atk}", "{$rate:p1}" and "{$skills[1].level}" from the object; what cannot be read stays as written.</summary>
    public static string Format(object? obj, string content) => Placeholder.Replace(content, match =>
    {
        var pattern = ReplacePattern.Of(match);
        var value = pattern.list
            ? GetListFieldMemberValue(obj, pattern.fieldName, pattern.index, pattern.memberFieldName)
            : GetFieldValue(obj, pattern.fieldName);
        return value is null ? pattern.text : GetFormatValue(value, pattern.format);
    });

    /// <summary>"f2" gives two decimals, "p1" or "%1" a percentage with one; other formats and non-numbers leave the value alone.</summary>
    public static string GetFormatValue(string value, string? format)
    {
        var match = NumberFormat.Match(format ?? "");
        if (!match.Success || !double.TryParse(value, NumberStyles.Float, CultureInfo.InvariantCulture, out var number)) return value;

        // With "p1", "0.125" becomes 12.5 and then "12.5%"; with "f2", "3" becomes "3.00".
        var fixedPoint = "F" + match.Groups["decimals"].Value;
        return match.Groups["kind"].Value is "f" or "F"
            ? number.ToString(fixedPoint, CultureInfo.InvariantCulture)
            : (number * 100).ToString(fixedPoint, CultureInfo.InvariantCulture) + "%";
    }

    /// <summary>A public field, else a public property, by name; the default of <typeparamref name="T"/> when there is none.</summary>
    public static T? GetFieldValue<T>(object? obj, string fieldName) => MemberValue(obj, fieldName) is { } value ? (T)value : default;

    private static string? GetFieldValue(object? obj, string fieldName) =>
        MemberValue(obj, fieldName) is { } value ? Convert.ToString(value, CultureInfo.InvariantCulture) : null;

    /// <summary>
    /// Null when the member is no IList or the index is past its end, so Format keeps the
    /// placeholder.
    /// </summary>
    private static string? GetListFieldMemberValue(object? obj, string fieldName, int memberIndex, string memberFieldName) =>
        MemberValue(obj, fieldName) is IList list && memberIndex < list.Count ? GetFieldValue(list[memberIndex], memberFieldName) : null;

    private static object? MemberValue(object? obj, string name)
    {
        try
        {
            // A field that holds null counts as absent, and the property of that name is tried
            // next.
            return obj?.GetType().GetField(name)?.GetValue(obj) ?? obj?.GetType().GetProperty(name)?.GetValue(obj);
        }
        catch (Exception error) when (error is TargetInvocationException or TargetParameterCountException or AmbiguousMatchException)
        {
            // Reached when a getter throws, the name is an indexer that needs arguments, or
            // several properties match.
            return null;
        }
    }

    private sealed record ReplacePattern(string text, string fieldName, string? format, bool list, int index, string memberFieldName)
    {
        public static ReplacePattern Of(Match placeholder)
        {
            // Splits at the first colon only: "rate:p1" gives "rate" and "p1", while "atk" has no
            // second part and a null format.
            var parts = placeholder.Groups["inside"].Value.Split(':', 2);
            var format = parts.ElementAtOrDefault(1);
            var element = ListMember.Match(parts[0]);
            if (!element.Success) return new ReplacePattern(placeholder.Value, parts[0], format, false, 0, "");

            var index = int.Parse(element.Groups["index"].Value, CultureInfo.InvariantCulture);
            return new ReplacePattern(placeholder.Value, element.Groups["list"].Value, format, true, index, element.Groups["member"].Value);
        }
    }
}
