using Mono.Cecil;
using Mono.Cecil.Cil;

namespace Tessaroon.Weaver;

/// <summary>Gives a method its slot, and the beginning <c>if (slot is { } bridge) return bridge.Entry(this, arguments);</c>.</summary>
/// <remarks>A call by address needs no delegate class for each signature, which the game would have to load by the thousand.</remarks>
internal sealed class MethodWeaver
{
    private readonly TypeDefinition bridge;
    private readonly FieldDefinition entry;
    private readonly MethodReference keepAlive;

    public MethodWeaver(ModuleDefinition module)
    {
        bridge = module.GetType("Tessaroon.Client.Bridge");
        entry = bridge.Fields.Single(field => field.Name == "Entry");
        var types = module.TypeSystem;
        keepAlive = new("KeepAlive", types.Void, new("System", "GC", module, types.CoreLibrary)) { Parameters = { new(types.Object) } };
    }

    public void AddSlot(MethodDefinition method, string name)
    {
        var slot = new FieldDefinition(name, FieldAttributes.Private | FieldAttributes.Static, bridge);
        method.DeclaringType.Fields.Add(slot);

        var ownBody = FirstOwnInstruction(method);
        var code = method.Body.GetILProcessor();
        foreach (var instruction in Beginning(method, slot, ownBody)) code.InsertBefore(ownBody, instruction);
    }

    /// <summary>A constructor first runs its field initialisers and the constructor that it builds on.</summary>
    private static Instruction FirstOwnInstruction(MethodDefinition method)
    {
        var owner = method.DeclaringType;
        if (!method.IsConstructor || owner.IsValueType) return method.Body.Instructions[0];
        return method.Body.Instructions.First(each => each.OpCode == OpCodes.Call
            && each.Operand is MethodReference { Name: ".ctor", DeclaringType.FullName: var called }
            && (called == owner.FullName || called == owner.BaseType.FullName)).Next;
    }

    private static CallSite SignatureOf(MethodDefinition method)
    {
        var site = new CallSite(method.ReturnType);
        var owner = method.DeclaringType;
        if (method.HasThis) site.Parameters.Add(new(owner.IsValueType ? new ByReferenceType(owner) : owner));
        foreach (var parameter in method.Parameters) site.Parameters.Add(new(parameter.ParameterType));
        return site;
    }

    private IEnumerable<Instruction> Beginning(MethodDefinition method, FieldDefinition slot, Instruction ownBody)
    {
        // The slot is read once, so another thread may empty it at any moment.
        var filling = new VariableDefinition(bridge);
        method.Body.Variables.Add(filling);
        yield return Instruction.Create(OpCodes.Ldsfld, slot);
        yield return Instruction.Create(OpCodes.Dup);
        yield return Instruction.Create(OpCodes.Stloc, filling);
        yield return Instruction.Create(OpCodes.Brfalse, ownBody);

        if (method.HasThis) yield return Instruction.Create(OpCodes.Ldarg_0);
        foreach (var parameter in method.Parameters) yield return Instruction.Create(OpCodes.Ldarg, parameter);
        yield return Instruction.Create(OpCodes.Ldloc, filling);
        yield return Instruction.Create(OpCodes.Ldfld, entry);
        yield return Instruction.Create(OpCodes.Calli, SignatureOf(method));

        // Only the bridge keeps the code behind the address from being unloaded.
        yield return Instruction.Create(OpCodes.Ldloc, filling);
        yield return Instruction.Create(OpCodes.Call, keepAlive);
        yield return Instruction.Create(OpCodes.Ret);
    }
}
