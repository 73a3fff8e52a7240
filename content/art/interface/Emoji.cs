/*
 * Draws the chat's pictures on a field of 100 by 100. Face paints the round skin first and then
 * runs the features given to it, so each lambda in Faces holds only what is particular to that
 * face. Eyes, ShutEyes, OpenMouth and Tear are pieces that several faces share. Things and
 * RoomSigns draw nothing of their own but reuse pictures from Icons.
 */
namespace Tessaroon.Art;

/// <summary>The pictures of the chat: faces, things of the game that people talk about, and the signs of the two rooms.</summary>
[PictureSet("chat")]
public static class Emoji
{
    private static readonly SKColor Throat = SKColor.Parse("#8E2F3C");

    public static readonly Icon[] Faces =
    [
        Icons.Smile,
        Face("Happy", pen =>
        {
            Eyes(pen);
            pen.Seam("M30 62Q50 82 70 62");
        }),
        Face("Laugh", pen =>
        {
            pen.Twice(50, () => pen.Seam("M26 32L11 39L26 46"));
            OpenMouth(pen);
            pen.Twice(50, () => Tear(pen, 39, 54));
        }),
        Face("Wink", pen =>
        {
            pen.Dot(34, 42, 7);
            pen.Seam("M58 44Q67 34 76 44M30 64Q52 82 72 60");
        }),
        Face("Love", pen =>
        {
            pen.Twice(50, () => pen.Body("M19 54C-6 36 10 20 19 32C28 20 44 36 19 54Z", Palette.Red, outline: 3, depth: 3));
            pen.Seam("M34 68Q50 82 66 68");
        }),
        Face("Cool", pen =>
        {
            // Each half starts at 0, the middle line, so the two lenses meet there as one pair of
            // glasses.
            pen.Twice(50, () => pen.Fill("M0 31H42V39H38Q37 57 22 57Q7 57 5 40H0Z", Palette.Plum));
            // Outside Twice, so that both glints lean the same way instead of mirroring each
            // other.
            pen.Line("M21 40L26 46M65 40L70 46", 3, Palette.Stone);
            pen.Seam("M36 72Q56 80 68 66");
        }),
        Face("Tongue", pen =>
        {
            Eyes(pen);
            pen.Body("M40 64H64V76C64 92 40 92 40 76Z", Palette.Pink, outline: 4, depth: 3);
            // After the tongue, so that the line of the mouth covers its upper edge.
            pen.Seam("M28 60Q50 70 72 60");
        }),
        Face("Blush", pen =>
        {
            pen.Twice(50, () => pen.Fill(Shapes.Oval(26, 58, 11, 7), Palette.Pink));
            pen.Twice(50, () => pen.Seam("M9 44Q18 32 27 44"));
            pen.Seam("M40 68Q50 76 60 68");
        }),
        Face("Wow", pen =>
        {
            Eyes(pen);
            pen.Twice(50, () => pen.Line("M10 25Q17 20 24 26", 4));
            pen.Body(Shapes.Oval(50, 70, 10, 13), Throat, outline: 4, depth: 0);
        }),
        Face("Hmm", pen =>
        {
            Eyes(pen);
            pen.Seam("M25 30H42M57 26Q66 18 75 28M36 72L66 65");
        }),
        Face("Sad", pen =>
        {
            Eyes(pen);
            pen.Seam("M32 74Q50 56 68 74");
        }),
        Face("Cry", pen =>
        {
            pen.Twice(50, () => pen.Fill(Shapes.Rect(13, 42, 14, 40, 6), Palette.Water));
            // After the streams, so that the lids cover their upper ends.
            pen.Twice(50, () => pen.Seam("M9 40Q19 48 30 40"));
            pen.Body(Shapes.Oval(50, 70, 9, 10), Throat, outline: 4, depth: 0);
        }),
        Face("Angry", pen =>
        {
            pen.Twice(50, () => pen.Dot(16, 48, 6));
            pen.Twice(50, () => pen.Line("M7 41L28 31", 6));
            pen.Seam("M34 75Q50 62 66 75");
        }, Palette.Fire),
        Face("Phew", pen =>
        {
            pen.Twice(50, () => pen.Seam("M9 46Q18 34 27 46"));
            OpenMouth(pen);
            // A single drop at the forehead: outside Twice, 80 is the plain x on the face.
            Tear(pen, 80, 20);
        }),
        Face("Yawn", pen =>
        {
            ShutEyes(pen);
            pen.Body(Shapes.Oval(50, 68, 15, 17), Throat, () => pen.Dot(50, 84, 12, Palette.Pink), outline: 4, depth: 0);
        }),
        Face("Sleep", pen =>
        {
            // Ten units lower, because the cap's brim comes down to 36 at its sides and the lids
            // would start at 38.
            pen.Place(0, 10, () => ShutEyes(pen));
            pen.Dot(50, 75, 6);
            pen.Body("M9 36C14 0 70 -6 90 18L84 24L91 36Q50 22 9 36Z", Palette.Blue, outline: 4, depth: 4);
            pen.Body(Shapes.Oval(90, 20, 8), Palette.Milk, outline: 4, depth: 3);
        }),
    ];

    public static readonly Icon[] Things =
    [
        Icons.Heart, Icons.Star, Icons.Sun, Icons.Moon, Icons.Food, Icons.Gem, Icons.Gift, Icons.Bell,
        Icons.Sword, Icons.Shield, Icons.Hammer, Icons.Fire, Icons.Crown, Icons.Trophy, Icons.Check, Icons.Cross,
    ];

    /// <summary>
    /// Copies of the icons' pictures under other names; the shared icons keep theirs.
    /// </summary>
    public static readonly Drawing[] RoomSigns =
    [
        Icons.Chat.Drawing with { Name = "Ui_chat_frame_006" },
        Icons.Alliance.Drawing with { Name = "Ui_chat_frame_007" },
    ];

    /// <summary>
    /// Without a skin the face is gold; only Angry passes another.
    /// </summary>
    private static Icon Face(string name, Action<Pen> features, SKColor? skin = null) => new(pen =>
    {
        pen.Body(Shapes.Oval(50, 50, 44), skin ?? Palette.Gold, depth: 9);
        features(pen);
    }, name);

    /// <summary>
    /// Twice counts x outwards from 50 and draws both sides: 16 gives eyes at 66 and 34, the same
    /// 34 at which Wink puts its open eye.
    /// </summary>
    private static void Eyes(Pen pen) => pen.Twice(50, () => pen.Dot(16, 42, 7));

    private static void ShutEyes(Pen pen) => pen.Twice(50, () => pen.Seam("M9 38Q18 48 27 38"));

    /// <summary>
    /// The tongue's centre at 86 lies below the lip at 82, so only the top of its disc shows in the
    /// mouth.
    /// </summary>
    private static void OpenMouth(Pen pen) =>
        pen.Body("M28 58H72C70 76 62 82 50 82S30 76 28 58Z", Throat, () => pen.Dot(50, 86, 14, Palette.Pink), outline: 4, depth: 0);

    /// <summary>
    /// x and y are the middle of the drop, which reaches 12 up and 12 down from there. Inside Twice
    /// x counts from the middle line: Laugh's 39 puts its tears at 89 and 11.
    /// </summary>
    private static void Tear(Pen pen, float x, float y) =>
        pen.Place(x, y, () => pen.Body("M0 -12C12 4 8 12 0 12S-12 4 0 -12Z", Palette.Water, outline: 3, depth: 3));
}
