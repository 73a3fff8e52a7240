using Tessaroon.Art;
using Tessaroon.Engine;

namespace Tessaroon.Builder;

/// <summary>One container for each figure: its text, its pictures, and a template that shows it.</summary>
public sealed class FigureStep : IBuildStep
{
    public IEnumerable<Job> Jobs(string sources) => FigureCatalogue.All.Select(figure => new Job($"figure {figure.Name}", output =>
    {
        var path = AssetNames.Figures + figure.Name;
        var art = figure.Make();
        var pictures = Pictures.Render(art.Pictures, output.Cache, $"figure {figure.Name} {RenderCache.CodeOf(typeof(FigureCatalogue))}");
        var template = $"""<Figure name="{figure.Name}" data="{AssetNames.FigureDirectory}/{figure.Name}" />""";
        output.PackRendered(path, new AssetContainerWriter()
            .Add(path + AssetNames.FigureExtension, art.Text)
            .Add(path + AssetNames.TemplateExtension, template)
            .AddPictureSet(path + AssetNames.FigurePictures, pictures));
    }));
}
