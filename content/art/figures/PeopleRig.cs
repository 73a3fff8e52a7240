namespace Tessaroon.Art;

/// <summary>A person as a figure with the moves idle, walk, attack, hit, cheer, sleep and portrait.</summary>
public static class PeopleRig
{
    /// <summary>Pixels to a unit, by how large a figure is shown: on a page of its own, in a fight, or only in the streets.</summary>
    public const float Close = 3, Near = 2, Far = 1;

    private const string Ground = "Shadow", Hips = "Hips";

    /// <summary>A sword is down, and an arrow away, when three of the five steps are done.</summary>
    private const float BlowLands = 0.6f;

    private static readonly SKMatrix OnTheBack = SKMatrix.CreateRotationDegrees(-78).PostConcat(SKMatrix.CreateTranslation(128, -18));

    public static FigureArt Of(Person who, float density, bool rear = false)
    {
        var figure = new Figure(who, rear);
        var rig = new Rig(Places(new float[Enum.GetValues<Joint>().Length]), density);
        rig.Bone(Ground);
        rig.Bone(Hips);
        foreach (var part in figure.Parts.OrderBy(part => part.Bone)) rig.Bone(part.Bone.ToString(), part.Parent?.ToString() ?? Hips);

        rig.Picture(Ground, Part.Room, pen => figure.Shadow(pen.Canvas));
        foreach (var part in figure.Parts) rig.Picture(part.Bone.ToString(), Part.Room, pen => pen.Canvas.DrawPicture(part.Picture));

        rig.Move(Named("idle", Moves.Idle));
        rig.Move(Named("walk", who.Walk));
        rig.Move(Named("attack", who.Attack) with { Lands = BlowLands });
        rig.Move(Named("hit", Moves.Hit));
        rig.Move(Named("cheer", Moves.Cheer));
        rig.Move(new("sleep", Moves.Sleep.Seconds, Loops: true, Steps: 2, share => Lying(Moves.Sleep.At(share * Moves.Sleep.Seconds))));
        rig.Move(Named("portrait", who.Portrait));

        // What dialogs and windows play when their row names no move.
        rig.Move(Named("animation", Moves.Idle));
        return rig.ToArt();

        RigMove Named(string name, Move move) => new(
            name, move.Seconds, move.Loops, Math.Max(move.Rows.Length - (move.Loops ? 0 : 1), 1),
            share => Places(move.At(share * move.Seconds)));

        // On the back, with the middle of the body where the feet stood. The shadow stays on the ground.
        Dictionary<string, SKMatrix> Lying(float[] pose) => Places(pose).ToDictionary(
            place => place.Key,
            place => place.Key == Ground ? place.Value : place.Value.PostConcat(OnTheBack));

        Dictionary<string, SKMatrix> Places(float[] pose)
        {
            var places = figure.Places(pose).ToDictionary(place => place.Key.ToString(), place => place.Value);
            places[Ground] = SKMatrix.Identity;
            places[Hips] = SKMatrix.CreateTranslation(0, places[nameof(Bone.Torso)].TransY);
            return places;
        }
    }
}
