namespace Tessaroon.Art;

/// <summary>What a side is made of: paints the whole sheet, which is clipped and outlined by the solid.</summary>
public delegate void Finish(Surface side);
