using System.Globalization;
using System.Text;

namespace Tessaroon.Art;

/// <summary>Writes a figure down by watching a kit pose it, so that the game shows what the kit draws and no rule is kept twice.</summary>
/// <param name="rest">Where each bone stands at rest, as the kits count: y down, from the ground between the feet.</param>
public sealed class Rig(IReadOnlyDictionary<string, SKMatrix> rest, float density)
{
    private const int SamplesInAStep = 8;

    /// <summary>Which of a bone's <see cref="Numbers"/> is its turn.</summary>
    private const int Turn = 2;

    /// <summary>What <see cref="Measure"/> tells of a bone, in that order, and how far each may be off.</summary>
    private static readonly (string Name, float Tolerance)[] Numbers =
        [("x", 0.1f), ("y", 0.1f), ("turn", 0.1f), ("scale-x", 0.0005f), ("scale-y", 0.0005f)];

    private readonly StringBuilder text = new();
    private readonly List<(string Name, string? Parent)> bones = [];
    private readonly List<Drawing> pictures = [];

    public FigureArt ToArt() => new(text.ToString(), pictures);

    public void Bone(string name, string? parent = null)
    {
        bones.Add((name, parent));
        var own = Measure(rest, name, parent);
        Line($"bone {name}{(parent is null ? "" : " in " + parent)} at {Short(own[0])} {Short(own[1])} turn {Short(own[Turn])}");
    }

    /// <summary>A slot in front of all earlier ones, painted around its bone somewhere within the room.</summary>
    public void Picture(string bone, SKRect room, Action<Pen> paint)
    {
        if (Paint(bone, room, paint)) Line($"slot {bone} on {bone}\n  picture {bone}");
    }

    /// <summary>Another picture for the latest slot. A move shows it through <see cref="RigMove.Shows"/>.</summary>
    public void Spare(string name, SKRect room, Action<Pen> paint)
    {
        if (Paint(name, room, paint)) Line($"  picture {name}");
    }

    public void Move(RigMove move)
    {
        Line($"\nmove {move.Name} {Short(move.Seconds)}{(move.Loops ? " loops" : "")}");
        var count = move.Steps * SamplesInAStep;
        var poses = Enumerable.Range(0, count + 1).Select(i => move.Places(i / (float)count)).ToArray();
        foreach (var (bone, parent) in bones)
        {
            var atRest = Measure(rest, bone, parent);
            var samples = Array.ConvertAll(poses, pose => Measure(pose, bone, parent));
            for (var i = 0; i <= count; i++)
            {
                var before = i == 0 ? atRest[Turn] : samples[i - 1][Turn];
                samples[i][Turn] = before + MathF.IEEERemainder(samples[i][Turn] - before, 360);
            }

            foreach (var (number, (name, tolerance)) in Numbers.Index())
            {
                var values = Array.ConvertAll(samples, sample => sample[number]);
                if (values.Any(value => Math.Abs(value - atRest[number]) > tolerance))
                    Line($"  {name} {bone} {Keys(values, move, tolerance)}");
            }
        }

        foreach (var (slot, picture) in move.Shows) Line($"  show {slot} 0: {picture}");
        if (move.Lands is { } share) Line($"  cue hit at {Short(share * move.Seconds)}");
    }

    private bool Paint(string name, SKRect room, Action<Pen> paint)
    {
        if (Extent.Of(room, paint) is not { } filled) return false;

        // A clear rim keeps the edges smooth when the picture is turned.
        pictures.Add(Drawing.Around(SKRectI.Inflate(filled, 2, 2), paint, name) with { Density = density });
        return true;
    }

    /// <summary>One smooth key for each step where that is exact, as it is for most joints; otherwise every sample.</summary>
    private static string Keys(float[] values, RigMove move, float tolerance)
    {
        if (values.Max() - values.Min() <= tolerance) return $"0: {Short(values[0])}";
        var smooth = values.SkipLast(1).Index().All(sample =>
        {
            var step = sample.Index / SamplesInAStep * SamplesInAStep;
            var part = sample.Index % SamplesInAStep / (float)SamplesInAStep;
            return Math.Abs(float.Lerp(values[step], values[step + SamplesInAStep], part * part * (3 - 2 * part)) - sample.Item) <= tolerance;
        });
        return string.Join(", ", values.Index().Where(sample => !smooth || sample.Index % SamplesInAStep == 0).Select(sample =>
            $"{Short(move.Seconds * sample.Index / (values.Length - 1))}: {Short(sample.Item)}"
            + (smooth && sample.Index > 0 ? " Smooth" : "")));
    }

    /// <summary>A bone's numbers against its parent, with y turned upwards.</summary>
    private static float[] Measure(IReadOnlyDictionary<string, SKMatrix> places, string bone, string? parent)
    {
        var own = parent is null ? places[bone] : places[bone].PostConcat(places[parent].Invert());
        var turn = float.RadiansToDegrees(MathF.Atan2(own.SkewY, own.ScaleX));
        return [own.TransX, -own.TransY, -turn, float.Hypot(own.ScaleX, own.SkewY), float.Hypot(own.SkewX, own.ScaleY)];
    }

    private static string Short(float number) =>
        (MathF.Round(number, Math.Abs(number) < 2.5f ? 4 : 2) + 0).ToString("0.####", CultureInfo.InvariantCulture);

    private void Line(string line) => text.Append(line).Append('\n');
}
