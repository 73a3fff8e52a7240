using Mono.Cecil;

namespace Tessaroon.Tools;

/// <summary>Follows the calls through a compiled assembly from where it is entered, and so learns which of its classes are used.</summary>
/// <remarks>It goes by methods: a class that only an uncalled method names is not used.</remarks>
/// <param name="words">The words of the templates, which may name methods too.</param>
public sealed class CallWalk(ModuleDefinition module, IEnumerable<string> words)
{
    private readonly HashSet<string> names = new(words.Concat(TextsIn(module)), StringComparer.OrdinalIgnoreCase);
    private readonly Dictionary<TypeDefinition, string> users = [];
    private readonly Dictionary<MethodDefinition, string> callers = [];
    private readonly Queue<MethodDefinition> waiting = [];

    /// <summary>What was first seen using a class; null for one that nothing uses.</summary>
    public string? UserOf(TypeDefinition type) => users.GetValueOrDefault(type);

    /// <summary>What was first seen calling a method; null for one that nothing calls.</summary>
    public string? CallerOf(MethodDefinition method) => callers.GetValueOrDefault(method);

    /// <summary>Follows all that another assembly calls.</summary>
    public void EnterFrom(ModuleDefinition caller)
    {
        foreach (var method in caller.GetTypes().SelectMany(type => type.Methods)) Read(method);
        ReadOn();
    }

    public void EnterAt(TypeDefinition type, string user)
    {
        Use(type, user);
        ReadOn();
    }

    public void EnterAt(MethodDefinition method, string user)
    {
        Call(method, user);
        ReadOn();
    }

    private static string NameOf(MethodDefinition method)
    {
        var owner = method.DeclaringType;
        while (owner.DeclaringType is { } outer) owner = outer;
        return $"{owner.Name}.{method.Name}";
    }

    /// <summary>All texts in code and marks.</summary>
    private static IEnumerable<string> TextsIn(ModuleDefinition module)
    {
        var types = module.GetTypes().ToList();
        var inMarks = types.SelectMany(type => type.CustomAttributes).SelectMany(mark => mark.Properties);
        var inCode = types.SelectMany(type => type.Methods).Where(method => method.HasBody).SelectMany(method => method.Body.Instructions);
        return inMarks.Select(each => each.Argument.Value).Concat(inCode.Select(each => each.Operand)).OfType<string>();
    }

    private void ReadOn()
    {
        while (waiting.TryDequeue(out var method)) Read(method);
    }

    private void Use(TypeReference? type, string user)
    {
        foreach (var argument in (type as GenericInstanceType)?.GenericArguments ?? []) Use(argument, user);
        if (type is TypeSpecification { ElementType: var plain }) Use(plain, user);
        else if (DefinitionOf(type) is { } found && users.TryAdd(found, user)) Enter(found, user);
    }

    private void Enter(TypeDefinition found, string user)
    {
        Use(found.DeclaringType, user);
        Use(found.BaseType, found.Name);
        foreach (var part in found.Interfaces) Use(part.InterfaceType, found.Name);
        foreach (var mark in found.CustomAttributes) Use(mark.AttributeType, found.Name);
        foreach (var field in found.Fields) Use(field.FieldType, found.Name);

        foreach (var method in found.Methods)
            if (IsOpen(method)) Call(method, found.Name);
    }

    /// <summary>Whether a method can be called by somebody who does not refer to it.</summary>
    private bool IsOpen(MethodDefinition method)
    {
        // By those who know only the base, by "new T()" and templates, and by whoever looks for a mark.
        if (method.IsVirtual || method is { IsConstructor: true, HasParameters: false } || TypeSearch.Bears(method)) return true;

        // By name, as templates, clips and the SDK do with components, and a door's mark with the class that bears it. Templates
        // also know values by name, such as a colour.
        var owner = method.DeclaringType;
        if (!TypeSearch.Bears(owner) && !TypeSearch.IsComponent(owner) && !(method.IsStatic && method.ReturnType == owner)) return false;
        return names.Contains(method.IsGetter || method.IsSetter ? method.Name[4..] : method.Name);
    }

    private void Call(MethodDefinition method, string user)
    {
        if (callers.TryAdd(method, user)) waiting.Enqueue(method);
    }

    private void Read(MethodDefinition method)
    {
        var user = NameOf(method);
        Use(method.ReturnType, user);
        foreach (var parameter in method.Parameters) Use(parameter.ParameterType, user);
        if (!method.HasBody) return;

        foreach (var variable in method.Body.Variables) Use(variable.VariableType, user);
        foreach (var instruction in method.Body.Instructions)
        {
            if (instruction.Operand is TypeReference type) Use(type, user);
            if (instruction.Operand is not MemberReference { DeclaringType: { } owner } member) continue;
            Use(owner, user);
            if (member is MethodReference target) Follow(target, user);
        }

        foreach (var family in TypeSearch.In(method).Select(DefinitionOf).OfType<TypeDefinition>())
            foreach (var found in TypeSearch.Finds(family, module)) Use(found, user);
    }

    private void Follow(MethodReference target, string user)
    {
        foreach (var argument in (target as GenericInstanceMethod)?.GenericArguments ?? [])
        {
            Use(argument, user);
            if (target is { Name: "Serialize", DeclaringType.Name: "JsonSerializer" }) ReadAll(DefinitionOf(argument), user);
        }

        if (DefinitionOf(target.DeclaringType) is not null && target.Resolve() is { } found) Call(found, user);
    }

    private void ReadAll(TypeDefinition? written, string user)
    {
        foreach (var method in written?.Methods.Where(method => method.IsGetter) ?? []) Call(method, user);
    }

    /// <summary>Null for a class of another assembly, and for the "T" of generic code.</summary>
    private TypeDefinition? DefinitionOf(TypeReference? type)
    {
        var plain = type?.GetElementType();
        if (plain is null or GenericParameter) return null;
        return plain.Scope == module || plain.Scope.Name == module.Assembly.Name.Name ? module.GetType(plain.FullName) : null;
    }
}
