using Microsoft.Xna.Framework.Graphics;

namespace Tessaroon.Screen;

/// <summary>The one shader of the game. Batches without looks or masks get it without those lines, which software drawing feels.</summary>
internal sealed class QuadShader : IDisposable
{
    private const string Varyings = """
        varying vec2 uv;
        varying vec4 colour;
        #ifdef LOOKS
        varying vec4 fillAndGrey;
        #endif
        #ifdef MASKS
        varying vec4 maskUvs;
        #endif

        """;

    private const string VertexSource = """
        uniform vec4 vs_uniforms_vec4[1];
        uniform vec4 posFixup;
        attribute vec4 place, tint, look, masks;

        void main() {
            // posFixup is set by MonoGame, and turns the picture over for a render target.
            vec2 position = place.xy * vs_uniforms_vec4[0].xy + vs_uniforms_vec4[0].zw;
            gl_Position = vec4(position.x, position.y * posFixup.y, 0.0, 1.0);
            uv = place.zw;
            colour = tint;
        #ifdef LOOKS
            float grey = step(0.5, look.a);
            colour.rgb *= 1.0 + (look.a * 255.0 - grey * 128.0) / 64.0;
            fillAndGrey = vec4(look.rgb, grey);
        #endif
        #ifdef MASKS
            maskUvs = masks;
        #endif
        }
        """;

    private const string FragmentSource = """
        uniform sampler2D page, innerMask, outerMask;

        void main() {
            vec4 picture = texture2D(page, uv);
        #ifdef LOOKS
            picture.rgb = mix(picture.rgb, vec3(dot(picture.rgb, vec3(0.299, 0.587, 0.114))), fillAndGrey.a);
            vec4 seen = picture * colour;
            seen.rgb += fillAndGrey.rgb * picture.a;
        #else
            vec4 seen = picture * colour;
        #endif
        #ifdef MASKS
            seen *= texture2D(innerMask, maskUvs.xy).a * texture2D(outerMask, maskUvs.zw).a;
        #endif
            gl_FragColor = seen;
        }
        """;

    private static readonly (string Name, VertexElement Element)[] Attributes =
    [
        ("place", new(0, VertexElementFormat.Vector4, VertexElementUsage.Position, 0)),
        ("tint", new(16, VertexElementFormat.Color, VertexElementUsage.Color, 0)),
        ("look", new(20, VertexElementFormat.Color, VertexElementUsage.Color, 1)),
        ("masks", new(24, VertexElementFormat.Vector4, VertexElementUsage.TextureCoordinate, 0)),
    ];

    private readonly Effect effect;

    /// <param name="vertexSize">Bytes from one vertex to the next.</param>
    public QuadShader(GraphicsDevice device, int vertexSize, bool looks, bool masks)
    {
        var head = Varyings;
        if (masks) head = "#define MASKS\n" + head;
        if (looks) head = "#define LOOKS\n" + head;
        var attributes = (looks, masks) switch
        {
            (_, true) => Attributes,
            (true, _) => Attributes[..3],
            _ => Attributes[..2],
        };
        string[] samplers = masks ? ["page", "innerMask", "outerMask"] : ["page"];
        effect = GlslEffect.Create(device, head + VertexSource, head + FragmentSource, attributes, samplers);
        Declaration = new(vertexSize, Array.ConvertAll(attributes, attribute => attribute.Element));
    }

    public VertexDeclaration Declaration { get; }

    /// <param name="projection">From canvas space to the viewport: factors in X and Y, then offsets.</param>
    public void Apply(System.Numerics.Vector4 projection, params ReadOnlySpan<Texture2D> textures)
    {
        effect.Parameters[0].SetValue(projection);
        for (var slot = 0; slot < textures.Length; slot++) effect.Parameters[slot + 1].SetValue(textures[slot]);
        effect.CurrentTechnique.Passes[0].Apply();
    }

    public void Dispose()
    {
        effect.Dispose();
        Declaration.Dispose();
    }
}
