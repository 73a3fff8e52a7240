/*
 * Draws an easing as a line of points and moves a dot and a sun by the same function, At, so that
 * the picture and the motion agree.
 */
namespace Tessaroon.Client;

/// <summary>An easing as a curve, with a dot that runs along it and a sun that moves by it.</summary>
public sealed class GalleryEasing : Component
{
    private const int CurveSteps = 80;
    private const float Pass = 1.6f, Rest = 0.5f;

    [Child("Text")] private readonly Text title = null!;
    [Child("Curve")] private readonly Line curve = null!;
    [Child("Curve/Dot")] private readonly Transform dot = null!;
    [Child("Lift/Sun")] private readonly Transform sun = null!;

    public void Show(Ease ease)
    {
        title.Value = $"{ease}";
        // Eighty steps need 81 points, so that both ends, 0 and 1, are on the curve.
        curve.Points = [.. Enumerable.Range(0, CurveSteps + 1).Select(step => At((float)step / CurveSteps))];
        // Time runs from -0.5 to 2.1 in 2.6 seconds. Clamping its share holds the dot for half a
        // second at each end. The tween itself is linear, or the easing would be applied twice.
        Tweens.Value(SceneObject, -Rest, Pass + Rest, Pass + 2 * Rest, time =>
        {
            dot.LocalPosition = At(Math.Clamp(time / Pass, 0, 1));
            sun.LocalPosition = dot.LocalPosition with { X = 0 };
        }).Eased(Ease.Linear).Repeat();

        Vector2 At(float share) => new Vector2(share, ease.At(share)) * curve.Transform.Size;
    }
}
