using System.Linq.Expressions;
using System.Reflection;

namespace Tessaroon.Engine;

/// <summary>The keys of one field: a number, a pair, a colour, or a flag, integer or text, which jump.</summary>
public sealed class ClipTrack : INamesThings
{
    private object? parsed;

    /// <summary>From the player's object; empty for that object itself.</summary>
    public string Path { get; init; } = "";

    /// <summary>
    /// "Active", "Alpha" (of the group, else the graphic), a member of the transform ("Scale") or of a component ("Image.Colour").
    /// </summary>
    public string Field { get; init; } = "";

    /// <summary>As in "0: 1 1, 0.3: 1.2 0.9 OutBack".</summary>
    /// <exception cref="FormatException">A key has no time, or the times fall.</exception>
    public string Keys
    {
        get;
        init
        {
            field = value;
            End = new Keyed<string>(KeyText.Read(value, text => text)).End;
        }
    } = "";

    internal float End { get; private init; }

    void INamesThings.CheckNames(SceneObject owner) => Bind(owner);

    /// <summary>Finds the field below an object and answers what writes its value at a time.</summary>
    /// <exception cref="FormatException">There is no such field, or the keys do not fit it.</exception>
    internal Action<float> Bind(SceneObject root)
    {
        var target = (Path == "" ? root : root.Find(Path)) ?? throw new FormatException($"There is no object '{Path}'");
        return Field.Split('.') switch
        {
            ["Alpha"] when target.Get<CanvasGroup>() is { } group => Bind(group, nameof(group.Alpha)),
            ["Alpha"] when target.Graphic is { } graphic =>
                Drive(graphic, alpha => graphic.Colour = graphic.Colour.WithAlpha(alpha), Numbers.One, float.Lerp),
            ["Active"] => Bind(target, nameof(target.Active)),
            [var member] => Bind(target.Transform, member),
            [var kind, var member] when Find(target, kind) is { } component => Bind(component, member),
            _ => throw new FormatException($"{target} has no '{Field}'"),
        };
    }

    private static Component? Find(SceneObject target, string kind)
    {
        foreach (var component in target.Components)
        {
            for (var type = component.GetType(); type is not null; type = type.BaseType)
                if (type.Name == kind) return component;
        }
        return null;
    }

    private static Action<T> Setter<T>(object target, MemberInfo member)
    {
        if (member is PropertyInfo property) return property.SetMethod!.CreateDelegate<Action<T>>(target);
        var write = FieldWriters<T>.Of((FieldInfo)member);
        return value => write(target, value);
    }

    private static bool Flag(string text) =>
        bool.TryParse(text, out var flag) ? flag : throw new FormatException($"'{text}' is neither true nor false");

    private Action<float> Bind(IOwner target, string name)
    {
        var (member, type) = target.GetType().GetMember(name, BindingFlags.Instance | BindingFlags.Public) switch
        {
            [PropertyInfo { SetMethod.IsPublic: true } property, ..] => ((MemberInfo)property, property.PropertyType),
            [FieldInfo { IsInitOnly: false } field, ..] => (field, field.FieldType),
            _ => throw new FormatException($"{target} has no '{name}' to write"),
        };

        if (type == typeof(float)) return Drive(target, Setter<float>(target, member), Numbers.One, float.Lerp);
        if (type == typeof(Vector2)) return Drive(target, Setter<Vector2>(target, member), Numbers.Pair, Vector2.Lerp);
        if (type == typeof(Colour)) return Drive(target, Setter<Colour>(target, member), Colour.Parse, Colour.Lerp);
        if (type == typeof(bool)) return Drive(target, Setter<bool>(target, member), Flag);
        if (type == typeof(int)) return Drive(target, Setter<int>(target, member), text => (int)Numbers.One(text));
        if (type == typeof(string)) return Drive(target, Setter<string>(target, member), text => text);
        throw new FormatException($"'{Field}' is a {type.Name}, which no clip can change");
    }

    private Action<float> Drive<T>(IOwner target, Action<T> write, Func<string, T> read, Func<T, T, float, T>? mix = null)
    {
        if (parsed is not Keyed<T> keys) parsed = keys = new(KeyText.Read(Keys, read));
        return time =>
        {
            var (from, to, share) = keys.Around(time);
            if (!target.IsDestroyed) write(mix is null ? from : mix(from, to, share));
        };
    }

    /// <summary>Compiled once for each field, because writing through reflection would box a value in every frame.</summary>
    private static class FieldWriters<T>
    {
        private static readonly Dictionary<FieldInfo, Action<object, T>> Known = [];

        public static Action<object, T> Of(FieldInfo field)
        {
            if (Known.TryGetValue(field, out var known)) return known;
            var target = Expression.Parameter(typeof(object));
            var value = Expression.Parameter(typeof(T));
            var assignment = Expression.Assign(Expression.Field(Expression.Convert(target, field.DeclaringType!), field), value);
            return Known[field] = Expression.Lambda<Action<object, T>>(assignment, target, value).Compile();
        }
    }
}
