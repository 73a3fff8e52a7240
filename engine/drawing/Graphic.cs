namespace Tessaroon.Engine;

/// <summary>Anything that is seen: a picture, a text, a figure, particles. An object shows one.</summary>
public abstract class Graphic : Component
{
    public Colour Colour { get; set; } = Colour.White;

    /// <summary>Whether it catches the pointer, seen or not.</summary>
    public bool Touchable { get; set; }
}
