using System.Diagnostics;
using Tessaroon.Art;
using Tessaroon.Builder;
using Tessaroon.Config;
using Tessaroon.Engine;

switch (args)
{
    case [] when ContentFolders.Repository is not null:
        return Build(new(ContentFolders.Sources!, ContentFolders.Rendered!, ContentFolders.Data));
    case ["list"]:
        foreach (var set in Catalogue.Sets)
            Console.WriteLine($"{set.Name}: {string.Join(' ', set.Drawings.Select(drawing => drawing.Name))}");
        Console.WriteLine($"sounds: {string.Join(' ', Sounds.All.Select(sound => sound.Name))}");
        return 0;
    case ["sheet", var name, var file] when Catalogue.FindSet(name) is { } set:
        File.WriteAllBytes(file, Sheet.Of(set, RenderCache.OfUser()));
        return 0;
    default:
        Console.Error.WriteLine($"""
            (nothing)           builds the content of the repository that this program was built in
            list                names all pictures and sounds
            sheet SET FILE.png  shows a set on one picture: {string.Join(", ", Catalogue.Sets.Select(set => set.Name))}
            """);
        return 2;
}

static int Build(BuildFolders folders)
{
    var clock = Stopwatch.StartNew();
    var cache = RenderCache.OfUser();
    var report = new ContentBuild(folders, cache).Run(Implementations.Of<IBuildStep>());

    // In this form MSBuild and editors show a line as an error.
    foreach (var failure in report.Failures) Console.Error.WriteLine($"content : error : {failure}");
    if (report.Done.Count > 0)
        Console.WriteLine($"content: {report.Done.Count} jobs done, {cache.Made} things made anew, {clock.Elapsed.TotalSeconds:0.0} s");
    return report.Failures.Count == 0 ? 0 : 1;
}
