using Tessaroon.Art;

namespace Tessaroon.Builder;

/// <summary>The portraits as plain files, which the server offers as the players' head pictures.</summary>
public sealed class FaceStep : IBuildStep
{
    public IEnumerable<Job> Jobs(string sources) =>
    [
        new("faces", output =>
        {
            foreach (var (info, png) in Pictures.Render(Catalogue.FindSet("heroicon")!, output.Cache))
            {
                output.Save($"faces/{info.Name}.png", png);
            }
        }),
    ];
}
