using System.Text;
using Microsoft.Xna.Framework.Graphics;

namespace Tessaroon.Screen;

/// <summary>Wraps plain GLSL into MonoGame's effect container (version 11), which spares the build an offline shader compiler.</summary>
/// <remarks>Parameter 0 is the vertex shader's <c>vs_uniforms_vec4[0]</c>; the textures of the samplers follow it.</remarks>
internal static class GlslEffect
{
    private const byte Version = 11, OpenGl = 0;
    private const byte VectorClass = 1, ObjectClass = 3, SingleType = 3, TextureType = 7;

    public static Effect Create(
        GraphicsDevice device, string vertexShader, string fragmentShader,
        (string Name, VertexElement Element)[] attributes, string[] samplers)
    {
        using var bytes = new MemoryStream();
        using var writer = new BinaryWriter(bytes);
        writer.Write([.. "MGFX"u8, Version, OpenGl]);

        // The key of the device's cache of effects.
        writer.Write(HashCode.Combine(vertexShader, fragmentShader));

        // One constant buffer of 16 bytes, which holds parameter 0 at offset 0.
        Write(writer, 1, "vs_uniforms_vec4", (short)16, 1, 0, (short)0);

        // Two shaders. Each lists its samplers, its constant buffers and its attributes.
        writer.Write(2);
        WriteSource(writer, isVertexShader: false, fragmentShader);
        writer.Write((byte)samplers.Length);
        for (byte slot = 0; slot < samplers.Length; slot++) Write(writer, (byte)0, slot, slot, false, samplers[slot], (byte)(slot + 1));
        Write(writer, (byte)0, (byte)0);

        WriteSource(writer, isVertexShader: true, vertexShader);
        Write(writer, (byte)0, (byte)1, (byte)0, (byte)attributes.Length);
        foreach (var (name, element) in attributes)
            Write(writer, name, (byte)element.VertexElementUsage, (byte)element.UsageIndex, (short)0);

        writer.Write(1 + samplers.Length);
        Write(writer, VectorClass, SingleType, "Projection", "", 0, (byte)1, (byte)4, 0, 0, 0f, 0f, 0f, 0f);
        foreach (var sampler in samplers) Write(writer, ObjectClass, TextureType, sampler, "", 0, (byte)0, (byte)0, 0, 0);

        // One technique of one pass: vertex shader 1, fragment shader 0, and no blend, depth or rasterizer state.
        Write(writer, 1, "Technique", 0, 1, "Pass", 0, 1, 0, false, false, false);
        writer.Write("MGFX"u8);
        return new Effect(device, bytes.ToArray());
    }

    private static void WriteSource(BinaryWriter writer, bool isVertexShader, string glsl)
    {
        var text = Encoding.ASCII.GetBytes(glsl);
        Write(writer, isVertexShader, "memory", "main", text.Length);
        writer.Write(text);
    }

    private static void Write(BinaryWriter writer, params ReadOnlySpan<object> values)
    {
        foreach (var value in values)
        {
            switch (value)
            {
                case bool flag: writer.Write(flag); break;
                case byte number: writer.Write(number); break;
                case short number: writer.Write(number); break;
                case int number: writer.Write(number); break;
                case float number: writer.Write(number); break;
                default: writer.Write((string)value); break;
            }
        }
    }
}
