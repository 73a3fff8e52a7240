namespace Tessaroon.Art;

/// <summary>Draws the parts of a figure in their order, for a front or a rear view.</summary>
public sealed class Cutter(Person who, bool rear)
{
    private readonly Build build = who.Build;

    public IEnumerable<Part> Parts() => (rear ? Rear() : Front()).OfType<Part>();

    /// <summary>An arm that carries something comes before the body, an empty one swings behind it.</summary>
    private IEnumerable<Part?> Front()
    {
        var far = Arm(left: false, who.OffHand);
        var carries = who.OffHand is not null;
        var back = who.Hair.Behind ?? who.Hat?.Behind;
        return
        [
            back is null ? null : OnNeck(Bone.BackHair, Head.Behind), Cape(who.Cape?.Front),
            .. carries ? [] : far,
            .. Leg(left: false), .. Leg(left: true), Body(), .. carries ? far : [],
            OnNeck(Bone.Head, Head.Front), .. Arm(left: true, who.Tool),
        ];
    }

    /// <summary>From behind, the tool arm is still the one nearer to us, but on the other side of the screen.</summary>
    private IEnumerable<Part?> Rear() =>
    [
        .. Arm(left: true, who.OffHand), .. Leg(left: true), .. Leg(left: false), Body(),
        Cape(who.Cape?.Rear ?? who.Cape?.Front), OnNeck(Bone.Head, Head.Rear), .. Arm(left: false, who.Tool),
    ];

    private Part Body() => Cut(Bone.Torso, null, default, p => Torso.Draw(p, rear));

    private Part OnNeck(Bone bone, Action<PeoplePen> draw) => Cut(bone, Bone.Torso, new(2, -build.Torso + 2), p =>
    {
        p.Canvas.Scale(build.Head);
        p.Canvas.Translate(2, -40);
        draw(p);
    });

    private Part? Cape(Action<PeoplePen>? draw) => draw is null ? null : Cut(Bone.Cape, Bone.Torso, new(0, -build.Torso + 6), p =>
    {
        p.Fit = SKMatrix.CreateScale(build.Shoulder / 36, build.Torso / 60);
        draw(p);
    });

    /// <summary>The near hand closes around its thing; what the far hand carries hides that arm, like a shield.</summary>
    private IEnumerable<Part> Arm(bool left, Action<PeoplePen>? tool)
    {
        var (upper, lower, hand, held) = left
            ? (Bone.LeftUpper, Bone.LeftLower, Bone.LeftHand, Bone.LeftTool)
            : (Bone.RightUpper, Bone.RightLower, Bone.RightHand, Bone.RightTool);
        var size = build.Limb;
        var thing = tool is null ? null : Cut(held, hand, default, tool);
        var hides = !left && !rear;
        return new[]
        {
            hides ? null : thing,
            Cut(hand, lower, new(0, (Limbs.LowerArm + 9) * size), tool is null ? Limbs.Palm : Limbs.Fist),
            Cut(lower, upper, new(0, Limbs.UpperArm * size), Limbs.Lower),
            Cut(upper, Bone.Torso, new((left ? -1 : 0.92f) * (build.Shoulder - 6), -build.Torso * 0.78f), Limbs.Upper),
            hides ? thing : null,
        }.OfType<Part>();
    }

    private IEnumerable<Part> Leg(bool left)
    {
        var (leg, foot) = left ? (Bone.LeftLeg, Bone.LeftFoot) : (Bone.RightLeg, Bone.RightFoot);
        var x = left ? -15 * build.Limb : 15 * build.Limb;
        yield return Cut(leg, null, new(x, left == rear ? -3 : 0), Limbs.Leg);
        yield return Cut(foot, leg, new(0, build.Leg), Limbs.Foot);
    }

    private Part Cut(Bone bone, Bone? parent, SKPoint joint, Action<PeoplePen> draw)
    {
        using var recorder = new SKPictureRecorder();
        draw(new(recorder.BeginRecording(Part.Room), who));
        return new(bone, parent, joint, recorder.EndRecording());
    }
}
