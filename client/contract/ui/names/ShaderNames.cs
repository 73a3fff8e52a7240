namespace Tessaroon.Client;

/// <summary>The names of the shaders that grey an image.</summary>
public static class ShaderNames
{
    public const string ImageGray = "Widget/" + nameof(ImageGray);
    public const string ImageGrayAndColor = "Widget/" + nameof(ImageGrayAndColor);
}
