namespace Tessaroon.Engine;

// What devices call, on the main thread. It takes effect at the start of the next frame, in the order of the calls.
public static partial class Input
{
    /// <summary>The pointer id of the mouse; fingers count from 0.</summary>
    public const int MouseId = -1;

    private static readonly List<RawInput> Queued = [];

    /// <param name="position">Screen pixels of the game, from the lower left corner.</param>
    public static void QueueDown(int id, Vector2 position, PointerButton button = PointerButton.Primary) =>
        Queued.Add(new(RawInputKind.PointerDown) { Id = id, Position = position, Button = button });

    public static void QueueMove(int id, Vector2 position)
    {
        // A mouse reports up to a thousand times a second, and each report would cost a hit test.
        if (Queued is [.., { Kind: RawInputKind.PointerMove } last] && last.Id == id) Queued[^1] = last with { Position = position };
        else Queued.Add(new(RawInputKind.PointerMove) { Id = id, Position = position });
    }

    public static void QueueUp(int id, Vector2 position, PointerButton button = PointerButton.Primary) =>
        Queued.Add(new(RawInputKind.PointerUp) { Id = id, Position = position, Button = button });

    /// <param name="notches">Positive y is away from the player, positive x to the right. A touch pad gives fractions.</param>
    public static void QueueWheel(Vector2 position, Vector2 notches) =>
        Queued.Add(new(RawInputKind.Wheel) { Position = position, Notches = notches });

    public static void QueueKeyDown(Key key, KeyModifiers modifiers = KeyModifiers.None, bool isRepeat = false) =>
        Queued.Add(new(RawInputKind.KeyDown) { Stroke = new(key, modifiers, isRepeat) });

    public static void QueueKeyUp(Key key, KeyModifiers modifiers = KeyModifiers.None) =>
        Queued.Add(new(RawInputKind.KeyUp) { Stroke = new(key, modifiers) });

    public static void QueueTyped(string text) => Queued.Add(new(RawInputKind.Typed) { Text = text });

    public static void QueueComposing(string text, int caret) => Queued.Add(new(RawInputKind.Composing) { Text = text, Caret = caret });

    /// <summary>Ends all presses without a click and lifts all keys, for when their real ends will not be seen.</summary>
    public static void QueueLetGo() => Queued.Add(new(RawInputKind.LetGo));
}
