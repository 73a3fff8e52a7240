namespace Tessaroon.Client;

/// <summary>A view on the face layer. A separate one is shown and hidden on its own, not with the layer.</summary>
public sealed record ElementData(UIView content, bool separate);
