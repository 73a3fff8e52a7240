using System.Reflection;
using System.Text.RegularExpressions;
using Mono.Cecil;
using Tessaroon.Client;
using Tessaroon.Engine;

namespace Tessaroon.Tools;

/// <summary>Finds what the game uses of the client's folder for patches, and the classes elsewhere that it does not use.</summary>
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

        var templates = WordsOfTemplates();
        walk = new(client, templates.SelectMany(template => template.Words));
        walk.EnterFrom(program);
        foreach (var type in client.GetTypes().Where(type => TypeSearch.Bears(type) || type.Methods.Any(TypeSearch.Bears)))
            walk.EnterAt(type, "a search for its mark");

        // Like a scene, the gallery only shows a widget. That does not count as using it, and neither does the template of a view for patches.
        var components = typeof(Shell).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Component))).ToList();
        var forPatches = components.Where(type => !sources.FilesOf(type.Name, inContract: false).Any()).SelectMany(OwnTemplates).ToHashSet();
        var shown = templates.FindAll(template =>
            !template.Name.StartsWith("Gallery/", StringComparison.Ordinal) && !forPatches.Contains(template.Name));
        foreach (var type in components)
        {
            // The template on which a class puts itself is no other user.
            var own = OwnTemplates(type);
            if (shown.Exists(template => template.Words.Contains(type.Name) && !own.Contains(template.Name)))
                walk.EnterAt(client.GetType(type.FullName), "a template");
        }

        EnterByName();
    }

    /// <summary>The parts for patches of classes that also have a part outside.</summary>
    private IEnumerable<(TypeDefinition Type, string File)> PartsForPatches =>
        from type in classes
        where sources.FilesOf(NameOf(type), inContract: false).Any()
        from file in sources.FilesOf(NameOf(type), inContract: true)
        select (type, file);

    public static List<string> Run()
    {
        var build = Path.GetFileName(Path.TrimEndingDirectorySeparator(AppContext.BaseDirectory));
        var file = Path.Combine(ContentFolders.Repository!, "artifacts", "bin", "Tessaroon.Desktop", build, "Tessaroon.dll");
        if (!File.Exists(file)) return ["The calls of the game are unknown until it is built: dotnet build"];

        using var assemblies = new DefaultAssemblyResolver();
        assemblies.AddSearchDirectory(AppContext.BaseDirectory);
        using var program = ModuleDefinition.ReadModule(file, new() { AssemblyResolver = assemblies });
        var check = new ContractCheck(program);
        return
        [
            .. check.MisplacedClasses(), .. check.MisplacedMethods(), .. check.MisplacedConstants(),
            .. new MarkCheck(check.client, check.walk).Run(),
        ];
    }

    /// <summary>Each template with all words in it. Its name is one such as "Window_Farm/Window_Farm".</summary>
    private static List<(string Name, HashSet<string> Words)> WordsOfTemplates() =>
    [
        .. from file in Directory.GetFiles(ContentFolders.Sources!, "*" + AssetNames.TemplateExtension, SearchOption.AllDirectories)
           let name = $"{Path.GetFileName(Path.GetDirectoryName(file))}/{Path.GetFileNameWithoutExtension(file)}"
           select (name, Regex.Matches(File.ReadAllText(file), @"\w+").Select(match => match.Value).ToHashSet()),
    ];

    private static List<string> OwnTemplates(Type type) => [.. type.GetCustomAttributes<ViewAttribute>().Select(view => view.Template)];

    private static string NameOf(TypeDefinition type) => type.Name.Split('`')[0];

    private static string MoveOut(string file, string user, string used) =>
        $"{file}: {user} uses {used}. Move it out of {ClientSources.Contract}";

    private IEnumerable<string> MisplacedClasses()
    {
        foreach (var type in classes)
        {
            var (name, user) = (NameOf(type), walk.UserOf(type));
            if (sources.FilesOf(name, inContract: user is null).Any() || TypeSearch.ServesScenes(type)) continue;
            if (sources.FilesOf(name, inContract: user is not null).FirstOrDefault() is not { } file) continue;
            yield return user is null
                ? $"{file}: the game does not use {name}. Delete it or, if patches need it, move it to {ClientSources.Contract}"
                : MoveOut(file, user, name);
        }
    }

    private IEnumerable<string> MisplacedMethods() =>
        from part in PartsForPatches
        from method in part.Type.Methods
        let caller = walk.CallerOf(method)
        where caller is not null && !method.IsConstructor && ClientSources.FileOf(method) == part.File

        // A word in a template calls no private method.
        where !(method.IsPrivate && caller == part.Type.Name)
        select MoveOut(part.File, caller, method.Name);

    private IEnumerable<string> MisplacedConstants() =>
        from part in PartsForPatches
        from field in part.Type.Fields
        where field.HasConstant && sources.Declares(part.File, field.Name)
        let user = classes.Find(each => sources.Names(NameOf(each), $"{part.Type.Name}.{field.Name}"))
        where user is not null
        select MoveOut(part.File, NameOf(user), field.Name);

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
