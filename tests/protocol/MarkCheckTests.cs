using System.Text.Json;
using Mono.Cecil;
using Tessaroon.Client;
using Tessaroon.Engine;
using Tessaroon.Tools;

namespace Tessaroon.Protocol.Tests;

public sealed class MarkCheckTests
{
    [Fact]
    public void A_member_bears_the_mark_if_and_only_if_nothing_in_the_game_calls_it()
    {
        using var assemblies = new DefaultAssemblyResolver();
        assemblies.AddSearchDirectory(AppContext.BaseDirectory);
        using var module = ModuleDefinition.ReadModule(
            typeof(MarkCheckTests).Assembly.Location, new() { AssemblyResolver = assemblies, ReadSymbols = true });
        var walk = new CallWalk(module, []);
        walk.EnterAt(module.GetType(typeof(Start).FullName!.Replace('+', '/')), "the test");

        Assert.Equal(
            [
                "MarkCheckTests..ctor calls Members.Called. Take off its mark [Uncalled]",
                "the game does not call Members.Forgotten. Use it or delete it; if patches or tests need it, mark it [Uncalled]",
                "the game does not call Members.Unread. Use it or delete it; if patches or tests need it, mark it [Uncalled]",
            ],
            new MarkCheck(module, walk).Run().Select(problem => problem.Split(": ")[^1])
                .Where(problem => !problem.Contains(nameof(A_member_bears_the_mark_if_and_only_if_nothing_in_the_game_calls_it))));
    }

#pragma warning disable CA1822 // The fixture is read, not run.
    internal sealed class Start
    {
        private readonly Members members = new();

        public Start()
        {
            members.Called();
            members.Written = 1;
            JsonSerializer.Serialize(new Sent());
        }
    }

    internal sealed class Sent
    {
        public int InTheMessage => 0;
    }

    internal sealed class Members
    {
        public int Written { get; set; }

        public int Unread => 0;

        [Uncalled]
        public void Called() { }

        [Uncalled]
        public void Marked() { }

        public IEnumerable<int> Forgotten()
        {
            yield return Hidden();
        }

        [Scene("shown")]
        public static void Shown(SceneContext scene) => new Members().OnlyInTheScene();

        public void OnlyInTheScene() { }

        private static int Hidden() => 0;
    }
}
