/*
 * Derives the swipe between two objects from the longer axis of the way between their world
 * positions.
 */
namespace Tessaroon.Client;

/// <summary>A gesture on the board, and where it begins and ends.</summary>
public readonly record struct GuideBattleData(eGuideFingerOperate type, Vector2 start, Vector2 end)
{
    public static GuideBattleData Of(Transform first, Transform second)
    {
        var (start, end) = (first.WorldPosition, second.WorldPosition);
        var way = end - start;
        var sideways = way.X > 0 ? eGuideFingerOperate.L_R : eGuideFingerOperate.R_L;
        var upright = way.Y > 0 ? eGuideFingerOperate.B_T : eGuideFingerOperate.T_B;
        // A way of (150, -20) gives L_R and (20, -150) gives T_B; equal lengths count as upright.
        return new(MathF.Abs(way.X) > MathF.Abs(way.Y) ? sideways : upright, start, end);
    }
}
