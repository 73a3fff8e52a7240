/*
 * Keeps a fixed table of built-in shaders, indexed by ShaderType, beside those that InitShaders
 * takes from a holder template. FindShader searches both by name, while SetEffect uses the table
 * alone and so does not depend on InitShaders.
 */
namespace Tessaroon.Client;

/// <summary>Finds shaders by name, and greys out or lights up all pictures below an object.</summary>
public static class ShaderManager
{
    private const string HolderPath = "assets/gameassets/firstload/shadersholder";

    private static readonly HostValues Values = new();
    /// <summary>
    /// Static fields are set in the order of the text, so Gray and Fill must stand above BuiltIn,
    /// and BuiltIn above shaderNames.
    /// </summary>
    private static readonly Shader Gray = new("Widget/ImageGray", Material.Grey);
    private static readonly Shader Fill = new("Figure/Fill", Material.White);

    // In the order of ShaderType.
    private static readonly Shader[] BuiltIn =
    [
        new("", Material.Normal), Gray, new("UI/White", Material.White), Fill, new("UI/BlendImageEffect", Material.Flash(0.5f)), Fill,
        new("Figure/Plain", Material.Normal), Gray, new("Widget/ImageGrayAndColor", Material.GreyTinted),
        new("Particles/Light", Material.Additive),
    ];

    [Uncalled]
    public static IReadOnlyList<string> shaderNames { get; } = Array.ConvertAll(BuiltIn, shader => shader.Name);

    private static Shader[] Held { get => Values.Get<Shader[]>([]); set => Values.Set(value); }

    public static void InitShaders()
    {
        if (!ResourcesManager.instance.Contains(HolderPath, AssetNames.TemplateExtension)) return;
        var holder = AssetManager.Instance.LoadOneAssetItemWithPathAndExt<SceneObject>(HolderPath, AssetNames.TemplateExtension);
        Held = holder?.Get<ShadersHolder>()?.List ?? [];
    }

    [Uncalled]
    public static Shader? FindShader(string shaderName)
    {
        // The first match wins, so a shader from content cannot replace a built-in one of the same
        // name.
        var shader = BuiltIn.Concat(Held).FirstOrDefault(each => each.Name == shaderName);
        if (shader is null) Log.Error($"###shader not find {shaderName}");
        return shader;
    }

    /// <summary>For the active graphics on and below the target. Texts keep their look.</summary>
    public static void SetEffect(SceneObject target, ShaderType type)
    {
        // Count and values outside the enum change nothing. A new type needs its entry in BuiltIn
        // at the same position: ColorFill is 5 and takes the sixth, Fill. None sets the normal
        // material and does not bring back an earlier one.
        if (type is < 0 or >= ShaderType.Count) return;
        foreach (var graphic in target.GetAllBelow<Graphic>())
            if (graphic is not Text) graphic.Material = BuiltIn[(int)type].Material;
    }
}
