/*
 * Turns the settings and child elements of a template into members of live objects. Set writes one
 * setting, and Fill writes many along with the element's text. Read makes a record: the tag picks
 * the class, the settings given pick the constructor, and those left over go to Fill. SettingsOf
 * folds child elements into settings with a body, so that nested records take the same path as
 * attributes and lead back into Read.
 */
using System.Collections;

namespace Tessaroon.Engine;

/// <summary>Sets the members of components, and makes the records and lists of records that they hold.</summary>
internal sealed class Records(Values values, SceneObject? owner = null)
{
    public static string AsWritten(string member) => char.ToLowerInvariant(member[0]) + member[1..];

    /// <summary>What stands between the tags belongs to this member.</summary>
    public static Member? TextMember(Type type) =>
        Member.Find(type, "Text") is { } text && text.Type == typeof(string) ? text : Member.Find(type, "Value");

    public void Set(object target, Setting setting)
    {
        var type = target.GetType();
        var member = Member.Find(type, setting.Name)
            ?? throw ContentError.Unknown($"member of {type.Name} named", setting.Name,
                Member.Of(type).Select(each => AsWritten(each.Name)));
        try
        {
            member.Set(target, Read(member.Type, setting));
        }
        catch (ContentError error) when (member.Type.IsInstanceOfType(error.StandIn))
        {
            // The error may carry a value to use instead. The member gets it, and the error still
            // goes on to be reported.
            member.Set(target, error.StandIn);
            throw;
        }
    }

    /// <summary>Each mistake spoils only its own setting.</summary>
    /// <returns>Whether there was none.</returns>
    public bool Fill(object target, Element element, IEnumerable<Setting> settings)
    {
        var sound = true;
        // "&=" runs its right side even when sound is already false, so a mistake does not keep
        // the later settings from being tried.
        foreach (var setting in settings) sound &= setting.Place.Guard(() => Set(target, setting));
        if (element.Text == "") return sound;
        var member = TextMember(target.GetType()) ?? throw new ContentError($"{target.GetType().Name} takes no text");
        member.Set(target, values.Read(member.Type, element.Text));
        return sound;
    }

    /// <summary>The settings of an element, with the records that stand in it as a setting of the list that takes them.</summary>
    public static List<Setting> SettingsOf(Type type, Element element)
    {
        // Works on a copy, because the loop below adds settings and the element must stay as it
        // was read.
        List<Setting> settings = [.. element.Settings];
        var parameters = type.GetConstructors().SelectMany(each => each.GetParameters());
        var lists = Member.Of(type).Select(member => (member.Name, Item: Values.ItemType(member.Type)))
            .Concat(parameters.Select(parameter => (Name: parameter.Name!, Item: Values.ItemType(parameter.ParameterType))))
            .Where(each => each.Item is not null)
            .ToList();
        var held = lists.Select(list => list.Item!.Name);
        // For a tag that no list takes, Find returns an empty tuple, so such children gather under
        // a null key and are reported together. Members come before parameters in the list; where
        // both have the same name, Given still finds the parameter because it ignores case.
        foreach (var group in element.Children.GroupBy(child => lists.Find(list => Kind(list.Item!, child.Tag) is not null).Name))
        {
            var body = new Element(element.Tag, group.First().Place);
            body.Children.AddRange(group);
            if (group.Key is not null) settings.Add(new(group.Key, "", body.Place, body));
            else body.Place.Report(ContentError.Unknown($"record in {type.Name} named", group.First().Tag, held).Message);
        }
        return settings;
    }

    /// <summary>Attributes go to the parameters of the constructor first, and then to members.</summary>
    public object Read(Type declared, Element element)
    {
        // An element with nothing but text is a plain value and needs no constructor.
        if (element.Settings.Count + element.Children.Count == 0 && element.Text != "") return values.Read(declared, element.Text)!;
        declared = Nullable.GetUnderlyingType(declared) ?? declared;
        // A tag that fits no kind may be the name of the member that holds the record, so the
        // declared class is used, unless it is abstract.
        var type = Kind(declared, element.Tag) ?? declared;
        if (type.IsAbstract)
            throw ContentError.Unknown($"kind of {declared.Name} named", element.Tag, Kinds(declared).Select(each => each.Name));

        var settings = SettingsOf(type, element);
        var constructors = type.GetConstructors().OrderByDescending(each => each.GetParameters().Length).ToList();
        // The longest constructor comes first, so the one that uses the most settings wins. Of (a,
        // b) and (a), giving both settings picks the first and giving only a picks the second.
        var constructor =
            constructors.Find(each => each.GetParameters().All(parameter => parameter.IsOptional || Given(parameter.Name) is not null));
        // A struct may have no constructor to find here, and Activator makes it below from its
        // default value.
        if (constructor is null && !type.IsValueType)
        {
            var lacking = constructors.LastOrDefault()?.GetParameters().First(parameter => Given(parameter.Name) is null).Name;
            throw new ContentError($"<{element.Tag}> {(lacking is null ? "cannot be made here" : $"needs '{AsWritten(lacking)}'")}");
        }

        var taken = constructor?.GetParameters().Select(each => (each.ParameterType, Setting: Given(each.Name))).ToList() ?? [];
        // Type.Missing makes Invoke put in the default value of an optional parameter.
        var record =
            constructor?.Invoke([.. taken.Select(each => each.Setting is null ? Type.Missing : Read(each.ParameterType, each.Setting))])
            ?? Activator.CreateInstance(type)!;
        var sound = Fill(record, element, settings.Except(taken.Select(each => each.Setting).OfType<Setting>()));
        // Names are checked only on a record without mistakes, as a setting that failed could
        // cause a second, misleading message.
        if (sound && owner is not null) (record as INamesThings)?.CheckNames(owner);
        return record;

        Setting? Given(string? name) => settings.FindLast(setting => setting.Name.Equals(name, StringComparison.OrdinalIgnoreCase));
    }

    /// <summary>
    /// A sealed class has no other kinds, so it is used without a scan and need not be among the
    /// types found by GameTypes.
    /// </summary>
    private static IEnumerable<Type> Kinds(Type declared) =>
        declared.IsSealed ? [declared] : GameTypes.All.Where(type => !type.IsAbstract && type.IsAssignableTo(declared));

    /// <summary>A tag is the name of a class or the end of it: a clip's "ClipTrack" may be written "Track".</summary>
    private static Type? Kind(Type declared, string tag) =>
        Kinds(declared).Where(type => type.Name.EndsWith(tag, StringComparison.Ordinal)).MinBy(type => type.Name.Length);

    private object? Read(Type type, Setting setting)
    {
        if (setting.Body is not { } body) return values.Read(type, setting.Value);
        // For a single record, a body without attributes whose only child names a kind of the
        // member's type is just a wrapper, and the child is the record. Otherwise the body itself
        // is.
        if (Values.ItemType(type) is not { } itemType)
            return Read(type, body is { Settings: [], Children: [var only] } && Kind(type, only.Tag) is not null ? only : body);

        var items = new ArrayList();
        // An item that fails is reported at its own line and left out, so the list comes out
        // shorter but the rest of it stands.
        foreach (var item in body.Children) item.Place.Guard(() => items.Add(Read(itemType, item)));
        return Values.Collect(type, items);
    }
}
