using Tessaroon.Art;
using Tessaroon.Engine;
using Tessaroon.Engine.Tests;

namespace Tessaroon.Content.Tests;

public class MovingContentTests : EngineTest
{
    private static readonly string EffectFolder = Path.Combine(ContentFolders.Sources!, "effects");

    private readonly FolderAssets assets = new(ContentFolders.Sources!, ContentFolders.Rendered);

    [Fact]
    public void Every_figure_loads_as_a_template_and_shows_all_its_moves() => Assert.All(FigureCatalogue.All, entry =>
    {
        var figure = Show(AssetNames.Figures + entry.Name).Get<Engine.Figure>()!;
        Assert.NotNull(figure.Track(0).Move);
        Assert.All(figure.Data!.Moves, move =>
        {
            figure.Play(move.Name, from: move.Seconds / 2);
            Host.Settle();
            Assert.True(Painter.Frame.Vertices.Count > 0);
        });
        figure.SceneObject.DestroyNow();
    });

    [Fact]
    public void Every_effect_is_seen_and_ends_soon_unless_it_loops() =>
        Assert.All(Directory.GetFiles(EffectFolder, "*.xml", SearchOption.AllDirectories), file =>
        {
            var effect = Show(AssetNames.Root + Path.ChangeExtension(Path.GetRelativePath(EffectFolder, file), null));
            var emitters = effect.GetAllBelow<ParticleEmitter>();
            Assert.True(effect.Transform.Scale.X is Units.PerWorldUnit or 1, "An effect is written in world units, or in those of its map");
            Host.StepUntil(() => Painter.Frame.Vertices.Count > 0);
            Host.StepSeconds(3);
            Assert.All(emitters, emitter => Assert.Equal(emitters[0].Loops, emitter.IsPlaying));
            effect.DestroyNow();
            Host.Step();
        });

    public override void Dispose()
    {
        assets.Dispose();
        base.Dispose();
        GC.SuppressFinalize(this);
    }

    private SceneObject Show(string path) => assets.Load<SceneObject>(path)!.Copy(new SceneObject("Page").Transform);
}
