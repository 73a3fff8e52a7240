namespace Tessaroon.Engine;

/// <summary>The way in which the value of a slider or a scroll bar rises.</summary>
public enum TrackDirection
{
    LeftToRight,
    RightToLeft,
    BottomToTop,
    TopToBottom,
}
