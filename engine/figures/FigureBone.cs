namespace Tessaroon.Engine;

/// <summary>A joint of a figure. Its five numbers stand in a pose from <see cref="Start"/> on; the parent is -1 for none.</summary>
internal readonly record struct FigureBone(string Name, int Parent, int Start)
{
    /// <summary>The names of its numbers in the text, in their order.</summary>
    public static readonly string[] Numbers = ["x", "y", "turn", "scale-x", "scale-y"];

    /// <summary>From the bone's space to the figure's, given the same of the bones before it.</summary>
    public Matrix3x2 Place(ReadOnlySpan<float> pose, ReadOnlySpan<Matrix3x2> places)
    {
        var own = pose.Slice(Start, 5);
        var (sin, cos) = float.SinCos(float.DegreesToRadians(own[2]));
        var local = new Matrix3x2(cos * own[3], sin * own[3], -sin * own[4], cos * own[4], own[0], own[1]);
        return Parent < 0 ? local : local * places[Parent];
    }
}
