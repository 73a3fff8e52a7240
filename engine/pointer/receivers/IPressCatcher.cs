namespace Tessaroon.Engine;

/// <summary>Sees every press below its object first, as a gliding list must: the finger stops it and presses nothing in it.</summary>
public interface IPressCatcher
{
    /// <returns>True when the press may become a drag, but no down, up or click.</returns>
    bool CatchesPress(PointerEvent pointer);
}
