namespace Tessaroon.Art;

/// <summary>A giant of 500 by 600 in five parts. The origin is the upper left corner, the ground lies at 585.</summary>
public sealed record TitanArt(string Name, Element Element, TitanPart Body,
    TitanPart Head, TitanPart Jaw, TitanPart LeftArm, TitanPart RightArm)
{
    /// <summary>Big pictures have a bolder line.</summary>
    public const float Thickness = 1.3f;

    private static readonly SKPoint Ground = new(250, 585);

    public static readonly SKSizeI Size = new(500, 600);

    /// <summary>All parts with their places in a pose, the hindmost first.</summary>
    public IEnumerable<(string Name, TitanPart Part, SKMatrix Place)> Places(TitanPose pose)
    {
        var body = SKMatrix.CreateScale(1 - pose.Breath / 2, 1 + pose.Breath, Ground.X, Ground.Y)
            .PostConcat(SKMatrix.CreateRotationDegrees(pose.Lean, Ground.X, Ground.Y))
            .PostConcat(SKMatrix.CreateTranslation(0, -pose.Rise));
        var head = Turn(Head, pose.Head).PostConcat(body);
        return
        [
            (nameof(Body), Body, body),
            (nameof(Jaw), Jaw, SKMatrix.CreateTranslation(0, pose.Jaw).PostConcat(head)),
            (nameof(Head), Head, head),
            (nameof(LeftArm), LeftArm, Turn(LeftArm, pose.LeftArm).PostConcat(body)),
            (nameof(RightArm), RightArm, Turn(RightArm, -pose.RightArm).PostConcat(body)),
        ];
    }

    public static void Shadow(Pen pen) => pen.Ground(Ground.X, Ground.Y - 6, 200, 20);

    public void Draw(SKCanvas canvas, TitanPose pose)
    {
        Shadow(new Pen(canvas));
        foreach (var (_, part, place) in Places(pose))
        {
            canvas.Save();
            canvas.Concat(place);
            part.Draw(new Pen(canvas, Thickness));
            canvas.Restore();
        }
    }

    private static SKMatrix Turn(TitanPart part, float degrees) => SKMatrix.CreateRotationDegrees(degrees, part.PivotX, part.PivotY);
}
