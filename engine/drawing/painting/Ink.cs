using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;

namespace Tessaroon.Engine;

/// <summary>A colour and a material, packed as a <see cref="Vertex"/> carries them.</summary>
internal readonly record struct Ink(uint Colour, uint Look)
{
    private const uint GreyBit = 0x8000_0000, Channels = 0x00FF_FFFF;

    private static readonly Vector3 Luminance = new(0.299f, 0.587f, 0.114f);

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static Ink Of(Vector4 colour, in Material material, bool additive)
    {
        colour = Vector4.ClampNative(colour, Vector4.Zero, Vector4.One);
        var premultiplied = colour.WithElement(3, 1) * colour.W;
        return material.Look == Engine.Look.Normal && !additive ? new(Pack(premultiplied), 0) : WithLook(premultiplied, material, additive);
    }

    public static uint Lerp(uint from, uint to, float share) => from == to ? from : Pack(Vector4.Lerp(Unpack(from), Unpack(to), share));

    private static Ink WithLook(Vector4 premultiplied, in Material material, bool additive)
    {
        var light = premultiplied.AsVector3();
        var alpha = premultiplied.W;
        var look = 0u;
        switch (material.Look)
        {
            case Engine.Look.Grey:
                light = new(Vector3.Dot(light, Luminance));
                look = GreyBit;
                break;
            case Engine.Look.GreyTinted:
                look = GreyBit;
                break;
            case Engine.Look.Fill:
                var fill = material.FillColour;
                var phase = Math.Clamp(material.Amount * material.FillColour.A, 0, 1);
                light *= 1 - phase;
                look = Pack(Vector4.Clamp(new(fill.R, fill.G, fill.B, 0), Vector4.Zero, Vector4.One) * phase * alpha);
                break;
            case Engine.Look.Bright:
                light *= Math.Clamp(material.Amount, 0, 1);
                look = (uint)Math.Clamp(MathF.Round((material.Amount - 1) * 64), 0, 127) << 24;
                break;
        }

        var colour = Pack(new(light, alpha));
        return new(additive || material.Look == Engine.Look.Additive ? colour & Channels : colour, look);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    private static uint Pack(Vector4 channels)
    {
        // The four numbers fit a byte each. The shuffle puts their lowest bytes, at 0, 4, 8 and 12, next to each other.
        var whole = Vector128.ConvertToInt32Native((channels * 255 + new Vector4(0.5f)).AsVector128()).AsByte();
        return Vector128.Shuffle(whole, Vector128.Create(0x0C08_0400u).AsByte()).AsUInt32().ToScalar();
    }

    private static Vector4 Unpack(uint bytes) => new Vector4((byte)bytes, (byte)(bytes >> 8), (byte)(bytes >> 16), bytes >> 24) / 255;
}
