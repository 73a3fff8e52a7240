namespace Tessaroon.Art;

/// <summary>
/// The name of the game as a picture, 1000 wide, with the base point in the middle of its base line. Its two o are a sleepy
/// neighbour who winks.
/// </summary>
[PictureSet("title")]
public static class LogoArt
{
    private const string Name = "Tessaroon";
    private const float Overlap = -3, Bend = 46, Depth = 24;

    private static readonly SKColor Top = SKColor.Parse("#FFE37A"), Middle = SKColor.Parse("#FFB735"), Low = SKColor.Parse("#F4772B"),
        Side = SKColor.Parse("#9C3D2E"), Skin = SKColor.Parse("#A5DE7C");

    public static readonly Drawing Logo = Drawing.Around(new(-560, -230, 560, 120), pen => Draw(pen, Name)) with { Density = 1.5f };

    /// <summary>Letters of the logo, 1000 wide, around the middle of their base line.</summary>
    internal static void Draw(Pen pen, string text)
    {
        var letters = Set(text);
        using var all = Shapes.Drawn(path =>
        {
            foreach (var (letter, _, place) in letters) path.AddPath(LogoLetters.Outline(letter), place);
        });

        using (var shadow = new SKPath(all))
        {
            shadow.Offset(0, Depth + 16);
            pen.Line(shadow, 46, Palette.Plum.WithAlpha(70));
        }
        pen.Sink(all, Depth, Palette.Plum, outline: 36);
        pen.Sink(all, Depth, Side, outline: 10);

        foreach (var (letter, i, place) in letters)
        {
            pen.Canvas.Save();
            pen.Canvas.Concat(place);
            if (letter == 'o')
                Eye(pen, awake: i == text.IndexOf('o'));
            else
                Letter(pen, letter);
            pen.Canvas.Restore();
        }
    }

    /// <summary>Letters on a gentle arch, each turned with it.</summary>
    private static (char Letter, int Index, SKMatrix Place)[] Set(string text)
    {
        var length = text.Sum(LogoLetters.Width) - Overlap * (text.Length - 1);
        var x = -length / 2;
        var size = 1000 / length;
        return [.. text.Select((letter, i) =>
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

    private static void Letter(Pen pen, char letter)
    {
        using var face = LogoLetters.Outline(letter);
        pen.Line(face, 13);
        Gold(pen, face);
        pen.Inside(face, () =>
        {
            pen.Edge(face, SKColors.White.WithAlpha(150), 4, 6);
            pen.Edge(face, Side.WithAlpha(90), -3, -7);
        });
    }

    private static void Gold(Pen pen, SKPath face)
    {
        pen.Fill(face, SKShader.CreateLinearGradient(new(0, -170), new(0, 0), [Top, Middle, Low], [0, 0.5f, 1], SKShaderTileMode.Clamp));
    }

    /// <summary>An o with somebody in it: one looks, one winks.</summary>
    private static void Eye(Pen pen, bool awake)
    {
        Letter(pen, 'o');
        var x = LogoLetters.Width('o') / 2;
        using var hole = Shapes.Oval(new(x, -77), 35, 48);
        pen.Fill(hole, awake ? SKColors.White : Skin);
        if (awake)
        {
            pen.Fill(Shapes.Oval(new(x + 7, -70), 19, 26), Palette.Plum);
            pen.Fill(Shapes.Oval(new(x + 1, -82), 7, 10), SKColors.White);
        }
        else
        {
            pen.Inside(hole, () =>
            {
                pen.Fill(Shapes.Oval(new(x, -30), 44, 36), Palette.Light(Skin, 0.45f));
                pen.Line(Shapes.Svg("M14,-62 C36,-84 74,-84 96,-62"), 11);
            });
        }
        pen.Line(hole, 9);
    }
}
