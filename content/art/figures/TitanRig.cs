/*
 * Turns a titan's parts and poses into a figure by feeding a Rig. Of declares the bones, then adds
 * the pictures from back to front, and then records the moves. The local Places tells for a pose
 * where the bones stand, measured from the feet. Its names must include every bone declared, since
 * Rig looks them up by name.
 */
namespace Tessaroon.Art;

/// <summary>A titan as a figure with the moves idle, attack and sleep.</summary>
public static class TitanRig
{
    private const string Ground = "Shadow";

    public static FigureArt Of(TitanArt titan)
    {
        var feet = new SKPoint(titan.Body.PivotX, titan.Body.PivotY);
        var rig = new Rig(Places(default), density: 2);
        rig.Bone(Ground);
        rig.Bone(nameof(titan.Body));
        rig.Bone(nameof(titan.Head), nameof(titan.Body));
        rig.Bone(nameof(titan.Jaw), nameof(titan.Head));
        rig.Bone(nameof(titan.LeftArm), nameof(titan.Body));
        rig.Bone(nameof(titan.RightArm), nameof(titan.Body));

        rig.Picture(Ground, Room(feet), Placed(feet, TitanArt.Shadow));
        var shut = new List<(string, string)>();
        foreach (var (name, part, _) in titan.Places(default))
        {
            var pivot = new SKPoint(part.PivotX, part.PivotY);
            rig.Picture(name, Room(pivot), Placed(pivot, Bold(part.Draw)));
            if (part.DrawAsleep is not { } drawAsleep) continue;
            // Must come right after the part's own picture, because Spare adds to the latest slot.
            rig.Spare(name + "Asleep", Room(pivot), Placed(pivot, Bold(drawAsleep)));
            shut.Add((name, name + "Asleep"));
        }

        var idle = new RigMove("idle", 2.4f, Loops: true, Steps: 3, share => Places(TitanPose.Idle(share)));
        rig.Move(idle);
        // The blow lands at 0.6 of 0.9 seconds, so Rig writes the cue at 0.54.
        rig.Move(new("attack", 0.9f, Loops: false, Steps: 5, share => Places(TitanPose.Strike(share))) { Lands = 0.6f });
        rig.Move(new("sleep", 4.8f, Loops: true, Steps: 3, share => Places(TitanPose.Sleep(share))) { Shows = shut });
        rig.Move(idle with { Name = "animation" });
        return rig.ToArt();

        static SKRect Room(SKPoint pivot) =>
            SKRect.Inflate(SKRect.Create(-pivot.X, -pivot.Y, TitanArt.Size.Width, TitanArt.Size.Height), 60, 60);

        static Action<Pen> Placed(SKPoint pivot, Action<Pen> paint) => pen => pen.Place(-pivot.X, -pivot.Y, () => paint(pen));

        // The new pen draws on the canvas that Placed has already shifted, so the pivot still lies
        // at 0 0.
        static Action<Pen> Bold(Action<Pen> paint) => pen => paint(new(pen.Canvas, TitanArt.Thickness));

        // The kit places whole sheets; a bone is the pivot on its sheet.
        Dictionary<string, SKMatrix> Places(TitanPose pose) =>
            new(titan.Places(pose).Select(placed => KeyValuePair.Create(
                placed.Name,
                SKMatrix.CreateTranslation(placed.Part.PivotX, placed.Part.PivotY)
                    .PostConcat(placed.Place)
                    .PostConcat(SKMatrix.CreateTranslation(-feet.X, -feet.Y)))))
            {
                // Rig measures every bone in every pose, so Ground needs an entry too. As it is
                // the same in all of them, it gets no keys and the shadow stays still.
                [Ground] = SKMatrix.Identity,
            };
    }
}
