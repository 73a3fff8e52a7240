namespace Tessaroon.Art;

/// <summary>Puts a head together from its pieces, from the skull outwards.</summary>
public static class Head
{
    public static void Front(PeoplePen p)
    {
        var who = p.Who;
        var skull = p.Shape(who.Face);
        p.Tones(skull, who.Skin, 8);
        p.Inside(skull, () =>
        {
            var blush = Palette.Mix(who.Skin, SKColor.Parse("#F0563F"), 0.3f);
            p.Dot(-25, 23, 11, 7, blush);
            p.Dot(43, 22, 7, 7, blush);
            Shadow(p, who.Hair.Front, 3, 7);
            if (who.Hat is not null) Shadow(p, who.Hat.Front, 3, 9);
        });
        p.Line(skull, 5);
        Ear(p, -44);
        foreach (var mark in who.Marks) mark(p);
        who.Beard?.Invoke(p);
        who.Mouth(p);
        who.Eyes(p);
        who.Nose(p);
        who.Brows(p);
        who.Hair.Front(p);
        Hat(p, who.Hat?.Front);
        who.Extra?.Invoke(p);
    }

    public static void Rear(PeoplePen p)
    {
        var who = p.Who;
        p.Solid(p.Shape(Faces.Round), who.Skin, 5);
        Ear(p, 45);
        (who.Hair.Rear ?? Hairs.Nape)(p);
        Hat(p, who.Hat?.Rear ?? who.Hat?.Front);
    }

    public static void Behind(PeoplePen p)
    {
        p.Who.Hair.Behind?.Invoke(p);
        Hat(p, p.Who.Hat?.Behind);
    }

    /// <summary>Hats sit a little high, so that the brows stay visible.</summary>
    private static void Hat(PeoplePen p, Action<PeoplePen>? draw) => p.Place(0, -5, () => draw?.Invoke(p));

    private static void Ear(PeoplePen p, float x)
    {
        p.Oval(x, 9, 9, 12, p.Who.Skin, 4, 3);
        p.Place(x, 9, () => p.Line("M-2,-5 C4,-5 3,3 -1,4", 3, Palette.Mix(p.Who.Skin, Palette.Plum, 0.5f)));
    }

    /// <summary>What sits on the head throws its own shape on the face.</summary>
    private static void Shadow(PeoplePen p, Action<PeoplePen> piece, float dx, float dy)
    {
        using var paint = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(Palette.Shade(p.Who.Skin, 0.34f), SKBlendMode.SrcIn) };
        p.Canvas.SaveLayer(paint);
        p.Canvas.Translate(dx, dy);
        piece(p);
        p.Canvas.Restore();
    }
}
