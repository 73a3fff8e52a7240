using System.Numerics;

namespace Tessaroon.Art;

/// <summary>
/// Where the levels of a chapter stand, in canvas units from the middle of its window, y upwards. Like <see cref="MapLayout"/>
/// it is compiled into the rows too.
/// </summary>
internal static class ChapterLayout
{
    /// <summary>Stages 1 to 10.</summary>
    public static readonly Vector2[] Stages =
    [
        new(-370, -510), new(-130, -580), new(120, -550), new(310, -412), new(120, -248),
        new(-140, -310), new(-368, -192), new(-220, 34), new(40, 60), new(260, 240),
    ];

    public static readonly Vector2 Lookout = new(-82, -140);

    /// <summary>A point of the soft bow that leads to a stage from the one before.</summary>
    public static Vector2 OnRoadTo(int stage, float share)
    {
        var before = At(stage - 2);
        var from = At(stage - 1);
        var to = At(stage);
        var after = At(stage + 1);
        var leave = from + ((to - before) / 6);
        var arrive = to - ((after - from) / 6);
        var middle = Vector2.Lerp(leave, arrive, share);
        var early = Vector2.Lerp(Vector2.Lerp(from, leave, share), middle, share);
        var late = Vector2.Lerp(middle, Vector2.Lerp(arrive, to, share), share);
        return Vector2.Lerp(early, late, share);
    }

    private static Vector2 At(int stage) => Stages[Math.Clamp(stage, 1, Stages.Length) - 1];
}
