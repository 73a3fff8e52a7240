namespace Tessaroon.Client;

/// <summary>Where a window is asked to stand. <see cref="None"/> keeps what was registered.</summary>
public enum AlignType
{
    Center, TopLeft, Top, TopRight, Left, Right, BottomLeft, Bottom, BottomRight, None,
}
