using Tessaroon.Engine;

namespace Tessaroon.Builder;

/// <summary>One container for each hand-written view and effect, and one for the theme with its pieces.</summary>
public sealed class TemplateStep : IBuildStep
{
    public IEnumerable<Job> Jobs(string sources)
    {
        var files = new FolderAssets(sources);
        var themeFile = AssetNames.FileOf(AssetNames.Theme, AssetKind.Theme);
        string[] shared = [.. files.Names.Where(name => name == themeFile || AssetNames.IsPiece(name))];
        var theme = new Lazy<(ViewTheme Theme, List<string> Mistakes)>(() => Watch(() => ViewTheme.Of(files)));
        yield return new("theme", output =>
        {
            Refuse(theme.Value.Mistakes);
            output.Pack(AssetNames.Theme, Packed(shared));
        }) { Sources = [.. shared.Select(files.Describe)] };

        foreach (var name in files.Names.Except(shared))
        {
            yield return new($"template {Path.GetRelativePath(sources, files.Describe(name))}", output =>
            {
                var path = Path.ChangeExtension(name, null);
                var shares = theme.Value.Theme;
                var (mentioned, mistakes) = Watch(() => Template.Mentions(files.Read(name)!, files.Describe(name), shares));
                Refuse(mistakes);
                output.Mention(path, mentioned);
                output.Pack(path, Packed(name), AssetNames.Theme);
            }) { Sources = [.. shared.Append(name).Select(files.Describe)] };
        }

        AssetContainerWriter Packed(params string[] names) =>
            names.Aggregate(new AssetContainerWriter(), (writer, name) => writer.Add(name, files.Read(name)!));
    }

    /// <summary>What the game would log and live with fails the build.</summary>
    private static void Refuse(List<string> mistakes)
    {
        if (mistakes.Count > 0) throw new BuildError(string.Join('\n', mistakes));
    }

    private static (T Result, List<string> Mistakes) Watch<T>(Func<T> read)
    {
        var thread = Environment.CurrentManagedThreadId;
        var mistakes = new List<string>();
        EngineLog.Written += Keep;
        try
        {
            return (read(), mistakes);
        }
        finally
        {
            EngineLog.Written -= Keep;
        }

        void Keep(LogLine line)
        {
            if (line.Level >= LogLevel.Error && Environment.CurrentManagedThreadId == thread) mistakes.Add(line.Text);
        }
    }
}
