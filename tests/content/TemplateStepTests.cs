using Tessaroon.Art;
using Tessaroon.Builder;
using Tessaroon.Engine;

namespace Tessaroon.Content.Tests;

public sealed class TemplateStepTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("templates-").FullName;

    [Fact]
    public void The_manifest_names_what_a_template_uses_and_a_changed_piece_renews_it()
    {
        Write("views/Bag/Bag.xml", """<OfTheGame note="and/or"><Glow/></OfTheGame>""");
        Write("effects/EffectForUI/Spark.xml", "<Object/>");
        Write("views/pieces/all.xml", """<Pieces><Piece name="Glow"><Object/></Piece></Pieces>""");
        Build();
        Write("views/pieces/all.xml", """<Pieces><Piece name="Glow"><Include template="EffectForUI/Spark"/></Piece></Pieces>""");

        Assert.Empty(Build().Failures);

        using var packed = new PackedAssets(Path.Combine(folder, "data"));
        Assert.Equal(
            ["assets/gameassets/views/theme.pack", "assets/gameassets/effectforui/spark.pack"],
            packed.Load<AssetManifest>(AssetNames.ManifestAsset)!.DependenciesOf("assets/gameassets/views/bag/bag.pack"));
    }

    [Fact]
    public void A_mistake_fails_the_build_with_its_file_and_line()
    {
        Write("views/Bag.xml", "<Object>\n<Object box='1'/></Object>");

        Assert.Contains("Bag.xml:2: '1' should be 4 numbers", Assert.Single(Build().Failures));
    }

    [Fact]
    public void The_theme_has_the_colours_that_the_pictures_are_drawn_in()
    {
        var colours = ViewTheme.Of(new FolderAssets(ContentFolders.Sources!)).Colours;

        var drawn = typeof(Palette).GetFields().Where(field => colours.ContainsKey(field.Name)).ToList();

        Assert.NotEmpty(drawn);
        Assert.All(drawn, field => Assert.Equal($"{field.GetValue(null)}"[3..], $"{colours[field.Name]}"[1..7], ignoreCase: true));
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    private void Write(string name, string xml)
    {
        var file = new FileInfo(Path.Combine(folder, "content", name));
        file.Directory!.Create();
        File.WriteAllText(file.FullName, xml);
    }

    private BuildReport Build()
    {
        Write("views/theme.xml", "<Theme/>");
        var folders = new BuildFolders(Path.Combine(folder, "content"), Path.Combine(folder, "rendered"), Path.Combine(folder, "data"));
        return new ContentBuild(folders, new(Path.Combine(folder, "cache"))).Run([new TemplateStep()]);
    }
}
