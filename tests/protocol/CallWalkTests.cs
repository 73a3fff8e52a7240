using Mono.Cecil;
using Tessaroon.Engine;
using Tessaroon.Tools;

namespace Tessaroon.Protocol.Tests;

public sealed class CallWalkTests
{
    [Fact]
    public void A_class_is_used_if_the_calls_lead_to_it_whatever_else_names_it()
    {
        using var module = ModuleDefinition.ReadModule(typeof(CallWalkTests).Assembly.Location);
        var fixture = module.GetType(typeof(CallWalkTests).FullName).NestedTypes;
        var walk = new CallWalk(module, []);
        walk.EnterAt(fixture.Single(type => type.Name == nameof(Start)), "the test");

        var used = fixture.Where(type => walk.UserOf(type) is not null).Select(type => type.Name);
        Assert.Equal(
            [
                nameof(AskedFor), nameof(IFound), nameof(Found), nameof(Base), nameof(ByOverride), nameof(ByName), nameof(InArray),
                nameof(InLambda), nameof(Start),
            ],
            used.Where(name => !name.StartsWith('<')));
    }

#pragma warning disable CA1822, CA1852, IDE0051 // The fixture is read, not run.
    private sealed class AskedFor;

    private interface IFound;

    private sealed class Found : IFound;

    private abstract class Base : Component
    {
        public abstract object Make();
    }

    private sealed class ByOverride;

    private sealed class ByName;

    private sealed class InArray;

    private sealed class InLambda;

    private sealed class Start : Base
    {
        private readonly object[] uses =
            [typeof(AskedFor), All<IFound>(), () => new InLambda(), Array.Empty<List<InArray>[]>(), nameof(Looked)];

        public override object Make() => new ByOverride();

        public object Looked() => new ByName();

        public object Uncalled() => new OnlyInUncalled();

        private static object All<T>() => typeof(T).Assembly.GetTypes().Where(type => type.IsAssignableTo(typeof(T)));
    }

    private sealed class OnlyInUncalled;

    private sealed class Unnamed : Base
    {
        public override object Make() => new OnlyInUncalled();
    }
}
