namespace Tessaroon.Art;

/// <summary>An instrument turns a note into mono samples, as long as it needs to ring out.</summary>
public delegate float[] Instrument(Note note);
