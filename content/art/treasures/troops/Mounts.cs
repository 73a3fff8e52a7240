/*
 * Paints three riders on animals, one for each tier of the riders' badge. The methods share one
 * order: rider, legs, body, blanket, then the head and face. The rider comes first so that the
 * animal hides the legs and the figure seems to sit. Legs and Blanket use fixed coordinates, so a
 * changed body outline must still cover the tops of the legs and lie under the blanket.
 */
namespace Tessaroon.Art;

/// <summary>Riders on their animals, on the field of a badge. Everybody looks to the right.</summary>
public static class Mounts
{
    public static void Donkey(Pen pen)
    {
        var grey = SKColor.Parse("#A79FB0");
        TroopBadge.Figure(pen, TroopPeople.Herder, 80, 160, 0.64f);
        Legs(pen, grey);
        // The tail precedes the body, which covers its root; the ears precede the head for the
        // same reason.
        pen.Body(Shapes.Rope(9, "M36 128C22 132 22 146 26 154"), grey, depth: 3);
        pen.Body("M36 118C50 104 104 106 124 112C138 130 136 156 124 164H48C32 158 28 132 36 118Z", grey, depth: 9);
        Blanket(pen, Palette.Red, Palette.Gold);
        pen.Body("M124 84C112 62 116 44 124 36C136 46 140 62 138 82ZM146 82C142 62 148 46 158 38C166 50 164 68 156 84Z", grey, depth: 5);
        pen.Body("M112 134C104 106 116 78 140 76C162 76 170 92 178 108C190 120 186 142 168 142C150 142 142 138 134 150Z", grey, () =>
            pen.Fill("M164 100C190 106 196 150 160 146C150 132 154 112 164 100Z", Palette.Light(grey, 0.6f)), depth: 8);
        // The mane must follow the head, because it falls over the brow and neck.
        pen.Body("M112 112C104 94 114 74 136 74C134 82 128 84 132 92C122 92 122 100 124 106Z", Palette.DarkWood, outline: 4, depth: 4);
        Eye(pen, 148, 98);
        pen.Dot(176, 116, 3.5f);
        pen.Line("M164 132C170 134 176 132 180 128", 4);
    }

    public static void Boar(Pen pen)
    {
        var hide = SKColor.Parse("#8A4B3A");
        TroopBadge.Figure(pen, TroopPeople.Lancer, 78, 154, 0.64f);
        Legs(pen, hide);
        pen.Body("M26 130C30 100 100 92 132 104C146 130 142 160 126 168H44C28 162 22 146 26 130Z", hide, depth: 10);
        Blanket(pen, Palette.Blue, Palette.Cream);
        // The bristles are painted before the head so that it hides their lower edge and only the
        // points show.
        pen.Body(Shapes.Soft(3, "M104 106L106 82L118 92L126 72L138 88L150 74L154 96Z"), Palette.DarkWood, depth: 5);
        pen.Body("M104 140C98 108 116 88 142 90C166 92 176 108 182 118C192 122 192 148 180 150C172 166 116 172 104 140Z", hide, depth: 9);
        pen.Body(Shapes.Soft(4, "M112 102L104 76L132 90Z"), Palette.Light(hide, 0.2f), depth: 4);
        pen.Body(Shapes.Oval(182, 134, 12, 17), SKColor.Parse("#E59A8A"), depth: 5);
        pen.Dot(180, 129, 3);
        pen.Dot(185, 139, 3);
        // The tusk comes after the head and snout, as it stands in front of both.
        pen.Body("M150 156C150 142 160 128 172 118C174 136 170 152 162 160Z", Palette.Cream, depth: 4);
        Eye(pen, 148, 116);
        pen.Line("M136 102L156 110", 6);
    }

    public static void Bear(Pen pen)
    {
        var fur = SKColor.Parse("#F3EEF6");
        TroopBadge.Figure(pen, TroopPeople.Champion, 74, 150, 0.64f);
        Legs(pen, fur);
        pen.Body("M22 132C22 96 96 84 130 96C150 124 146 160 126 170H42C26 162 20 148 22 132Z", fur, depth: 11);
        Blanket(pen, Palette.Violet, Palette.Gold);
        pen.Body(Shapes.Oval(116, 82, 14), fur, depth: 5);
        pen.Body(Shapes.Oval(158, 78, 12), fur, depth: 5);
        pen.Body("M102 120C100 90 120 74 142 74C168 74 182 94 184 116C188 146 164 162 140 162C116 162 104 146 102 120Z", fur, depth: 10);
        // The helmet goes over the head and the lower part of the ears, so both have to be painted
        // by now. The muzzle and eyes follow.
        pen.Body("M104 102C108 80 124 70 142 70C164 70 178 84 182 104C172 98 164 100 158 108L146 96L132 106C122 98 112 98 104 102Z",
            Palette.Gold, () => pen.Dot(144, 84, 6, Palette.Red), depth: 6);
        pen.Body("M138 132C140 118 182 116 186 130C188 150 142 156 138 132Z", Palette.Light(fur, 0.6f), outline: 4, depth: 5);
        pen.Fill(Shapes.Oval(170, 124, 9, 6), Palette.Plum);
        pen.Line("M168 130C168 138 160 140 154 138M168 130C170 138 176 138 180 134", 4);
        Eye(pen, 130, 116);
        Eye(pen, 164, 110);
    }

    /// <summary>
    /// Runs before the body, which hides the tops. The legs end at y 178, while the bodies end at
    /// 164, 168 and 170, so 14, 10 or 8 units of foot remain visible.
    /// </summary>
    private static void Legs(Pen pen, SKColor colour)
    {
        foreach (var x in new[] { 40, 104 }) pen.Body(Shapes.Rect(x, 144, 24, 34, 8), Palette.Shade(colour, 0.15f), depth: 5);
    }

    /// <summary>
    /// The trim runs from x 40 to 112, wider than the cloth at that height, so the stripe reaches
    /// both edges.
    /// </summary>
    private static void Blanket(Pen pen, SKColor colour, SKColor trim) =>
        pen.Body("M50 104C64 100 88 100 100 104L106 152C88 158 62 158 46 152Z", colour, () =>
            pen.Line("M40 142C62 150 90 150 112 142", 7, trim), depth: 6);

    /// <summary>
    /// The glint is offset up and left by the same amount for every animal, so the light seems to
    /// come from one side.
    /// </summary>
    private static void Eye(Pen pen, float x, float y)
    {
        pen.Fill(Shapes.Oval(x, y, 5.5f, 7), Palette.Plum);
        pen.Dot(x - 1.5f, y - 2.5f, 2.2f, SKColors.White);
    }
}
