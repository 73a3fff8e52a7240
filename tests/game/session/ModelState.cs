using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Tessaroon.Game.Tests;

/// <summary>Reads all that the game's models hold, field by field, without knowing any of them.</summary>
internal static class ModelState
{
    private const BindingFlags Own = BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
    private const int Deepest = 6;

    /// <summary>The client's types whose files lie among the features, the handlers and the player's own data.</summary>
    public static IReadOnlyList<Type> Types { get; } = FindTypes("game", "handlers", "player");

    /// <summary>Every value in the singletons and static fields of these types, as "path = value", and the size of each collection.</summary>
    public static List<string> Read(IReadOnlyCollection<Type> types)
    {
        List<string> lines = [];
        var models = Singletons.FindAll<object>().ToHashSet(ReferenceEqualityComparer.Instance);
        foreach (var model in models.Where(model => types.Contains(model!.GetType()))) ReadFields(NameOf(model!.GetType()), model, 0);
        foreach (var type in types.Where(type => !type.ContainsGenericParameters && !type.IsEnum))
        {
            foreach (var field in type.GetFields(Own | BindingFlags.Static).Where(field => !field.IsLiteral))
            {
                ReadValue($"{NameOf(type)}.{NameOf(field)}", field.GetValue(null), 0);
            }
        }

        return lines;

        void ReadFields(string path, object owner, int depth)
        {
            foreach (var field in FieldsOf(owner.GetType())) ReadValue($"{path}.{NameOf(field)}", field.GetValue(owner), depth + 1);
        }

        void ReadValue(string path, object? value, int depth)
        {
            // Fractions are times of the frame clock, and what stands on the stage belongs to views.
            if (depth > Deepest || value is null or float or double or Delegate or MemberInfo or IOwner or Sprite) return;
            if (models.Contains(value)) return;

            // Forgets by itself, whenever the memory is next cleaned up.
            if (value.GetType().Name == typeof(ConditionalWeakTable<,>).Name) return;
            if (value is string or Enum or DateTime or TimeSpan || value.GetType().IsPrimitive)
            {
                if (value is not ("" or false or 0 or 0L)) lines.Add($"{path} = {value}");
            }
            else if (value is IEnumerable items && !IsOurs(value.GetType()))
            {
                var count = 0;
                foreach (var item in items)
                {
                    ReadValue($"{path}[]", item, depth + 1);
                    count++;
                }

                if (count > 0) lines.Add($"{path} holds {count}");
            }
            else if (IsOurs(value.GetType()) || value.GetType().IsValueType)
            {
                ReadFields(path, value, depth);
            }
        }
    }

    /// <summary>The fields in which a single instance of this type can keep something.</summary>
    public static IEnumerable<string> Changeable(Type type) => FieldsOf(type)
        .Where(field => !field.FieldType.IsSubclassOf(typeof(Delegate)) && !field.FieldType.IsAssignableTo(typeof(IOwner)))
        .Where(field => !field.IsInitOnly || !(field.FieldType.IsValueType || field.FieldType == typeof(string)))
        .Select(NameOf);

    public static string NameOf(Type type) => type.DeclaringType is { } outer ? $"{NameOf(outer)}.{type.Name}" : type.Name;

    private static bool IsOurs(Type type) => type.Assembly.FullName!.StartsWith("Tessaroon.", StringComparison.Ordinal);

    private static IEnumerable<FieldInfo> FieldsOf(Type? type)
    {
        for (; type is not null && type.Assembly != typeof(Component).Assembly && type.Name != "Singleton`1"; type = type.BaseType)
        {
            foreach (var field in type.GetFields(Own | BindingFlags.Instance)) yield return field;
        }
    }

    private static string NameOf(FieldInfo field) => field.Name.TrimStart('<').Split('>')[0];

    private static List<Type> FindTypes(params string[] folders)
    {
        var client = Path.Combine(ContentFolders.Repository!, "client");
        var names = folders
            .SelectMany(folder => Directory.GetFiles(Path.Combine(client, folder), "*.cs", SearchOption.AllDirectories))
            .Select(file => Path.GetFileName(file).Split('.')[0])
            .ToHashSet();
        var written = typeof(Shell).Assembly.GetTypes().Where(type => !type.FullName!.Contains('<'));
        return [.. written.Where(type => names.Contains(NameOf(type).Split('.', '`')[0]))];
    }
}
