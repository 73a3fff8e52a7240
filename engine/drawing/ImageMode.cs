namespace Tessaroon.Engine;

/// <summary>How a picture covers its rectangle.</summary>
public enum ImageMode
{
    /// <summary>The margins of the picture keep their size and the middle stretches. Without margins that is plain stretching.</summary>
    Sliced,

    /// <summary>Stretched as a whole, margins or not.</summary>
    Plain,

    /// <summary>Repeated at its own size from the lower left corner.</summary>
    Tiled,
}
