using System.Numerics;
using Tessaroon.Art;
using Tessaroon.Engine;

namespace Tessaroon.Content.Tests;

public sealed class FigureExportTests
{
    /// <summary>The hips are sampled, so they may be a little off between two samples.</summary>
    private const float Tolerance = 0.6f;

    [Theory]
    [InlineData("Dorro", false)]
    [InlineData("Lirren", false)]
    [InlineData("Aldo", false)]
    [InlineData("KingYawn", true)]
    public void A_person_moves_in_the_engine_as_the_kit_poses_it(string name, bool rear)
    {
        var who = Heroes.All.Concat(Zombies.Bosses).Single(each => each.ShortName == name);
        var kit = new Art.Figure(who, rear);
        var shown = Show(PeopleRig.Of(who, 1, rear));
        (string, Move)[] moves = [("walk", who.Walk), ("attack", who.Attack), ("cheer", Moves.Cheer), ("portrait", who.Portrait)];
        foreach (var (played, move) in moves)
        {
            for (var time = 0f; time < move.Seconds; time += 0.037f)
            {
                shown.Play(played, from: time);
                foreach (var (bone, place) in kit.Places(move.At(time)))
                    Assert.Equal(0, Vector2.Distance(new(place.TransX, -place.TransY), shown.PositionOf($"{bone}")!.Value), Tolerance);
            }
        }
    }

    [Fact]
    public void A_titan_strikes_in_the_engine_as_the_kit_poses_it()
    {
        var titan = Titans.Soaker;
        var shown = Show(TitanRig.Of(titan));
        for (var share = 0f; share < 1; share += 0.07f)
        {
            shown.Play("attack", from: share * shown.Data!.FindMove("attack")!.Seconds);
            foreach (var (name, part, place) in titan.Places(TitanPose.Strike(share)))
            {
                var pivot = place.MapPoint(part.PivotX, part.PivotY);
                Assert.Equal(0, Vector2.Distance(new(pivot.X - 250, 585 - pivot.Y), shown.PositionOf(name)!.Value), Tolerance);
            }
        }
    }

    private static Engine.Figure Show(FigureArt art) => new() { Data = FigureData.Parse(art.Text, "exported.figure", Sprite.Missing) };
}
