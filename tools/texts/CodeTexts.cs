using System.Reflection;
using System.Text;
using Mono.Cecil;
using Mono.Cecil.Cil;
using Mono.Cecil.Rocks;
using Tessaroon.Client;
using Tessaroon.Server;

namespace Tessaroon.Tools;

/// <summary>Finds the text keys in compiled code: each literal that can get to where texts are looked up or a request is refused.</summary>
/// <remarks>It learns by itself which parameters, fields and properties hold keys, so nothing has to be marked.</remarks>
public sealed class CodeTexts
{
    /// <summary>For each place of <see cref="MethodFlow"/> those from which it gets its text.</summary>
    private readonly Dictionary<object, List<object>> sources = new(ReferenceEqualityComparer.Instance);

    private readonly Dictionary<object, MethodDefinition> literals = new(ReferenceEqualityComparer.Instance);

    private CodeTexts(IEnumerable<MethodDefinition> methods)
    {
        foreach (var method in methods)
        {
            if (method.HasBody) ReadBody(method);
            if (method.IsVirtual && method.GetBaseMethod() is var overridden && overridden != method) Tie(overridden, method);
        }
    }

    /// <summary>Each key with the method in which it stands.</summary>
    public static List<(string Key, string Method)> In(params IEnumerable<Assembly> assemblies)
    {
        using var resolver = new DefaultAssemblyResolver();
        resolver.AddSearchDirectory(AppContext.BaseDirectory);
        var methods = assemblies.Select(assembly => resolver.Resolve(AssemblyNameReference.Parse(assembly.FullName)))
            .SelectMany(assembly => assembly.MainModule.GetTypes()).SelectMany(type => type.Methods).ToList();
        var literals = new CodeTexts(methods).Reaching(methods.Where(TakesKey).Select(method => method.Parameters[0]));
        return [.. literals.Where(literal => IsKey(literal.Key))];
    }

    private static bool TakesKey(MethodDefinition method) =>
        method.DeclaringType.FullName == typeof(LanguageManager).FullName && method.Name == nameof(LanguageManager.GetLanguageText)
        || method.DeclaringType.FullName == typeof(Refusal).FullName && method.IsConstructor;

    /// <summary>The developers' console hands in finished texts, which are Chinese.</summary>
    private static bool IsKey(string text) => text.Length > 0 && Ascii.IsValid(text);

    private void ReadBody(MethodDefinition method)
    {
        method.Body.SimplifyMacros();
        new MethodFlow(method, (from, to) =>
        {
            if (from is Instruction) literals[from] = method;
            Add(from, to);
        }).Run();
    }

    /// <summary>Whoever calls the overridden method may get to the other.</summary>
    private void Tie(MethodDefinition overridden, MethodDefinition method)
    {
        Add(method, overridden);
        foreach (var (given, taken) in overridden.Parameters.Zip(method.Parameters)) Add(given, taken);
    }

    private void Add(object from, object to)
    {
        sources.TryAdd(to, []);
        sources[to].Add(from);
    }

    private IEnumerable<(string Key, string Method)> Reaching(IEnumerable<object> targets)
    {
        var seen = new HashSet<object>(targets, ReferenceEqualityComparer.Instance);
        var open = new Queue<object>(seen);
        while (open.TryDequeue(out var place))
        {
            if (place is Instruction literal)
            {
                var method = literals[literal];
                yield return ((string)literal.Operand, $"{method.DeclaringType.FullName}.{method.Name}");
            }

            foreach (var source in sources.GetValueOrDefault(place) ?? [])
            {
                if (seen.Add(source)) open.Enqueue(source);
            }
        }
    }
}
