namespace Tessaroon.Art;

/// <summary>
/// A character in separate parts, each drawn once. A pose only turns and places them, so any runtime that can do the same
/// with textures can play our moves. The origin is the ground between the feet; mirror a figure to let it look left.
/// </summary>
public sealed class Figure
{
    private readonly Build build;

    /// <summary>All parts, the hindmost first.</summary>
    public IReadOnlyList<Part> Parts { get; }

    public Figure(Person who, bool rear = false)
    {
        build = who.Build;
        Parts = [.. new Cutter(who, rear).Parts()];
    }

    public void Draw(SKCanvas canvas, float[] pose) => Draw(canvas, pose, (_, draw) => draw());

    /// <summary>Draws part by part; the wrapper may clip, tint or leave out what it likes.</summary>
    public void Draw(SKCanvas canvas, float[] pose, Action<Bone, Action> wrap)
    {
        var places = Places(pose);
        foreach (var part in Parts)
        {
            canvas.Save();
            var place = places[part.Bone];
            wrap(part.Bone, () =>
            {
                canvas.Concat(place);
                canvas.DrawPicture(part.Picture);
            });
            canvas.Restore();
        }
    }

    /// <summary>Draws it with its shadow, the feet on the given point.</summary>
    public void Stand(SKCanvas canvas, float[] pose, float x, float y, float size, bool left = false) => new Pen(canvas).Place(x, y, () =>
    {
        canvas.Scale(left ? -size : size, size);
        Shadow(canvas);
        Draw(canvas, pose);
    });

    /// <summary>The soft patch under the feet; it stays on the ground when the figure hops.</summary>
    public void Shadow(SKCanvas canvas)
    {
        var width = build.Shoulder * 0.6f + 24;
        new Pen(canvas).Ground(6, -3, width, width * 0.3f);
    }

    /// <summary>Where each part stands in a pose: all that a runtime has to work out.</summary>
    public Dictionary<Bone, SKMatrix> Places(float[] pose)
    {
        var places = new Dictionary<Bone, SKMatrix>();
        foreach (var part in Parts.OrderBy(part => part.Bone)) places[part.Bone] = Place(part, places, pose);
        return places;
    }

    private SKMatrix Place(Part part, Dictionary<Bone, SKMatrix> places, float[] pose)
    {
        var parent = part.Parent is { } bone ? places[bone] : SKMatrix.CreateTranslation(0, -Hips(pose) - pose[(int)Joint.Hop]);
        var turn = part.Bone switch
        {
            Bone.Torso => pose[(int)Joint.Lean],
            Bone.Head or Bone.BackHair => pose[(int)Joint.Head],
            Bone.Cape => pose[(int)Joint.LeftLeg] * 0.2f - pose[(int)Joint.Lean] * 0.6f,
            Bone.LeftUpper => -pose[(int)Joint.LeftUpper],
            Bone.LeftLower => -pose[(int)Joint.LeftLower],
            Bone.LeftHand when Holds(Bone.LeftTool) => pose[(int)Joint.LeftTool] - Turn(parent),
            Bone.RightUpper => -pose[(int)Joint.RightUpper],
            Bone.RightLower => -pose[(int)Joint.RightLower],
            Bone.RightHand when Holds(Bone.RightTool) => pose[(int)Joint.RightTool] - Turn(parent),
            Bone.LeftLeg => -pose[(int)Joint.LeftLeg],
            Bone.LeftFoot => pose[(int)Joint.LeftFoot] - Turn(parent),
            Bone.RightLeg => -pose[(int)Joint.RightLeg],
            Bone.RightFoot => pose[(int)Joint.RightFoot] - Turn(parent),
            _ => 0,
        };
        return SKMatrix.CreateRotationDegrees(turn)
            .PostConcat(SKMatrix.CreateTranslation(part.Joint.X, part.Joint.Y))
            .PostConcat(parent);
    }

    private bool Holds(Bone tool) => Parts.Any(part => part.Bone == tool);

    private static float Turn(SKMatrix place) => MathF.Atan2(place.SkewY, place.ScaleX) * 180 / MathF.PI;

    /// <summary>How high the hips are when the lower foot touches the ground.</summary>
    private float Hips(float[] pose) => Math.Max(
        Reach(pose[(int)Joint.LeftLeg], pose[(int)Joint.LeftFoot]), Reach(pose[(int)Joint.RightLeg], pose[(int)Joint.RightFoot]));

    private float Reach(float leg, float foot)
    {
        var (sin, cos) = MathF.SinCos(foot * MathF.PI / 180);
        return build.Leg * MathF.Cos(leg * MathF.PI / 180) + build.Limb * (14 * cos + (sin > 0 ? 26 * sin : -14 * sin));
    }
}
