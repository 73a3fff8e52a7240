using System.Text.RegularExpressions;

namespace Tessaroon.Tools;

/// <summary>The source files of the client, each under the name of its class.</summary>
internal sealed partial class ClientSources
{
    public const string Contract = "client/contract/";

    private readonly string root;
    private readonly ILookup<string, string> files;
    private readonly Dictionary<string, HashSet<string>> owners = [];

    public ClientSources(string root)
    {
        this.root = root;
        files = Directory.GetFiles(Path.Combine(root, "client"), "*.cs", SearchOption.AllDirectories)
            .Select(file => Path.GetRelativePath(root, file).Replace('\\', '/'))
            .ToLookup(file => Path.GetFileName(file).Split('.')[0]);
    }

    /// <summary>A partial class has several.</summary>
    /// <param name="inContract">Those for what only patches call, or the others.</param>
    public IEnumerable<string> FilesOf(string className, bool inContract) =>
        files[className].Where(file => file.StartsWith(Contract, StringComparison.Ordinal) == inContract);

    /// <summary>Whether a class takes something by another's name, as in "TokenNames.Food".</summary>
    public bool Names(string className, string other)
    {
        if (!owners.TryGetValue(className, out var named))
        {
            var lines = FilesOf(className, inContract: false).SelectMany(file => File.ReadLines(Path.Combine(root, file)));
            var code = lines.Where(line => !line.AsSpan().TrimStart().StartsWith("//"));
            owners[className] = named = [.. code.SelectMany(line => Owner().Matches(line)).Select(match => match.Value)];
        }

        return named.Contains(other);
    }

    [GeneratedRegex(@"\b[A-Z]\w*(?=\.\w)")]
    private static partial Regex Owner();
}
