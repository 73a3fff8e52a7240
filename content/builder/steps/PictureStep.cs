using Tessaroon.Art;
using Tessaroon.Engine;

namespace Tessaroon.Builder;

/// <summary>One container for each set of the catalogue.</summary>
public sealed class PictureStep : IBuildStep
{
    public IEnumerable<Job> Jobs(string sources) => Catalogue.Sets.Select(set => new Job($"pictures {set.Name}", output =>
    {
        var path = AssetNames.PictureSets + set.Name;
        output.PackRendered(path, new AssetContainerWriter().AddPictureSet(path, Pictures.Render(set, output.Cache)));
    }));
}
