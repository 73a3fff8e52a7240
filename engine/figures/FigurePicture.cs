namespace Tessaroon.Engine;

/// <summary>A sprite on a bone: stiff, or bent by a mesh. The box is where it lies in the bone's space.</summary>
internal sealed record FigurePicture(string Name, Sprite? Sprite, Rect Box, FigureMesh? Mesh);
