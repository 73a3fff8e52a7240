/*
 * Rewrites a template as it was written into a new tree in which nothing is left to decide. Unfold
 * makes one element, Extend gives it its settings and children, Flatten decides conditions and
 * writes out repeats, and Add sorts each child by its tag and comes back to Unfold. A tag that
 * names a piece goes through Use instead, which puts the body of the piece in its place. What
 * names mean at each step is carried by a Scope, while the counters are shared by the whole
 * template and stop it from growing without end.
 */
namespace Tessaroon.Engine;

/// <summary>Resolves pieces, repeats, conditions and formulas into a tree with one element for each object.</summary>
internal sealed class Unfolding
{
    private const int MostElements = 20_000;

    /// <summary>
    /// Gathered from the children of the root, and asked before the pieces of the theme.
    /// </summary>
    private readonly Dictionary<string, Element> ownPieces = [];
    private int count;
    private int roundsMade;

    /// <summary>
    /// Collects the pieces before anything is unfolded, so one may be used above the spot where it
    /// is written.
    /// </summary>
    public static Element Of(Element root, ViewTheme theme)
    {
        var unfolding = new Unfolding();
        foreach (var piece in root.Children.Where(child => child.Tag == "Piece")) ViewTheme.AddPiece(unfolding.ownPieces, piece);
        return unfolding.Unfold(root, new(theme), isObject: true);
    }

    /// <summary>A tag in lower case, or with a point, is a setting that is written as an element.</summary>
    private static bool IsSetting(Element element) => char.IsLower(element.Tag[0]) || element.Tag.Contains('.');

    /// <summary>
    /// An absent condition lets the element stay; when both are written, both must. A repeat's own
    /// conditions are decided once, before its rounds, and so cannot see its counter.
    /// </summary>
    private static bool Holds(Element written, Scope scope) =>
        (written["if"] is not { } wanted || Formula.IsTrue(scope.Fill(wanted, written.Place) ?? ""))
        && (written["unless"] is not { } unwanted || !Formula.IsTrue(scope.Fill(unwanted, written.Place) ?? ""));

    /// <summary>
    /// Each part of the path is looked for among the direct children of the element before it, and
    /// the first of that name wins.
    /// </summary>
    private static Element Find(Element root, string path) => path.Split('/').Aggregate(root, (parent, name) =>
        parent.Children.Find(child => child.Name == name)
        ?? throw ContentError.Unknown($"child of '{parent.Name}' named", name, parent.Children.Select(child => child.Name)));

    /// <summary>
    /// Runs lazily, so its errors come up while Flatten reads the rounds, inside the guard there.
    /// </summary>
    private IEnumerable<Scope> Rounds(Element repeat, Scope scope)
    {
        string[] known = ["count", "each", "as", "columns", "if", "unless"];
        if (repeat.Settings.Find(setting => !known.Contains(setting.Name)) is { } stray)
            throw ContentError.Unknown("attribute", stray.Name, known);
        // A list in "each" sets the number of rounds, and "count" is then not read. A count of
        // zero or less makes none.
        var items = repeat["each"] is { } each ? Values.Items(Filled(each)) : null;
        var rounds = items?.Length ?? Numbers.One(Filled(repeat.Need("count")));
        if (rounds > MostElements) throw new ContentError($"{rounds} rounds are too many");
        // At least 1, since the row and the column are found by dividing by it.
        var columns = Math.Max(1, (int)Numbers.One(Filled(repeat["columns"] ?? "1")));
        for (var i = 0; i < rounds; i++)
        {
            // Repeats within repeats multiply, also when they make no element that could be counted.
            if (++roundsMade > MostElements) throw new ContentError($"The repeats make more than {MostElements} rounds");
            // A copy for each round: counters and parameters from outside stay visible, but an
            // inner "i" hides the outer one.
            Dictionary<string, string> values = new(scope.Values) { ["i"] = $"{i}", ["n"] = $"{i + 1}" };
            if (repeat["columns"] is not null)
            {
                // With three columns, the round with i = 4 lies in column 1 of row 1, both counted
                // from 0.
                values["column"] = $"{i % columns}";
                values["row"] = $"{i / columns}";
            }
            // Without a list the item is the counter itself. It is set last, so a name given in
            // "as" replaces a value of the same name.
            values[repeat["as"] ?? "item"] = items?[i] ?? $"{i}";
            yield return scope with { Values = values };
        }

        // A wrong formula has been reported by Fill; as "0" it makes a count of no rounds.
        string Filled(string text) => scope.Fill(text, repeat.Place) ?? "0";
    }

    /// <param name="isObject">False for the components and records inside a setting, which know neither pieces nor rectangles.</param>
    private Element Unfold(Element written, Scope scope, bool isObject)
    {
        if (++count > MostElements) throw new ContentError($"The template has more than {MostElements} elements");
        // A piece does not unfold its own name again while it is being unfolded. This ends the
        // recursion and lets a piece be named like the component it wraps.
        if (isObject && !scope.Within.Contains(written.Tag)
            && (ownPieces.GetValueOrDefault(written.Tag) ?? scope.Theme.Pieces.GetValueOrDefault(written.Tag)) is { } piece)
        {
            return Use(piece, written, scope);
        }

        var element = new Element(written.Tag, scope.Locate(written.Place));
        Extend(element, written, scope, isObject);
        return element;
    }

    /// <summary>
    /// Also serves a Change, which adds to an element that is already unfolded. Its settings then
    /// come after the earlier ones, and its path only says where to go.
    /// </summary>
    private void Extend(Element element, Element written, Scope scope, bool isObject)
    {
        TakeSettings(element, written, scope, isObject, except: written.Tag == "Change" ? ["path"] : []);
        foreach (var (child, inner) in Flatten(written.Children, scope)) Add(child, inner, isObject, element);
    }

    /// <summary>
    /// Two scopes meet here: what the user wrote is read in the outer one, the body of the piece in
    /// the inner one.
    /// </summary>
    private Element Use(Element piece, Element use, Scope outer)
    {
        var content = new Element(use.Tag, outer.Locate(use.Place));
        // Made new rather than copied, so the piece sees its own parameters but not the counters
        // around its use. Content is the very list that the loop below fills and a slot empties.
        var inner = new Scope(outer.Theme) { Within = [.. outer.Within, use.Tag], UsedAt = content.Place, Content = content.Children };
        foreach (var parameter in piece.Settings.Where(setting => setting.Name != "name"))
        {
            // The text between the tags serves a parameter named "text" and goes before an
            // attribute of that name.
            var given = parameter.Name == "text" && use.Text != "" ? use.Text : use[parameter.Name];
            // What is given is read where the piece is used. The default is read inside the piece,
            // in order, so it can refer to the parameters before it. It also steps in when the
            // given formula is wrong.
            inner.Values[parameter.Name] = (given is null ? null : outer.Fill(given, use.Place))
                ?? inner.Fill(parameter.Value, parameter.Place) ?? "";
        }

        // Content is unfolded first, for the slot to take; settings and changes need the finished piece.
        var later = new List<(Element, Scope)>();
        foreach (var (child, scope) in Flatten(use.Children, outer))
        {
            if (IsSetting(child) || child.Tag == "Change") later.Add((child, scope));
            else Add(child, scope, isObject: true, content);
        }

        var root = Unfold(piece.Children[0], inner, isObject: true);
        // What no slot has taken goes to the end of the root. A slot empties the list, so nothing
        // is added twice.
        root.Children.AddRange(inner.Content);

        // The parameters of a piece within this one are already spoken for.
        root.Parameters.Clear();
        root.Parameters.AddRange(inner.Values.Keys);
        if (piece.Children[0]["name"] is null) root.Settings.Add(new("name", use.Tag, root.Place));
        // Parameters have done their work inside the piece; only the other attributes are passed
        // on to its root.
        TakeSettings(root, use, outer, isObject: true, except: inner.Values.Keys);
        foreach (var (child, scope) in later) Add(child, scope, isObject: true, root);
        return root;
    }

    private void Add(Element written, Scope scope, bool isObject, Element parent)
    {
        var place = scope.Locate(written.Place);
        if (IsSetting(written))
        {
            // An element with nothing but text becomes a plain value, just like an attribute. A
            // body is kept only when there are records or settings to read from it.
            var body = Unfold(written, scope, isObject: false);
            parent.Settings.Add(new(written.Tag, body.Text, place, body.Children.Count + body.Settings.Count > 0 ? body : null));
        }
        else if (written.Tag == "Change")
        {
            // The path is searched among what the parent has so far, so a Change must come after
            // the element it alters.
            place.Guard(() => Extend(Find(parent, scope.Fill(written.Need("path"), written.Place) ?? ""), written, scope, isObject));
        }
        else if (written.Tag == "Slot")
        {
            if (scope.Content is null) place.Report("<Slot> belongs into a piece");
            // The content moves here and the list is emptied. A second slot, or one in a later
            // round of a repeat, therefore finds nothing.
            parent.Children.AddRange(scope.Content ?? []);
            scope.Content?.Clear();
        }
        else if (written.Tag == "Piece")
        {
            // A definition makes no element where it stands; those known from the root are passed
            // over in silence.
            if (!ownPieces.ContainsKey(written["name"] ?? "") && written.Children.Count == 1)
                place.Report("<Piece> belongs right below the root");
        }
        else
        {
            parent.Children.Add(Unfold(written, scope, isObject));
        }
    }

    /// <summary>The elements that are left when conditions are decided and repeats written out, each with what it can see.</summary>
    private List<(Element, Scope)> Flatten(List<Element> elements, Scope scope)
    {
        var flat = new List<(Element, Scope)>();
        // Pieces skip the conditions, since they are definitions and not elements to show.
        foreach (var element in elements.Where(each => each.Tag == "Piece" || Holds(each, scope)))
        {
            if (element.Tag != "Repeat")
            {
                flat.Add((element, scope));
            }
            else
            {
                // Calls itself for each round, so a repeat within a repeat sees the values of
                // both.
                scope.Locate(element.Place).Guard(() =>
                    flat.AddRange(Rounds(element, scope).SelectMany(round => Flatten(element.Children, round))));
            }
        }
        return flat.Count <= MostElements ? flat : throw new ContentError($"The repeats make more than {MostElements} elements");
    }

    private static void TakeSettings(Element element, Element written, Scope scope, bool isObject, IReadOnlyCollection<string> except)
    {
        var rectangle = new List<Setting>();
        foreach (var (name, text, place, _) in written.Settings)
        {
            if (name is "if" or "unless" || except.Contains(name)) continue;

            // A parameter that was left empty sets nothing, which is what makes it optional.
            if (scope.Fill(text, place) is not { } value || (value == "" && text != "")) continue;
            // Words such as those for position and size go to the placement, unless the component
            // of the tag claims the word as its own member.
            var places = isObject && Placement.Words.Contains(name) && !GameTypes.Claims(element.Tag, name);
            (places ? rectangle : element.Settings).Add(new(name, value, scope.Locate(place)));
        }

        // Handed over together, since the words of one element describe one rectangle.
        if (rectangle.Count > 0) element.Placement.Add(rectangle, scope.Locate(written.Place));
        if (written.Text != "" && !except.Contains("text")) element.Text = scope.Fill(written.Text, written.Place) ?? "";
    }
}
