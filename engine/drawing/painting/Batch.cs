namespace Tessaroon.Engine;

/// <summary>Quads that follow one another and use the same textures: one draw call.</summary>
/// <param name="InnerMask">With <paramref name="OuterMask"/>, the pages of <see cref="DrawList.MaskUvs"/>; both or none.</param>
/// <param name="HasLooks">Whether any vertex has a look; the others can take a cheaper shader.</param>
public record struct Batch(
    TexturePage Page, TexturePage? InnerMask, TexturePage? OuterMask, int FirstVertex, int VertexCount, bool HasLooks);
