using System.IO.Compression;
using System.Text.RegularExpressions;

namespace Tessaroon.Engine.Tests;

public class AssetTests : ContentTest
{
    private const string View = "GameAssets/Views/Window_X/Window_X", Container = "assets/gameassets/views/window_x/window_x.pack";
    private const string Xml = """<Card name="Window_X" icon="Tree">Hello</Card>""";

    private string Containers => Path.Combine(Host.DataFolder, AssetNames.ContainerFolder);

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Containers_and_plain_folders_give_the_same_window(bool packed)
    {
        Write("Window_X/Window_X", Xml);
        IAssetSource source = packed ? PackAll() : Assets;

        var template = source.Load<SceneObject>(View)!;

        Assert.Same(template, source.Load<SceneObject>(View.ToUpperInvariant()));
        Assert.Equal("Hello", template.Find<Text>("Title")!.Value);
        var paper = template.Get<Image>()!.Sprite!;
        var tree = template.Find<Image>("Icon")!.Sprite!;
        Assert.Equal((new Vector2(16), new Edges(1, 2, 3, 4), new Vector2(0.5f, 0)), (paper.Size, paper.Edges, tree.Pivot));
        Assert.Null(source.Picture("kit/Nothing") ?? source.Picture("nothing/Tree"));
        Assert.Null(source.Load<SceneObject>("GameAssets/Views/Nothing"));
    }

    [Fact]
    public void A_container_is_fifteen_bytes_and_a_plain_archive_and_always_the_same()
    {
        var bytes = Kit().ToBytes();

        using var zip = new ZipArchive(new MemoryStream(bytes[15..]));
        Assert.Contains("assets/gameassets/iconobjectdictionary/kit/tree.png", zip.Entries.Select(entry => entry.FullName));
        Assert.Equal(bytes, Kit().ToBytes());
    }

    [Fact]
    public void Closing_takes_all_objects_along_and_leaves_the_copies()
    {
        Write("Window_X/Window_X", Xml);
        var source = PackAll();
        var template = source.Load<SceneObject>(View)!;
        var copy = template.Copy();
        var picture = source.Picture("kit/Tree")!;

        source.Dispose();
        Host.Settle();

        Assert.True(template.IsDestroyed && picture.IsDisposed && copy.IsAlive);
    }

    [Theory]
    [InlineData("../secret.pack")]
    [InlineData(@"a\..\..\secret.pack")]
    [InlineData("/etc/passwd")]
    [InlineData("c:secret.pack")]
    public void A_name_that_leaves_its_folder_is_refused(string name)
    {
        Kit().Save(Path.Combine(Containers, "../secret.pack"));

        Assert.Null(AssetContainer.Open(Containers, name));

        Assert.Contains("leaves its folder", Assert.Single(TakeErrors()));
        Assert.Throws<ArgumentException>(() => new AssetContainerWriter().Add(name, ""));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(15)]
    [InlineData(200)]
    public void A_container_that_is_cut_short_names_itself(int length)
    {
        Save(Path.Combine(Containers, "cut.pack"), Kit().ToBytes()[..length]);

        Assert.Null(AssetContainer.Open(Containers, "cut.pack"));
        Assert.StartsWith("cut.pack: ", Assert.Single(TakeErrors()));
    }

    [Theory]
    [InlineData(typeof(SceneObject))]
    [InlineData(typeof(Sprite))]
    [InlineData(typeof(PictureSet))]
    [InlineData(typeof(FigureData))]
    [InlineData(typeof(AssetManifest))]
    public void A_broken_asset_names_itself_once(Type type)
    {
        var kind = AssetKind.Of(type);
        Save(Path.Combine(Rendered, "GameAssets/Rubbish" + kind.Extension), "rubbish"u8.ToArray());

        Assert.Null(Assets.Load("GameAssets/Rubbish", kind) ?? Assets.Load("GameAssets/Rubbish", kind));
        Assert.Single(Regex.Matches(Assert.Single(TakeErrors()), Regex.Escape("Rubbish" + kind.Extension)));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(80)]
    public void A_cut_picture_of_a_set_names_its_file_and_draws_nothing(int bytesLeft)
    {
        var file = Directory.GetFiles(Rendered, "*.png", SearchOption.AllDirectories)
            .Single(each => each.EndsWith("tree.png", StringComparison.OrdinalIgnoreCase));
        Save(file, File.ReadAllBytes(file)[..bytesLeft]);

        new SceneObject("Page").Add<Canvas>().SceneObject.Add<Image>().Sprite = Assets.Picture("kit/Tree");
        Host.Settle();

        Assert.Contains(file, Assert.Single(TakeErrors()));
        Assert.Empty(Painter.Frame.Vertices.ToArray());
    }

    [Fact]
    public void A_broken_sound_names_its_file()
    {
        var file = Path.Combine(Rendered, "GameAssets", "Noise.ogg");
        Save(file, "rubbish"u8.ToArray());

        Assert.Equal(0, Assets.Load<SoundClip>("GameAssets/Noise")!.Length);
        Assert.Contains(file, Assert.Single(TakeErrors()));
    }

    [Fact]
    public void The_manifest_comes_back_in_order_and_knows_no_circles()
    {
        var needs = new Dictionary<string, string[]> { ["a"] = ["c", "b"], ["b"] = ["c"] };
        new AssetManifest(needs).Pack().Save(Path.Combine(Containers, AssetNames.ManifestContainer));

        var manifest = new PackedAssets(Host.DataFolder).Load<AssetManifest>(AssetNames.ManifestAsset)!;

        Assert.Equal(["c", "b"], manifest.DependenciesOf("a"));
        Assert.Empty(manifest.DependenciesOf("unknown"));
        needs["c"] = ["a"];
        Assert.Contains("a > c > a", Assert.Throws<InvalidDataException>(() => new AssetManifest(needs)).Message);
    }

    private PackedAssets PackAll()
    {
        Pack(AssetNames.Theme, name => name.EndsWith("/theme.xml") || AssetNames.IsPiece(name));
        Pack(AssetNames.PictureSets + "kit", name => name.Contains("/kit"));
        Pack(View, name => name.Contains("window_x"));
        return new(Host.DataFolder);

        void Pack(string path, Func<string, bool> holds) => Assets.Names.Where(holds)
            .Aggregate(new AssetContainerWriter(), (writer, name) => writer.Add(name, Assets.Read(name)!))
            .Save(Path.Combine(Containers, AssetNames.ContainerOf(path)));
    }
}
