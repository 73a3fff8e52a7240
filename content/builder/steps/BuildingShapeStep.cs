using System.Text;
using Tessaroon.Art;
using Tessaroon.Engine;

namespace Tessaroon.Builder;

/// <summary>A template that tells the city where each building's picture can be touched and where its chimneys are.</summary>
public sealed class BuildingShapeStep : IBuildStep
{
    private const string Path = "GameAssets/Views/Home/BuildingShapes";
    private const int Band = 10;

    public IEnumerable<Job> Jobs(string sources) =>
    [
        new("building shapes", output =>
            output.PackRendered(Path, new AssetContainerWriter().Add(Path + AssetNames.TemplateExtension, Template()))),
    ];

    private static string Template()
    {
        var text = new StringBuilder("<Object name=\"BuildingShapes\">\n");
        foreach (var (name, draw) in Buildings.Pictures)
        {
            var piece = CityPiece.Of(draw);
            var bands = string.Join(", ", piece.Silhouette(Band).Select(span => $"{span.Left} {span.Right}"));
            text.AppendLine($"""  <BuildingShape name="{name}" size="0" top="{-CityPiece.Frame.Top}" band="{Band}" spans="{bands}">""");
            foreach (var (from, size, colour) in piece.Plumes)
            {
                var kind = colour is null ? "Smoke" : "Fumes";
                text.AppendLine($"""    <Object name="{kind}" size="0" x="{from.X:0}" y="{from.Y:0}" scale="{size}"/>""");
            }

            text.AppendLine("  </BuildingShape>");
        }

        return text.Append("</Object>").ToString();
    }
}
