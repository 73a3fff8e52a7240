namespace Tessaroon.Game.Tests;

/// <summary>How much of a frame still gets through when its connection is cut.</summary>
public enum Cut
{
    Before,
    Midway,
    After,
}
