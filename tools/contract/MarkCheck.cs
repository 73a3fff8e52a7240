using Mono.Cecil;
using Tessaroon.Client;
using Tessaroon.Engine;

namespace Tessaroon.Tools;

/// <summary>Holds the mark <see cref="UncalledAttribute"/> against the calls. What lies in the folder for patches needs none.</summary>
public sealed class MarkCheck(ModuleDefinition client, CallWalk walk)
{
    private readonly List<MarkedMember> members =
    [
        .. from type in client.GetTypes()
           where walk.UserOf(type) is not null && !type.IsInterface && !TypeSearch.ServesScenes(type)
           from member in MarkedMember.In(type)
           where member.File?.StartsWith(ClientSources.Contract, StringComparison.Ordinal) == false
           select member,
    ];

    public List<string> Run()
    {
        var problems = Called().ToList();

        // A member that only a scene or one of these tools calls may bear the mark or not.
        var scenes = client.GetTypes().SelectMany(type => type.Methods)
            .Where(method => method.CustomAttributes.Any(mark => mark.AttributeType.Name == nameof(SceneAttribute)));
        foreach (var scene in scenes) walk.EnterAt(scene, "a scene");
        walk.EnterFrom(client.AssemblyResolver.Resolve(AssemblyNameReference.Parse(typeof(MarkCheck).Assembly.FullName)).MainModule);
        return [.. problems, .. Uncalled()];
    }

    private IEnumerable<string> Called() =>
        from member in members
        where member.IsMarked
        from method in member.Methods
        let caller = walk.CallerOf(method)

        // Without a dot it is only a word somewhere that is named like the member.
        where caller?.Contains('.') == true
        select $"{member.File}: {caller} calls {member.Name}. Take off its mark [Uncalled]";

    private IEnumerable<string> Uncalled() =>
        from member in members
        where !member.IsMarked && Array.TrueForAll(member.Methods, method => walk.CallerOf(method) is null)
        select $"{member.File}: the game does not call {member.Name}. Use it or delete it; if patches or tests need it, mark it [Uncalled]";
}
