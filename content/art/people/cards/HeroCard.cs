namespace Tessaroon.Art;

/// <summary>A hero as a card of 210 by 250: bust on the colour of the element, frame and stars of the quality.</summary>
public static class HeroCard
{
    [PictureSet("herocard")]
    public static IEnumerable<Drawing> All => Heroes.All.Select(Of);

    public static Drawing Of(Person who) => new(210, 250, pen => pen.Place(9.5f, 0, () => Draw(pen.Canvas, who), 0.955f), who.ShortName);

    private static void Draw(SKCanvas canvas, Person who)
    {
        var p = new PeoplePen(canvas, who);
        var colour = Palette.Of(who.Element);
        var window = QualityFrame.Opening;

        p.Inside(window, () => Background(p, colour));
        QualityFrame.Draw(p, who.Quality);
        Bust(p, window);
        QualityFrame.Stars(p, who.Quality);
        p.Place(174, 204, () =>
        {
            p.Oval(0, 0, 20, 20, colour, 5, 4);
            p.Place(0, 0, () => p.Fill(ElementSign.Path(who.Element), Palette.Milk), 0.76f);
        });
    }

    private static void Background(PeoplePen p, SKColor colour)
    {
        p.Dot(100, 130, 200, 200, colour);
        for (var ray = 0; ray < 12; ray++)
        {
            p.Place(104, 126, () => p.Fill("M0,0 L-28,-220 L28,-220Z", Palette.Light(colour, 0.2f)), degrees: ray * 30 + 8);
        }
        p.Dot(104, 124, 74, 74, Palette.Light(colour, 0.5f));
        p.Fill("M0,196 C50,180 150,180 200,196 L200,260 L0,260Z", Palette.Shade(colour, 0.24f));
    }

    /// <summary>The body stays in the window; head and weapon grow over the frame. Tall hats push the head down a little.</summary>
    private static void Bust(PeoplePen p, SKPath window)
    {
        var build = p.Who.Build;
        var figure = new Figure(p.Who);
        var pose = p.Who.Portrait.At(0);
        var above = -figure.Parts.First(part => part.Bone == Bone.Head).Bounds().Top - 40 * build.Head;
        var middle = Math.Clamp(above * 1.04f + 5, 122, 138);
        var size = Math.Min(1.04f, (middle - 5) / above);

        var free = Shapes.Drawn(path => path.AddRect(new(-10, 0, 210, QualityFrame.Window.Bottom)));
        using var shadow = SKImageFilter.CreateDropShadow(5, 5, 0, 0, Palette.Plum.WithAlpha(80));
        using var layer = new SKPaint { ImageFilter = shadow };
        p.Inside(free, () =>
        {
            p.Canvas.SaveLayer(layer);
            figure.Draw(p.Canvas, pose, (bone, draw) =>
            {
                if (bone is not (Bone.Head or Bone.BackHair or Bone.LeftTool or Bone.LeftHand or Bone.RightTool))
                {
                    p.Canvas.ClipPath(window, SKClipOperation.Intersect, true);
                }
                p.Canvas.Translate(110 + (build.Shoulder - 36) * 0.6f, middle);
                p.Canvas.Scale(size);
                p.Canvas.Translate(0, build.FaceHeight);
                draw();
            });
            p.Canvas.Restore();
        });
        p.Canvas.Save();
        p.Canvas.ClipRect(new(0, 200, 200, 220));
        p.Line(window, 5);
        p.Canvas.Restore();
    }
}
