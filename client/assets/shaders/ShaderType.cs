namespace Tessaroon.Client;

/// <summary>The effects that <see cref="ShaderManager.SetEffect"/> knows.</summary>
public enum ShaderType
{
    None,
    Gray,
    White,
    White2,
    Blend,
    ColorFill,
    ColorGraphic,
    ImageGray,
    ImageGrayAndColor,
    Additive,
    Count,
}
