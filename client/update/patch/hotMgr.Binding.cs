using System.Reflection;

namespace Tessaroon.Client;

// From the marks on the patch's methods to the slots of the game's.
public static partial class hotMgr
{
    /// <summary>The slots that the patch's marks have filled.</summary>
    private static readonly HashSet<FieldInfo> Fields = [];

    public static Type? GetTypeByName(string fullName)
    {
        var type = (appdomain ?? new()).GetType(fullName);
        if (type is null) EngineLog.Error($"[hotMgr] there is no class {fullName}");
        return type;
    }

    /// <exception cref="PatchException">A method does not fit its slot. No slot has been filled then.</exception>
    private static void AutoReplace(IEnumerable<Type> types)
    {
        var bindings = types.Where(IsForThisPlatform).SelectMany(BindingsOf).ToList();
        foreach (var binding in bindings)
        {
            binding.field.SetValue(null, binding.bridge);
            Fields.Add(binding.field);
            AutoSetFieldMethodValue(binding);
        }
    }

    private static IEnumerable<hpx.Hotfix> BindingsOf(Type type)
    {
        var usualTarget = GetReplaceType(type);
        foreach (var method in type.GetMethods(bindingFlags).Where(method => method.IsStatic && IsForThisPlatform(method)))
        {
            if (GetReplaceFunction(method) is not var (named, slotName)) continue;
            var target = named is null ? usualTarget : ClassOf(named);
            if (target is null) continue;
            slotName = string.IsNullOrEmpty(slotName) ? SlotNames.Prefix + method.Name : slotName;
            if (FindStaticField(target, slotName) is not { } slot)
            {
                EngineLog.Warning($"[hotMgr] {target.Name} has no slot {slotName}");
                continue;
            }

            var replaced = MethodOf(slot);
            yield return new(slot, replaced, new Bridge(replaced, method));
        }
    }

    /// <summary>Hands the record to a field of the patch's class that is named like the slot.</summary>
    private static void AutoSetFieldMethodValue(hpx.Hotfix binding)
    {
        var field = binding.bridge.Method.DeclaringType!.GetField(binding.field.Name, bindingFlags);
        if (field is { IsStatic: true, IsInitOnly: false } && field.FieldType == typeof(hpx.Hotfix)) field.SetValue(null, binding);
    }

    private static FieldInfo? FindStaticField(Type type, string slotName) =>
        type.GetField(slotName, bindingFlags) is { IsStatic: true } field && field.FieldType == typeof(Bridge) ? field : null;

    private static MethodBase MethodOf(FieldInfo slot) =>
        slot.DeclaringType!.GetMembers(bindingFlags | BindingFlags.DeclaredOnly).OfType<MethodBase>()
            .First(method => method.Name != ConstructorInfo.TypeConstructorName && SlotNames.Of(method) == slot.Name);

    /// <summary>The arguments of each mark of that class.</summary>
    private static IEnumerable<object?[]> Marks(MemberInfo member, Type attribute) => member.GetCustomAttributesData()
        .Where(mark => mark.AttributeType.FullName == attribute.FullName)
        .Select(mark => mark.ConstructorArguments.Select(argument => argument.Value).ToArray());

    private static Type? GetReplaceType(Type type) =>
        Marks(type, typeof(hpx.ReplaceType)).FirstOrDefault() is [{ } named] ? ClassOf(named) : null;

    /// <returns>The class, or its name, and the slot, as far as the mark names them; null without a mark.</returns>
    private static (object? Class, string? Slot)? GetReplaceFunction(MethodInfo method) =>
        Marks(method, typeof(hpx.ReplaceFunction)).FirstOrDefault() switch
        {
            [] => (null, null),
            [string slot] when slot.StartsWith(SlotNames.Prefix, StringComparison.Ordinal) => (null, slot),
            [var named] => (named, null),
            [var named, var slot] => (named, slot as string),
            _ => null,
        };

    private static Type? ClassOf(object named) => named as Type ?? GetTypeByName($"{named}");

    private static List<string> GetPlatform(MemberInfo member) => [.. Marks(member, typeof(hpx.Platform)).Select(mark => $"{mark[0]}")];

    private static bool IsForThisPlatform(MemberInfo member) =>
        GetPlatform(member) is var named && (named is [] || named.Contains(GetCurrentPlatform(), StringComparer.OrdinalIgnoreCase));
}
