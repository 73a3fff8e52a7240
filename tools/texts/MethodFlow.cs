/*
 * Runs the instructions of a method on a model of the evaluation stack, in which each slot and
 * variable holds the places its text may come from instead of a value. Run goes through the body
 * in order and Follow applies each instruction to the shared state; Call does so for calls. Where
 * text moves into another place, Report hands the pair to the callback, and CodeTexts later
 * searches these pairs backwards from the parameters that take keys. Jumps leave a copy of the
 * state at their target, which Run joins in on getting there. The body must have its macros
 * simplified first, as Follow knows only the long forms, and an instance serves for one Run.
 */
using Mono.Cecil;
using Mono.Cecil.Cil;

namespace Tessaroon.Tools;

/// <summary>Follows the texts through the code of one method, from each place to the next.</summary>
/// <remarks>
/// A place is a parameter, a variable, a field, a method for what it returns, or an instruction: a literal, or what makes an array, list or
/// lambda. These are one with what they hold. The compiler jumps back only with an empty stack, so one pass from the first instruction to
/// the last is enough.
/// </remarks>
internal sealed class MethodFlow(MethodDefinition method, Action<object, object> report)
{
    /// <summary>
    /// The joined states of the jumps to an instruction. Only jumps forward matter, since Run reads
    /// an entry when it passes the target.
    /// </summary>
    private readonly Dictionary<Instruction, State> arriving = [];
    private State state = new([], new object[]?[method.Body.Variables.Count]);

    /// <summary>
    /// The scope of a generic type is that of its definition, so a List of our own types still
    /// counts as the library's.
    /// </summary>
    public static bool IsOurs(MemberReference member) =>
        (member as TypeReference ?? member.DeclaringType).Scope.Name.StartsWith("Tessaroon.", StringComparison.Ordinal);

    public void Run()
    {
        // The runtime puts the exception on the stack before such a block starts, so Run pushes a
        // slot for it. Finally blocks start with an empty stack.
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

    /// <summary>An init accessor returns nothing with a mark on it.</summary>
    private static bool Returns(TypeReference type) =>
        (type is IModifierType marked ? marked.ElementType : type).MetadataType != MetadataType.Void;

    /// <summary>
    /// Parts are records and equal by value, so "Item1" of the same tuple is one place wherever it
    /// is written or read.
    /// </summary>
    private static object[]? PartOf(object[]? tuples, string name) =>
        tuples is null ? null : [.. tuples.Select(tuple => TuplePart.Of(tuple, name))];

    /// <summary>Where a method with "yield" leaves each of its values.</summary>
    private static FieldDefinition? Yielded(TypeReference type) =>
        type.Resolve().Fields.FirstOrDefault(field => field.Name == "<>2__current");

    /// <summary>
    /// Serves for both what is popped and what is pushed. An addition pops 2 and pushes 1; storing
    /// a number in an array pops 3: array, index and value.
    /// </summary>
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
                Push(instruction.Operand);
                break;
            case Code.Ldloc:
                // Pushes what the variable holds now, not the variable, so that one used again for
                // another text does not mix the two.
                state.Stack.Add(state.Locals[((VariableDefinition)instruction.Operand).Index]);
                break;
            case Code.Stloc:
                state.Locals[((VariableDefinition)instruction.Operand).Index] = Pop();
                break;
            case Code.Ldloca:
                var variable = (VariableDefinition)instruction.Operand;
                // Whoever gets the address can write through it unseen. So the variable becomes a
                // place itself: it takes over what it held, and later reads also find what is
                // written through the address.
                Report(state.Locals[variable.Index], variable);
                state.Locals[variable.Index] = [variable];
                Push(variable);
                break;
            case Code.Dup:
                state.Stack.Add(state.Stack[^1]);
                break;
            // One value is popped and the same text pushed, so the stack stays as it is. An
            // address stands for what lies there.
            case Code.Castclass or Code.Isinst or Code.Box or Code.Unbox_Any or Code.Ldobj or Code.Ldind_Ref:
                break;
            case Code.Ldftn:
                Report([((MethodReference)instruction.Operand).Resolve()], instruction);
                Push(instruction);
                break;
            case Code.Newarr:
                Pop();
                Push(instruction);
                break;
            case Code.Ldelem_Any or Code.Ldelem_Ref or Code.Ldelema:
                // Only the index goes. The array stays as the source of the element, as its
                // elements are not told apart.
                Pop();
                break;
            case Code.Stelem_Any or Code.Stelem_Ref:
                var element = Pop();
                Pop();
                Report(element, Pop());
                break;
            case Code.Stobj or Code.Stind_Ref:
                var stored = Pop();
                Report(stored, Pop());
                break;
            case Code.Ldfld or Code.Ldflda or Code.Ldsfld or Code.Ldsflda:
                var owner = instruction.OpCode.Code is Code.Ldfld or Code.Ldflda ? Pop() : null;
                var source = (FieldReference)instruction.Operand;
                // A field of ours is one place for all objects. One of a library is taken for part
                // of its owner, as with Item1 of a tuple.
                if (IsOurs(source)) Push(source.Resolve());
                else state.Stack.Add(PartOf(owner, source.Name));
                break;
            case Code.Stfld or Code.Stsfld:
                var value = Pop();
                if (instruction.OpCode.Code == Code.Stfld) Pop();
                var target = (FieldReference)instruction.Operand;
                if (value is not null && IsOurs(target)) Report(value, target.Resolve());
                break;
            case Code.Call or Code.Callvirt or Code.Newobj:
                Call(instruction, (MethodReference)instruction.Operand);
                break;
            case Code.Calli:
                var site = (CallSite)instruction.Operand;
                // The pointer to the function lies on top of the arguments, hence one more.
                Drop(site.Parameters.Count + 1);
                if (Returns(site.ReturnType)) Push(null);
                break;
            case Code.Ret:
                if (Returns(method.ReturnType)) Report(Pop(), method);
                break;
            default:
                // Results of other instructions are no text that can be followed, but they need
                // their slots, or all later pops would be off.
                if (instruction.OpCode.StackBehaviourPop == StackBehaviour.PopAll) state.Stack.Clear();
                else Drop(CountOf(instruction.OpCode.StackBehaviourPop));
                for (var left = CountOf(instruction.OpCode.StackBehaviourPush); left > 0; left--) Push(null);
                break;
        }

        // Comes after the effect on the stack, because a conditional jump has popped its condition
        // by the time it arrives.
        if (instruction.Operand is Instruction next) Arrive(next);
        foreach (var each in instruction.Operand as Instruction[] ?? []) Arrive(each);
    }

    private void Call(Instruction instruction, MethodReference called)
    {
        var isNew = instruction.OpCode.Code == Code.Newobj;
        var arguments = Drop(called.Parameters.Count);
        var self = called.HasThis && !isNew ? Pop() : null;
        object? result = null;
        // A delegate is made from a target and a function pointer. The pointer's instruction goes
        // on standing for it, so that Mix can find the lambda. Tested first, so that delegate
        // types of ours are caught too.
        if (isNew && arguments is [_, [Instruction { OpCode.Code: Code.Ldftn } lambda]])
        {
            result = lambda;
        }
        else if (IsOurs(called))
        {
            Enter(called.Resolve(), arguments);
            // A new object holds no text here, except that of a method with "yield": it stands for
            // the field with its current value.
            result = isNew ? Yielded(called.DeclaringType) : called.Resolve();
        }
        else if (called.Name == ".ctor" && called.DeclaringType.Name.StartsWith("ValueTuple`", StringComparison.Ordinal))
        {
            // A tuple is made either by newobj or by calling the constructor on a variable's
            // address, which is then self. For ("a", "b"), "a" goes to Item1 and "b" to Item2.
            foreach (var (index, argument) in arguments.Index()) Report(argument, PartOf(self ?? [instruction], $"Item{index + 1}"));
            result = instruction;
        }
        else if (called.IsGenericInstance || called.DeclaringType.IsGenericInstance)
        {
            // A library gives back the very text that it was given only by what is generic: lists, queries, "Func<string>".
            Mix(instruction, called, self, arguments);
            // Text declared as string, as from string.Join<T>, is put together and not followed.
            // The indexer of List<string> is declared to return T, so its text is.
            result = called.ReturnType.MetadataType == MetadataType.String ? null : instruction;
        }

        if (isNew || Returns(called.ReturnType)) Push(result);
    }

    private void Enter(MethodDefinition called, List<object[]?> arguments)
    {
        foreach (var (parameter, argument) in called.Parameters.Zip(arguments))
        {
            Report(argument, parameter);
            // The called method may write to a parameter passed by reference, so text also flows
            // back to the argument.
            if (parameter.ParameterType.IsByReference) Report([parameter], argument);
        }
    }

    /// <summary>What meets in the call of a list or a query may come out of it, stay in the list, or get to a lambda.</summary>
    private void Mix(Instruction call, MethodReference called, object[]? self, List<object[]?> arguments)
    {
        Report(self, call);
        foreach (var (parameter, argument) in called.Parameters.Zip(arguments))
        {
            Report(argument, call);
            var lambdas = (argument ?? []).OfType<Instruction>().Where(place => place.OpCode.Code == Code.Ldftn).ToList();
            var taken = lambdas.SelectMany(lambda => ((MethodReference)lambda.Operand).Resolve().Parameters).ToArray<object>();
            // In names.Select(name => ...) the list gets to the parameter of the lambda, and what
            // the lambda returns reaches the call through its ldftn.
            foreach (var other in arguments.Where(other => other != argument).Append(self)) Report(other, taken);
            // For list.Add("a") the literal stays in the list, and with dictionary.TryGetValue the
            // next line brings the contents to the out argument.
            if (lambdas.Count == 0) Report(argument, self);
            if (parameter.ParameterType.IsByReference) Report(self, argument);
        }
    }

    /// <summary>
    /// The copy is needed because the current state goes on changing after the jump.
    /// </summary>
    private void Arrive(Instruction target) =>
        arriving[target] = arriving.TryGetValue(target, out var other) ? other.With(state) : state.Copy();

    private void Report(object[]? places, object target)
    {
        foreach (var place in places ?? []) report(place, target);
    }

    /// <summary>
    /// Arguments typed as arrays of places come here and are taken apart; a single place goes to
    /// the overload above.
    /// </summary>
    private void Report(object[]? places, object[]? targets)
    {
        foreach (var target in targets ?? []) Report(places, target);
    }

    private void Push(object? place) => state.Stack.Add(place is null ? null : [place]);

    private object[]? Pop() => Drop(1)[0];

    /// <summary>
    /// The lowest slot comes first, so the arguments of a call are in the order of its parameters.
    /// </summary>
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

        /// <summary>
        /// Pairs the slots by position, which relies on both stacks being equally deep where paths
        /// meet, as valid code ensures.
        /// </summary>
        public State With(State other) =>
            new([.. Stack.Zip(other.Stack, Join)], [.. Locals.Zip(other.Locals, Join)]);

        /// <summary>
        /// For flag ? "a" : "b" the slot holds both literals afterwards. A side without text does
        /// not wipe out the other.
        /// </summary>
        private static object[]? Join(object[]? one, object[]? other) =>
            one is null || other is null || ReferenceEquals(one, other) ? one ?? other : [.. one.Union(other)];
    }
}
