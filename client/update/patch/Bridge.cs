using System.Reflection;

namespace Tessaroon.Client;

/// <summary>What a filled patch slot holds: one static method of the patch, which the game's method calls in place of its body.</summary>
public sealed class Bridge
{
    /// <summary>The woven beginning of the method calls this address with its own signature, so nothing is boxed.</summary>
    internal readonly nint Entry;

    /// <exception cref="PatchException">The signatures differ. The call itself checks nothing.</exception>
    public Bridge(MethodBase replaced, MethodInfo method)
    {
        if (!Fits(replaced, method))
        {
            var wanted = $"{replaced.DeclaringType!.Name}.{replaced.Name} {SlotNames.KeyOf(replaced)}";
            throw new PatchException($"{method.DeclaringType!.Name}.{method.Name} does not fit the slot of {wanted}");
        }

        Method = method;
        Entry = method.MethodHandle.GetFunctionPointer();
    }

    /// <summary>Holding it keeps the patch's code from being unloaded.</summary>
    public MethodInfo Method { get; }

    /// <summary>What a method of the game hands to its bridge: the object first, unless it is static.</summary>
    internal static Type[] ParametersOf(MethodBase replaced)
    {
        var owner = replaced.DeclaringType!;
        var self = owner.IsValueType ? owner.MakeByRefType() : owner;
        var parameters = replaced.GetParameters().Select(parameter => parameter.ParameterType);
        return replaced.IsStatic ? [.. parameters] : [self, .. parameters];
    }

    private static bool Fits(MethodBase replaced, MethodInfo method)
    {
        var given = ParametersOf(replaced);
        var taken = method.GetParameters();
        return method is { IsStatic: true, IsGenericMethod: false, DeclaringType.IsGenericType: false }
            && taken.Length == given.Length
            && given.Zip(taken).All(pair => Passes(pair.First, pair.Second.ParameterType))
            && Passes(method.ReturnType, SlotNames.ReturnTypeOf(replaced));
    }

    /// <summary>An object may be taken as one of its base classes, which also serves for classes that the patch cannot name.</summary>
    private static bool Passes(Type given, Type taken) =>
        given == taken || (given is { IsValueType: false, IsByRef: false, IsPointer: false } && given.IsAssignableTo(taken));
}
