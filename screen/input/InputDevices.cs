using System.Numerics;
using System.Runtime.InteropServices;
using Tessaroon.Engine;

namespace Tessaroon.Screen;

/// <summary>Hands every event of mouse, fingers and keyboard to <see cref="Input"/>, so that none is lost between two frames.</summary>
internal sealed unsafe class InputDevices
{
    /// <summary>A Mac calls ten points of the fingers' way on its touch pad a notch, and a wheel's notch is to go much farther.</summary>
    private const float NotchOfPad = 0.2f;

    private const uint LongestRestOnPad = 500;

    /// <summary>The system's number for each finger that is down; the index is the game's.</summary>
    private readonly List<long?> fingers = [];

    private Sdl.Box? textField;
    private uint? padUsedAt;

    // An input method would swallow keys while nothing is being written.
    public InputDevices() => Sdl.StopTextInput();

    public void Take(SdlEvent* next, Letterbox letterbox)
    {
        switch (next->Type)
        {
            case SdlEventType.MouseMove:
                Input.QueueMove(Input.MouseId, Mouse(next->MouseX, next->MouseY));
                break;
            case SdlEventType.MouseDown when ButtonOf(next->MouseButton) is { } button:
                Input.QueueDown(Input.MouseId, Mouse(next->MouseX, next->MouseY), button);
                break;
            case SdlEventType.MouseUp when ButtonOf(next->MouseButton) is { } button:
                Input.QueueUp(Input.MouseId, Mouse(next->MouseX, next->MouseY), button);
                break;
            case SdlEventType.Wheel:
                Input.QueueWheel(Mouse(next->WheelMouseX, next->WheelMouseY), new Vector2(next->WheelX, next->WheelY) * NotchOf(next));
                break;
            case SdlEventType.FingerDown or SdlEventType.FingerMove or SdlEventType.FingerUp when next->FingerWindow != 0:
                var pixel = new Vector2(next->FingerX * letterbox.Width, next->FingerY * letterbox.Height);
                TakeFinger(next->Type, next->Finger, letterbox.ToScreen(pixel));
                break;
            case SdlEventType.KeyDown when KeyMap.KeyOf(next->KeyCode, next->ScanCode) is not Key.None and var key:
                Input.QueueKeyDown(key, KeyMap.ModifiersOf(next->KeyModifiers), next->IsRepeat != 0);
                break;
            case SdlEventType.KeyUp when KeyMap.KeyOf(next->KeyCode, next->ScanCode) is not Key.None and var key:
                Input.QueueKeyUp(key, KeyMap.ModifiersOf(next->KeyModifiers));
                break;
            case SdlEventType.Typed:
                Input.QueueTyped(Marshal.PtrToStringUTF8((nint)next->Text)!);
                break;
            case SdlEventType.Composing:
                Compose(Marshal.PtrToStringUTF8((nint)next->Text)!, next->Caret);
                break;
            case SdlEventType.LongComposing:
                Compose(Sdl.TakeText(next->LongText), next->LongCaret);
                break;
        }

        Vector2 Mouse(int x, int y) => letterbox.ToScreen(new(x + 0.5f, y + 0.5f));
    }

    public void LetGo()
    {
        fingers.Clear();
        Input.QueueLetGo();
    }

    /// <summary>Offers the input method while a text field has the focus, with its list of candidates beside that field.</summary>
    public void FollowFocus(Letterbox letterbox)
    {
        var wanted = Focus.WantsText ? BoxOf(Focus.Current!.Transform, letterbox) : (Sdl.Box?)null;
        if (wanted == textField) return;
        if (wanted is { } box) Sdl.SetTextInputRect(box);
        if (wanted is null) Sdl.StopTextInput();
        else if (textField is null) Sdl.StartTextInput();

        // A Mac forgets what it was told before the start.
        if (wanted is { } place) Sdl.SetTextInputRect(place);
        textField = wanted;
    }

    private static Sdl.Box BoxOf(Transform field, Letterbox letterbox)
    {
        var bounds = field.BoundsIn(null);
        var corner = letterbox.ToWindow(Display.CanvasToScreen(new(bounds.Min.X, bounds.Max.Y)));
        var size = bounds.Size * letterbox.PixelsPerUnit;
        return new((int)corner.X, (int)corner.Y, (int)size.X, (int)size.Y);
    }

    private static PointerButton? ButtonOf(byte number) => number switch
    {
        1 => PointerButton.Primary,
        2 => PointerButton.Middle,
        3 => PointerButton.Secondary,
        _ => null,
    };

    /// <summary>The system counts the caret in characters, the game in UTF-16 units.</summary>
    private static void Compose(string text, int caret) =>
        Input.QueueComposing(text, text.EnumerateRunes().Take(caret).Sum(rune => rune.Utf16SequenceLength));

    /// <summary>Parts of a notch tell a Mac's touch pad from its wheels, and a whole one among them belongs to the same movement.</summary>
    private float NotchOf(SdlEvent* wheel)
    {
        if (!OperatingSystem.IsMacOS()) return 1;
        if (!float.IsInteger(wheel->WheelX) || !float.IsInteger(wheel->WheelY)) padUsedAt = wheel->Time;
        return wheel->Time - padUsedAt < LongestRestOnPad ? NotchOfPad : 1;
    }

    private void TakeFinger(SdlEventType type, long finger, Vector2 position)
    {
        if (type == SdlEventType.FingerDown && !fingers.Contains(finger))
        {
            if (!fingers.Contains(null)) fingers.Add(null);
            fingers[fingers.IndexOf(null)] = finger;
        }

        var id = fingers.IndexOf(finger);
        if (id < 0) return;
        if (type == SdlEventType.FingerDown) Input.QueueDown(id, position);
        if (type == SdlEventType.FingerMove) Input.QueueMove(id, position);
        if (type != SdlEventType.FingerUp) return;
        Input.QueueUp(id, position);
        fingers[id] = null;
    }
}
