using Mono.Cecil;
using Mono.Cecil.Cil;

namespace Tessaroon.Tools;

/// <summary>Follows the texts through the code of one method, from each place to the next.</summary>
/// <remarks>
/// A place is a literal (its instruction), a parameter, a field, or a method for what it returns. The compiler jumps back only with an
/// empty stack, so one pass from the first instruction to the last is enough.
/// </remarks>
internal sealed class MethodFlow(MethodDefinition method, Action<object, object> report)
{
    private readonly Dictionary<Instruction, State> arriving = [];
    private State state = new([], new object[]?[method.Body.Variables.Count]);

    public void Run()
    {
        var catches = method.Body.ExceptionHandlers
            .Where(handler => handler.HandlerType is ExceptionHandlerType.Catch or ExceptionHandlerType.Filter)
            .SelectMany(handler => new[] { handler.HandlerStart, handler.FilterStart }).ToHashSet();
        var isReached = true;
        foreach (var instruction in method.Body.Instructions)
        {
            // What nothing before it leads to is the body of a loop.
            if (!isReached) state = new([], state.Locals);
            if (arriving.TryGetValue(instruction, out var other)) state = isReached ? state.With(other) : other;
            if (catches.Contains(instruction)) Push(null);
            Follow(instruction);
            isReached = instruction.OpCode.FlowControl is not (FlowControl.Branch or FlowControl.Return or FlowControl.Throw);
        }
    }

    private static bool IsText(TypeReference type) => type.MetadataType == MetadataType.String;

    /// <summary>An init accessor returns nothing with a mark on it.</summary>
    private static bool Returns(TypeReference type) =>
        (type is IModifierType marked ? marked.ElementType : type).MetadataType != MetadataType.Void;

    private static bool IsOurs(MemberReference member) =>
        member.DeclaringType.Scope.Name.StartsWith("Tessaroon.", StringComparison.Ordinal);

    private static int CountOf(StackBehaviour behaviour) => behaviour switch
    {
        StackBehaviour.Pop0 or StackBehaviour.Push0 => 0,
        StackBehaviour.Pop1_pop1 or StackBehaviour.Popi_pop1 or StackBehaviour.Popi_popi or StackBehaviour.Popi_popi8
            or StackBehaviour.Popi_popr4 or StackBehaviour.Popi_popr8 or StackBehaviour.Popref_pop1 or StackBehaviour.Popref_popi
            or StackBehaviour.Push1_push1 => 2,
        StackBehaviour.Popi_popi_popi or StackBehaviour.Popref_popi_popi or StackBehaviour.Popref_popi_popi8
            or StackBehaviour.Popref_popi_popr4 or StackBehaviour.Popref_popi_popr8 or StackBehaviour.Popref_popi_popref => 3,
        _ => 1,
    };

    private void Follow(Instruction instruction)
    {
        switch (instruction.OpCode.Code)
        {
            case Code.Ldstr:
                Push(instruction);
                break;
            case Code.Ldarg:
                Push(instruction.Operand is ParameterDefinition parameter && IsText(parameter.ParameterType) ? parameter : null);
                break;
            case Code.Ldloc:
                state.Stack.Add(state.Locals[((VariableDefinition)instruction.Operand).Index]);
                break;
            case Code.Stloc:
                state.Locals[((VariableDefinition)instruction.Operand).Index] = Pop();
                break;
            case Code.Dup:
                state.Stack.Add(state.Stack[^1]);
                break;
            case Code.Ldfld or Code.Ldsfld:
                if (instruction.OpCode.Code == Code.Ldfld) Pop();
                var source = (FieldReference)instruction.Operand;
                Push(IsText(source.FieldType) && IsOurs(source) ? source.Resolve() : null);
                break;
            case Code.Stfld or Code.Stsfld:
                var value = Pop();
                if (instruction.OpCode.Code == Code.Stfld) Pop();
                var target = (FieldReference)instruction.Operand;
                if (value is not null && IsOurs(target)) Report(value, target.Resolve());
                break;
            case Code.Call or Code.Callvirt or Code.Newobj:
                Call((MethodReference)instruction.Operand, isNew: instruction.OpCode.Code == Code.Newobj);
                break;
            case Code.Calli:
                var site = (CallSite)instruction.Operand;
                Drop(site.Parameters.Count + 1);
                if (Returns(site.ReturnType)) Push(null);
                break;
            case Code.Ret:
                if (Returns(method.ReturnType)) Report(Pop(), method);
                break;
            default:
                if (instruction.OpCode.StackBehaviourPop == StackBehaviour.PopAll) state.Stack.Clear();
                else Drop(CountOf(instruction.OpCode.StackBehaviourPop));
                for (var left = CountOf(instruction.OpCode.StackBehaviourPush); left > 0; left--) Push(null);
                break;
        }

        if (instruction.Operand is Instruction next) Arrive(next);
        foreach (var each in instruction.Operand as Instruction[] ?? []) Arrive(each);
    }

    private void Call(MethodReference called, bool isNew)
    {
        var arguments = Drop(called.Parameters.Count);
        if (called.HasThis && !isNew) Pop();
        var isOurs = IsOurs(called);
        if (isOurs && arguments.Exists(argument => argument is not null))
        {
            var parameters = called.Resolve().Parameters;
            foreach (var (index, argument) in arguments.Index()) Report(argument, parameters[index]);
        }

        if (isNew) Push(null);
        else if (Returns(called.ReturnType)) Push(isOurs && IsText(called.ReturnType) ? called.Resolve() : null);
    }

    private void Arrive(Instruction target) =>
        arriving[target] = arriving.TryGetValue(target, out var other) ? other.With(state) : state.Copy();

    private void Report(object[]? places, object target)
    {
        foreach (var place in places ?? []) report(place, target);
    }

    private void Push(object? place) => state.Stack.Add(place is null ? null : [place]);

    private object[]? Pop() => Drop(1)[0];

    private List<object[]?> Drop(int count)
    {
        var dropped = state.Stack[^count..];
        state.Stack.RemoveRange(state.Stack.Count - count, count);
        return dropped;
    }

    /// <summary>Where the text in each slot may come from; null for what is no text, or is put together.</summary>
    private sealed record State(List<object[]?> Stack, object[]?[] Locals)
    {
        public State Copy() => new([.. Stack], [.. Locals]);

        public State With(State other) =>
            new([.. Stack.Zip(other.Stack, Join)], [.. Locals.Zip(other.Locals, Join)]);

        private static object[]? Join(object[]? one, object[]? other) =>
            one is null || other is null || ReferenceEquals(one, other) ? one ?? other : [.. one.Union(other)];
    }
}
