using System.Text.RegularExpressions;
using Mono.Cecil;

namespace Tessaroon.Tools;

/// <summary>The source files of the client, each under the name of its class.</summary>
internal sealed partial class ClientSources
{
    public const string Contract = "client/contract/";

    private readonly string root;
    private readonly ILookup<string, string> files;
    private readonly Dictionary<string, HashSet<string>> named = [];

    public ClientSources(string root)
    {
        this.root = root;
        files = Directory.GetFiles(Path.Combine(root, "client"), "*.cs", SearchOption.AllDirectories)
            .SelectMany(file => Declaration().Matches(File.ReadAllText(file)), (file, match) => (Name: match.Groups[1].Value, File: file))
            .ToLookup(each => each.Name, each => Path.GetRelativePath(root, each.File).Replace('\\', '/'));
    }

    /// <summary>Null for a method without code.</summary>
    public static string? FileOf(MethodDefinition method)
    {
        // The code of a routine lies in a class that the compiler has made for it.
        var steps = method.CustomAttributes
            .Where(mark => mark.AttributeType.Name.EndsWith("StateMachineAttribute", StringComparison.Ordinal))
            .Select(mark => ((TypeReference)mark.ConstructorArguments[0].Value).Resolve()).FirstOrDefault();
        if (steps is not null) method = steps.Methods.Single(each => each.Name == "MoveNext");
        var path = method.DebugInformation.SequencePoints.FirstOrDefault()?.Document.Url.Replace('\\', '/');
        return path?[(path.LastIndexOf("/client/", StringComparison.Ordinal) + 1)..];
    }

    /// <summary>A partial class has several.</summary>
    /// <param name="inContract">Those for what only patches call, or the others.</param>
    public IEnumerable<string> FilesOf(string className, bool inContract) =>
        files[className].Where(file => file.StartsWith(Contract, StringComparison.Ordinal) == inContract);

    /// <summary>Whether a constant stands in that file.</summary>
    public bool Declares(string file, string constant) => File.ReadAllText(Path.Combine(root, file)).Contains($" {constant} = ");

    /// <param name="used">Another class, or a member as in "TokenNames.Food". What a class has for patches does not count.</param>
    public bool Names(string className, string used)
    {
        if (!named.TryGetValue(className, out var words))
        {
            var lines = FilesOf(className, inContract: false).SelectMany(file => File.ReadLines(Path.Combine(root, file)));
            var code = lines.Where(line => !line.AsSpan().TrimStart().StartsWith("//"));
            var members = code.SelectMany(line => Member().Matches(line)).ToList();
            named[className] = words = [.. members.Select(each => each.Value), .. members.Select(each => each.Groups[1].Value)];
        }

        return words.Contains(used);
    }

    /// <summary>One of a class that does not lie within another.</summary>
    [GeneratedRegex(@"^(?:[a-z]+ )*(?:class|struct|interface|enum|record|delegate \S+) (\w+)", RegexOptions.Multiline)]
    private static partial Regex Declaration();

    [GeneratedRegex(@"\b([A-Z]\w*)\.\w+")]
    private static partial Regex Member();
}
