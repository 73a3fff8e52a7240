/*
 * Turns the text of an attribute into an object of the type that its member wants. Read tries the
 * kinds of type in a fixed order: text, plain values, values of the theme, lists, pictures,
 * references within the tree, assets, and at last whatever the type itself can parse. Lists come
 * back to Read for their items. Without a start object no path is followed, and without a source
 * no asset is found. Text that does not fit throws a ContentError, which callers catch where they
 * know the place.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Text.RegularExpressions;

namespace Tessaroon.Engine;

/// <summary>Reads the text of an attribute as whatever type its member has.</summary>
/// <param name="here">The object that paths start from.</param>
internal sealed partial class Values(ViewTheme theme, IAssetSource? source = null, SceneObject? here = null)
{
    private const BindingFlags Statics = BindingFlags.Public | BindingFlags.Static;

    /// <summary>Commas part the items of a list; where there are none, spaces do.</summary>
    public static string[] Items(string text) =>
        text.Contains(',') ? text.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries) : Numbers.Words(text);

    /// <summary>The type of the items if the type is an array, a list or an interface of one.</summary>
    public static Type? ItemType(Type type) => TreeCopy.ItemType(type)
        ?? (type.GenericTypeArguments is [var item] && type.IsAssignableFrom(item.MakeArrayType()) ? item : null);

    /// <summary>
    /// The type must have an item type. An array is made first and returned if it fits, as for
    /// IReadOnlyList&lt;float&gt;; a List&lt;float&gt; is constructed from the array instead.
    /// </summary>
    public static object Collect(Type type, IEnumerable items)
    {
        var all = items.Cast<object?>().ToArray();
        var array = Array.CreateInstance(ItemType(type)!, all.Length);
        all.CopyTo(array, 0);
        return type.IsInstanceOfType(array) ? array : Activator.CreateInstance(type, array)!;
    }

    /// <summary>
    /// A flags type takes several names, any other exactly one. The names are checked first because
    /// Enum.Parse would also accept digits, so "3" is refused here.
    /// </summary>
    public static object Choice(Type type, string text)
    {
        var names = Enum.GetNames(type);
        var words = type.IsDefined(typeof(FlagsAttribute)) ? Items(text) : [text];
        if (words.Except(names, StringComparer.OrdinalIgnoreCase).FirstOrDefault() is { } stray)
            throw ContentError.Unknown(type.Name, stray, names);
        return Enum.Parse(type, string.Join(',', words), ignoreCase: true);
    }

    /// <summary>
    /// The order of the checks matters, since a type can match more than one of them.
    /// </summary>
    public object? Read(Type type, string text)
    {
        // A backslash followed by n becomes a line break. Strings come before the next check, so
        // the word "none" stays a text.
        if (type == typeof(string)) return text.Replace(@"\n", "\n");
        // Only a type that can be null gets null. A list is left out and reads "none" as an item,
        // and an enum looks for a value of that name.
        if (text == "none" && (!type.IsValueType || Nullable.GetUnderlyingType(type) is not null) && ItemType(type) is null) return null;
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type.IsEnum) return Choice(type, text);
        if (type.IsPrimitive) return Primitive(type, text);
        if (type == typeof(Vector2)) return Numbers.Pair(text);
        if (type == typeof(Edges)) return Numbers.Sides(text);
        if (type == typeof(Colour)) return theme.ReadColour(text);
        if (type == typeof(TextStyle)) return theme.ReadStyle(text);
        // One written item can become several, as a trailing star does in ReadItems.
        if (ItemType(type) is { } itemType) return Collect(type, Items(text).SelectMany(item => ReadItems(itemType, item)));
        if (type == typeof(Sprite)) return Picture(text);
        // Goes before the assets, so that a type which can be both is looked for in the tree
        // first.
        if (References.CanName(type) && here is not null) return Reference(type, text, here);
        if (AssetKind.Find(type) is { } kind) return Asset(text, kind);
        return OwnWay(type, text);
    }

    /// <summary>
    /// No source and a failed load both end in the same error.
    /// </summary>
    public object Asset(string path, AssetKind kind) => source?.Load(AssetNames.Root + path, kind)
        ?? throw new ContentError($"'{path}{kind.Extension}' is missing, or broken, or holds itself");

    private static object Primitive(Type type, string text)
    {
        if (type == typeof(float)) return Numbers.One(text);
        if (type == typeof(bool))
            return bool.TryParse(text, out var flag) ? flag : throw new ContentError($"'{text}' should be true or false");
        try
        {
            // The invariant culture makes a template read the same under any system language.
            // "1.5" for an int fails here and becomes an error that asks for a whole number.
            return Convert.ChangeType(text, type, CultureInfo.InvariantCulture);
        }
        catch (Exception error) when (error is FormatException or OverflowException)
        {
            throw new ContentError($"'{text}' is no {(type == typeof(int) ? "whole number" : type.Name)}");
        }
    }

    /// <summary>
    /// Finds words that begin with a capital. Neither "#" nor a letter or digit may stand before
    /// them, so "#FFAA00" is not taken for a name.
    /// </summary>
    [GeneratedRegex(@"(?<![#\w])[A-Z]\w*")]
    private static partial Regex Names();

    /// <summary>
    /// In a list, "Stars/*" is all children of "Stars", and "effects/Flame*" the pictures numbered from "effects/Flame0" on.
    /// </summary>
    private object?[] ReadItems(Type type, string text) => text switch
    {
        [.. var path, '*'] when here is not null && References.CanName(type) => [.. References.Children(type, References.Walk(here, path))],
        [.. var stem, '*'] when type == typeof(Sprite) => [Picture(stem + 0), .. LaterFrames(stem)],
        _ => [Read(type, text)],
    };

    /// <summary>
    /// Stops at the first gap: with Flame0, Flame1 and Flame3 the list has two pictures. Number 0
    /// is read by Picture instead, so its absence is an error and not an empty list.
    /// </summary>
    private IEnumerable<Sprite> LaterFrames(string stem)
    {
        if (stem.Split('/', 2) is not [var setName, var name] || source?.Load<PictureSet>(AssetNames.PictureSets + setName) is not { } set)
            yield break;
        for (var number = 1; set.Find(name + number) is { } frame; number++) yield return frame;
    }

    /// <summary>What is no path in this template may be another template.</summary>
    private object Reference(Type type, string text, SceneObject from) =>
        text.Split('/') is [not ("" or "." or "..") and var first, _, ..] && from.Find(first) is null
        && source?.Load<SceneObject>(AssetNames.Root + text) is { } template
            ? References.As(type, template)
            : References.As(type, References.Walk(from, text));

    /// <summary>A picture of a set, or a single one such as "HeroPic/Greta".</summary>
    private Sprite Picture(string name)
    {
        // Splits at the first slash only: "icons/small/Gem" is the picture "small/Gem" in the set
        // "icons".
        if (name.Split('/', 2) is not [var setName, var picture]) throw Missing(new($"'{name}' should name its set, like 'icons/Gem'"));
        // Once the set exists, the picture must be in it; a single file of that name is then not
        // tried.
        if (source?.Load<PictureSet>(AssetNames.PictureSets + setName) is { } set)
            return set.Find(picture) ?? throw Missing(ContentError.Unknown($"picture in '{setName}' named", picture, set.Names));
        return source?.Load<Sprite>(AssetNames.Root + name) ?? throw Missing(new($"There is no picture '{name}', nor a set '{setName}'"));

        // Without any picture an image would be a white box over its neighbours.
        ContentError Missing(ContentError error) => new(error.Message) { StandIn = Sprite.Missing(name) };
    }

    /// <summary>Any other type: one of its static values by name, or its static Parse, which gets named colours as digits.</summary>
    private object? OwnWay(Type type, string text)
    {
        // Only public static fields and properties that hold the type itself count as its named
        // values.
        var named = type.GetMembers(Statics).Where(member =>
            ((member as FieldInfo)?.FieldType ?? (member as PropertyInfo)?.PropertyType) == type).ToList();
        // Goes before Parse, so a named value wins over a text that could also be parsed. Upper
        // and lower case make no difference.
        if (named.Find(member => member.Name.Equals(text, StringComparison.OrdinalIgnoreCase)) is { } found)
            return found is FieldInfo slot ? slot.GetValue(null) : ((PropertyInfo)found).GetValue(null);
        if (type.GetMethod("Parse", Statics, [typeof(string)]) is { } parse)
        {
            // Only words that the theme knows as colours are replaced; others reach Parse as they
            // were written.
            return parse.Invoke(null,
                [Names().Replace(text, word => theme.Colours.TryGetValue(word.Value, out var colour) ? $"{colour}" : word.Value)]);
        }
        // Names are listed only if the type has some; otherwise the message points to the form
        // with an element.
        if (named.Count > 0) throw ContentError.Unknown(type.Name, text, named.Select(member => member.Name));
        throw new ContentError($"A {type.Name} cannot be written as a text: give it an element with its members as attributes");
    }
}
