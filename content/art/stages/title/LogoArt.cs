namespace Tessaroon.Art;

/// <summary>
/// The name of the game as a picture, 1000 wide. The base point is its middle on the base line; it needs 260 above and
/// 50 below. Its two o are a sleepy neighbour who winks.
/// </summary>
public static class LogoArt
{
    const string Name = "Tessaroon";
    const float Overlap = -3, Bend = 46, Depth = 24;

    static readonly SKColor Top = SKColor.Parse("#FFE37A"), Middle = SKColor.Parse("#FFB735"), Low = SKColor.Parse("#F4772B"),
        Side = SKColor.Parse("#9C3D2E"), Skin = SKColor.Parse("#A5DE7C");

    public static readonly Drawing Logo = Drawing.Around(new(-520, -280, 520, 70), pen => Draw(pen.Canvas)) with { Density = 1.5f };

    static void Draw(SKCanvas canvas)
    {
        var ink = new Ink(canvas);
        var letters = Set();
        using var all = new SKPath();
        foreach (var (letter, _, place) in letters)
        {
            var matrix = place;
            all.AddPath(LogoLetters.Outline(letter), ref matrix);
        }

        using (var shadow = new SKPath(all))
        {
            shadow.Offset(0, Depth + 16);
            ink.Line(shadow, 46, Ink.Plum.WithAlpha(70));
        }
        Sink(ink, all, 36, Ink.Plum);
        Sink(ink, all, 10, Side);

        foreach (var (letter, i, place) in letters)
        {
            canvas.Save();
            var matrix = place;
            canvas.Concat(ref matrix);
            if (letter == 'o')
                Eye(ink, awake: i == Name.IndexOf('o'));
            else
                Letter(ink, letter);
            canvas.Restore();
        }
    }

    /// <summary>Gives the letters thickness: copies from below up to the face.</summary>
    static void Sink(Ink ink, SKPath all, float wider, SKColor colour)
    {
        for (var down = Depth; down >= 0; down -= 2)
        {
            using var layer = new SKPath(all);
            layer.Offset(0, down);
            ink.Line(layer, wider, colour);
            ink.Fill(layer, colour);
        }
    }

    /// <summary>Letters on a gentle arch, each turned with it.</summary>
    static (char Letter, int Index, SKMatrix Place)[] Set()
    {
        var length = Name.Sum(LogoLetters.Width) - Overlap * (Name.Length - 1);
        var (x, size) = (-length / 2, 1000 / length);
        return [.. Name.Select((letter, i) =>
        {
            var width = LogoLetters.Width(letter);
            var middle = x + width / 2;
            x += width - Overlap;
            var t = middle / length * 2;
            return (letter, i, SKMatrix.CreateTranslation(-width / 2, 0)
                .PostConcat(SKMatrix.CreateRotationDegrees(t * 7))
                .PostConcat(SKMatrix.CreateTranslation(middle, Bend * t * t))
                .PostConcat(SKMatrix.CreateScale(size, size)));
        })];
    }

    static void Letter(Ink ink, char letter)
    {
        using var face = LogoLetters.Outline(letter);
        ink.Line(face, 13);
        Gold(ink, face);
        ink.Canvas.Save();
        ink.Canvas.ClipPath(face, antialias: true);
        using (var rest = new SKPath(face) { FillType = SKPathFillType.InverseWinding })
        {
            rest.Offset(4, 6);
            ink.Fill(rest, SKColors.White.WithAlpha(150));
        }
        using (var rest = new SKPath(face) { FillType = SKPathFillType.InverseWinding })
        {
            rest.Offset(-3, -7);
            ink.Fill(rest, Side.WithAlpha(90));
        }
        ink.Canvas.Restore();
    }

    static void Gold(Ink ink, SKPath face)
    {
        using var shader = SKShader.CreateLinearGradient(new(0, -170), new(0, 0), [Top, Middle, Low], [0, 0.5f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        ink.Canvas.DrawPath(face, paint);
    }

    /// <summary>An o with somebody in it: one looks, one winks.</summary>
    static void Eye(Ink ink, bool awake)
    {
        Letter(ink, 'o');
        var x = LogoLetters.Width('o') / 2;
        using var hole = Flat.Oval(new(x, -77), 35, 48);
        ink.Fill(hole, awake ? SKColors.White : Skin);
        if (awake)
        {
            ink.Fill(Flat.Oval(new(x + 7, -70), 19, 26), Ink.Plum);
            ink.Fill(Flat.Oval(new(x + 1, -82), 7, 10), SKColors.White);
        }
        else
        {
            ink.Canvas.Save();
            ink.Canvas.ClipPath(hole, antialias: true);
            ink.Fill(Flat.Oval(new(x, -30), 44, 36), Ink.Light(Skin, 0.45f));
            ink.Line(SKPath.ParseSvgPathData("M14,-62 C36,-84 74,-84 96,-62"), 11);
            ink.Canvas.Restore();
        }
        ink.Line(hole, 9);
    }
}
