using System.Reflection;
using System.Reflection.Emit;
using Tessaroon.Client;

namespace hpx;

/// <summary>A filled slot. A patch that declares a static field of this class under the slot's name can call the game's own body.</summary>
public sealed class Hotfix(FieldInfo slot, MethodBase replaced, Bridge filling)
{
    private DynamicMethod? ownBody;

    public FieldInfo field => slot;
    [Uncalled] public MethodBase method => replaced;
    public Bridge bridge => filling;

    /// <summary>Runs the game's own body. Meanwhile the slot is empty for all callers, also for nested ones and other threads.</summary>
    /// <param name="arguments">As the patch's method got them, the object first. Those passed by reference are written back.</param>
    [Uncalled]
    public object? Invoke(params object?[] arguments)
    {
        var held = slot.GetValue(null);
        slot.SetValue(null, null);
        try
        {
            return (ownBody ??= MakeCaller()).Invoke(null, BindingFlags.DoNotWrapExceptions, null, arguments, null);
        }
        finally
        {
            slot.SetValue(null, held);
        }
    }

    /// <summary>Reflection would call the override of a derived class, whose call to its base may be what has led to the patch.</summary>
    private DynamicMethod MakeCaller()
    {
        var parameters = Bridge.ParametersOf(replaced);
        var caller = new DynamicMethod(replaced.Name, SlotNames.ReturnTypeOf(replaced), parameters, replaced.Module, skipVisibility: true);
        var code = caller.GetILGenerator();
        for (short index = 0; index < parameters.Length; index++) code.Emit(OpCodes.Ldarg, index);
        if (replaced is MethodInfo ordinary) code.Emit(OpCodes.Call, ordinary);
        else code.Emit(OpCodes.Call, (ConstructorInfo)replaced);
        code.Emit(OpCodes.Ret);
        return caller;
    }
}
