using System.Runtime.CompilerServices;

namespace Tessaroon.Art;

/// <summary>
/// The artifacts, 200 by 200, on an aura that shows their quality. A new one is a field in one of these files.
/// </summary>
[PictureSet("artifacticon")]
public static partial class ArtifactArt
{
    private static Drawing Artifact(int quality, Action<Pen> draw, [CallerMemberName] string name = "") => new(200, 200, pen =>
    {
        Aura.Draw(pen, quality);
        draw(pen);
    }, name);
}
