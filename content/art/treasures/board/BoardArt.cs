namespace Tessaroon.Art;

/// <summary>
/// What lies on the match board, 120 by 120. Every token has its own silhouette, so that colour is never needed to tell them apart.
/// </summary>
[PictureSet("battleuimatch")]
public static partial class BoardArt
{
    private const int Size = 120;
}
