using System.Reflection;
using System.Text;
using Mono.Cecil;
using Mono.Cecil.Cil;
using Mono.Cecil.Rocks;

namespace Tessaroon.Tools;

/// <summary>Finds the text keys in compiled code: each literal that can get to where texts are looked up or a request is refused.</summary>
/// <remarks>It learns by itself which parameters, fields and properties hold keys, so nothing has to be marked.</remarks>
public sealed class CodeTexts
{
    /// <summary>For each place of <see cref="MethodFlow"/> those from which it gets its text.</summary>
    private readonly Dictionary<object, List<object>> sources = [];

    private readonly Dictionary<object, (string Key, string Where)> literals = [];

    private CodeTexts(IEnumerable<TypeDefinition> types)
    {
        foreach (var type in types)
        {
            ReadMarks(type, type.FullName);
            foreach (var method in type.Methods)
            {
                ReadMarks(method, NameOf(method));
                if (method.HasBody) ReadBody(method);
                foreach (var asked in AnsweredBy(method)) Tie(asked, method);
            }
        }
    }

    /// <summary>Each key with the method in which it stands, or with the class or method that bears it in a mark.</summary>
    public static List<(string Key, string Where)> In(params IEnumerable<Assembly> assemblies)
    {
        using var resolver = new DefaultAssemblyResolver();
        resolver.AddSearchDirectory(AppContext.BaseDirectory);
        var types = assemblies.Select(assembly => resolver.Resolve(AssemblyNameReference.Parse(assembly.FullName)))
            .SelectMany(assembly => assembly.MainModule.GetTypes()).ToList();
        var taking = types.SelectMany(type => type.Methods).Where(TakesKey).Select(method => method.Parameters[0]);
        return [.. new CodeTexts(types).Reaching(taking).Where(literal => IsKey(literal.Key))];
    }

    private static bool TakesKey(MethodDefinition method) =>
        $"{method.DeclaringType.Name}.{method.Name}" is "LanguageManager.GetLanguageText" or "Locale.Text" or "Refusal..ctor";

    /// <summary>The methods of a base class or of interfaces that lead to this one.</summary>
    private static IEnumerable<MethodDefinition> AnsweredBy(MethodDefinition method)
    {
        if (!method.IsVirtual) return [];
        var interfaces = method.DeclaringType.Interfaces.Select(each => each.InterfaceType).Where(MethodFlow.IsOurs);
        return interfaces.SelectMany(each => each.Resolve().Methods).Where(asked => asked.Name == method.Name)
            .Append(method.GetBaseMethod()).Where(asked => asked != method);
    }

    private static string NameOf(MethodDefinition method) => $"{method.DeclaringType.FullName}.{method.Name}";

    /// <summary>The developers' console hands in finished texts, which are Chinese.</summary>
    private static bool IsKey(string text) => text.Length > 0 && Ascii.IsValid(text);

    private void ReadBody(MethodDefinition method)
    {
        method.Body.SimplifyMacros();
        new MethodFlow(method, (from, to) =>
        {
            if (from is Instruction { OpCode.Code: Code.Ldstr, Operand: string text }) literals[from] = (text, NameOf(method));
            Add(from, to);
        }).Run();
    }

    private void ReadMarks(Mono.Cecil.ICustomAttributeProvider bearer, string where)
    {
        foreach (var mark in bearer.CustomAttributes.Where(mark => MethodFlow.IsOurs(mark.AttributeType)))
        {
            foreach (var (parameter, argument) in mark.Constructor.Resolve().Parameters.Zip(mark.ConstructorArguments))
            {
                if (argument.Value is not string text) continue;
                var literal = new object();
                literals[literal] = (text, where);
                Add(literal, parameter);
            }
        }
    }

    private void Tie(MethodDefinition asked, MethodDefinition method)
    {
        Add(method, asked);
        foreach (var (given, taken) in asked.Parameters.Zip(method.Parameters)) Add(given, taken);
    }

    private void Add(object from, object to)
    {
        sources.TryAdd(to, []);
        sources[to].Add(from);
    }

    private IEnumerable<(string Key, string Where)> Reaching(IEnumerable<object> targets)
    {
        var seen = new HashSet<object>(targets);
        var open = new Queue<object>(seen);
        while (open.TryDequeue(out var place))
        {
            if (literals.TryGetValue(place, out var literal)) yield return literal;
            foreach (var source in SourcesOf(place))
            {
                if (seen.Add(source)) open.Enqueue(source);
            }
        }
    }

    /// <summary>A part of a tuple may also come from the same part of another tuple.</summary>
    private IEnumerable<object> SourcesOf(object place)
    {
        IEnumerable<object> known = sources.GetValueOrDefault(place, []);
        return place is TuplePart(var tuple, var name) ? known.Concat(SourcesOf(tuple).Select(other => TuplePart.Of(other, name))) : known;
    }
}
