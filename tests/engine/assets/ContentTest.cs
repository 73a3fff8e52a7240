namespace Tessaroon.Engine.Tests;

/// <summary>A test with content folders of its own, which hold a small theme and the picture set "kit".</summary>
public abstract class ContentTest : EngineTest
{
    private FolderAssets? assets;

    protected ContentTest()
    {
        Write("theme", """
            <Theme>
              <Colours Gold="#FFC83A" Night="#2E3350"/>
              <Measures Gap="20"/>
              <Style name="Title" size="64" outline="12" colour="Gold"/>
            </Theme>
            """);
        Write("pieces/cards", """
            <Pieces>
              <Piece name="Card" text="none given" icon="">
                <Image sprite="kit/Paper" box="10 20 300 200">
                  <Text name="Title" style="Title">{text}</Text>
                  <Object name="Body"><Slot/></Object>
                  <Image name="Icon" if="{icon}" sprite="kit/{icon}"/>
                </Image>
              </Piece>
              <Piece name="Button"><Button sink="3"/></Piece>
            </Pieces>
            """);
        foreach (var (name, bytes) in Kit().Files) Save(Path.Combine(Rendered, name), bytes);
    }

    protected string Sources => Path.Combine(Host.DataFolder, "content");
    protected string Rendered => Path.Combine(Host.DataFolder, "rendered");
    protected FolderAssets Assets => assets ??= new(Sources, Rendered);

    /// <summary>"Paper" stretches, "Tree" is 40 by 60 and stands on its foot.</summary>
    protected static AssetContainerWriter Kit() => new AssetContainerWriter().AddPictureSet(AssetNames.PictureSets + "kit",
    [
        (new("Paper", new(16), 2) { Margins = new(1, 2, 3, 4) }, Png(32, 32)),
        (new("Tree", new(40, 60)) { Pivot = new(0.5f, 0) }, Png(40, 60)),
    ]);

    protected static byte[] Png(int width, int height) =>
        Sprite.FromPixels("test", width, height, new byte[width * height * 4]).EncodePng();

    protected static void Save(string file, byte[] bytes)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file, bytes);
    }

    protected void Write(string view, string xml) =>
        Save(Path.Combine(Sources, "views", view + ".xml"), System.Text.Encoding.UTF8.GetBytes(xml));

    protected SceneObject Parse(string xml) => Template.Parse(xml, "Test.xml", Assets)!;
}
