/*
 * Builds two compiled delegates for one component class: Create makes an empty instance, and Fill
 * assigns the copied members of one instance to another. Of keeps the copiers in a table shared by
 * the process, since compiling the expression trees is slow. The two steps are separate because
 * TreeCopy creates the components of a whole tree before it fills one, so that Fill can find the
 * twin of a component that comes later.
 */
using System.Collections.Concurrent;
using System.Linq.Expressions;

namespace Tessaroon.Engine;

/// <summary>Makes and fills components of one class, by code that is compiled for it once.</summary>
internal sealed class ComponentCopier
{
    private static readonly ConcurrentDictionary<Type, ComponentCopier> Known = [];

    private ComponentCopier(Type type)
    {
        if (type.GetConstructor([]) is not { } constructor)
            throw new InvalidOperationException($"{type.Name} cannot be copied: it needs a public constructor without parameters");
        Create = Expression.Lambda<Func<Component>>(Expression.New(constructor)).Compile();

        var original = Expression.Parameter(typeof(Component));
        var copy = Expression.Parameter(typeof(Component));
        var (from, to) = (Expression.Variable(type), Expression.Variable(type));
        var tree = Expression.Parameter(typeof(TreeCopy));
        List<Expression> steps =
            [Expression.Assign(from, Expression.Convert(original, type)), Expression.Assign(to, Expression.Convert(copy, type))];
        foreach (var member in Member.Of(type).Where(member => member.IsCopied))
        {
            Expression value = Expression.MakeMemberAccess(from, member.Info);
            var carried = Expression.Call(tree, nameof(TreeCopy.Carry), [], Expression.Convert(value, typeof(object)));
            // Where the declared type cannot lead into the tree, the member is assigned directly
            // and the Carry call built above is dropped. Otherwise Carry returns an object, which
            // has to be cast back to the member's type.
            if (!TreeCopy.IsShared(member.Type)) value = Expression.Convert(carried, member.Type);
            steps.Add(Expression.Assign(Expression.MakeMemberAccess(to, member.Info), value));
        }

        var body = Expression.Block([from, to], steps);
        Fill = Expression.Lambda<Action<Component, Component, TreeCopy>>(body, original, copy, tree).Compile();
    }

    public Func<Component> Create { get; }

    /// <summary>From the first to the second.</summary>
    public Action<Component, Component, TreeCopy> Fill { get; }

    public static ComponentCopier Of(Type type) => Known.GetOrAdd(type, static each => new(each));
}
