using System.Text.RegularExpressions;
using Mono.Cecil;
using Tessaroon.Client;
using Tessaroon.Engine;

namespace Tessaroon.Tools;

/// <summary>Finds the classes in the client's folder for what only patches call that the game uses, and those outside that it does not use.</summary>
internal sealed class ContractCheck
{
    private readonly ClientSources sources = new(ContentFolders.Repository!);
    private readonly ModuleDefinition client;
    private readonly List<TypeDefinition> classes;
    private readonly CallWalk walk;

    private ContractCheck(ModuleDefinition program)
    {
        var name = program.AssemblyReferences.Single(each => each.Name == typeof(Shell).Assembly.GetName().Name);
        client = program.AssemblyResolver.Resolve(name).MainModule;
        client.ReadSymbols();
        classes = [.. client.Types.Where(type => !type.Name.StartsWith('<'))];
        var templates = Directory.GetFiles(ContentFolders.Sources!, "*" + AssetNames.TemplateExtension, SearchOption.AllDirectories);
        var words = templates.SelectMany(file => Regex.Matches(File.ReadAllText(file), @"\w+")).Select(match => match.Value).ToHashSet();

        walk = new(client, words);
        walk.EnterFrom(program);
        foreach (var type in client.GetTypes().Where(type => TypeSearch.Bears(type) || type.Methods.Any(TypeSearch.Bears)))
            walk.EnterAt(type, "a search for its mark");
        foreach (var type in typeof(Shell).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Component)) && words.Contains(type.Name)))
            walk.EnterAt(client.GetType(type.FullName), "a template");
        EnterByName();
    }

    public static List<string> Run()
    {
        var build = Path.GetFileName(Path.TrimEndingDirectorySeparator(AppContext.BaseDirectory));
        var file = Path.Combine(ContentFolders.Repository!, "artifacts", "bin", "Tessaroon.Desktop", build, "Tessaroon.Desktop.dll");
        if (!File.Exists(file)) return ["The calls of the game are unknown until it is built: dotnet build"];

        using var assemblies = new DefaultAssemblyResolver();
        assemblies.AddSearchDirectory(AppContext.BaseDirectory);
        using var program = ModuleDefinition.ReadModule(file, new() { AssemblyResolver = assemblies });
        var check = new ContractCheck(program);
        return [.. check.MisplacedClasses(), .. check.MisplacedMethods()];
    }

    private static string NameOf(TypeDefinition type) => type.Name.Split('`')[0];

    private static string? SourceOf(MethodDefinition method) =>
        method.DebugInformation.SequencePoints.FirstOrDefault()?.Document.Url.Replace('\\', '/');

    private IEnumerable<string> MisplacedClasses()
    {
        foreach (var type in classes)
        {
            var (name, user) = (NameOf(type), walk.UserOf(type));
            if (sources.FilesOf(name, inContract: user is null).Any()) continue;
            if (sources.FilesOf(name, inContract: user is not null).FirstOrDefault() is not { } file) continue;
            yield return user is null
                ? $"{file}: the game does not use {name}. Delete it or, if patches need it, move it to {ClientSources.Contract}"
                : $"{file}: {user} uses {name}. Move it out of {ClientSources.Contract}";
        }
    }

    /// <summary>A class in use may have a part for what only patches call.</summary>
    private IEnumerable<string> MisplacedMethods() =>
        from type in classes
        where sources.FilesOf(NameOf(type), inContract: false).Any()
        from file in sources.FilesOf(NameOf(type), inContract: true)
        from method in type.Methods
        where !method.IsConstructor && walk.CallerOf(method) is not null && SourceOf(method)?.EndsWith(file, StringComparison.Ordinal) == true
        select $"{file}: {walk.CallerOf(method)} calls {method.Name}. Move it out of {ClientSources.Contract}";

    /// <summary>Compiled code does not say whose constant it takes, nor through which heir a static member. The sources do.</summary>
    private void EnterByName()
    {
        var silent = classes.FindAll(type =>
            type.IsEnum || type.Fields.Any(field => field.HasConstant) || type.Methods.All(method => method.IsConstructor));
        bool hasMore;
        do
        {
            hasMore = false;
            foreach (var type in silent.Where(type => walk.UserOf(type) is null))
            {
                var user = classes.Find(each => walk.UserOf(each) is not null && sources.Names(NameOf(each), NameOf(type)));
                if (user is null) continue;
                walk.EnterAt(type, NameOf(user));
                hasMore = true;
            }
        }
        while (hasMore);
    }
}
