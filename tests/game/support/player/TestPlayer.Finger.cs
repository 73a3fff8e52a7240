namespace Tessaroon.Game.Tests;

// Every action goes through the queue of a real device, and returns when all that it has set off has arrived.
public sealed partial class TestPlayer
{
    /// <summary>Before each tap. It outlasts opening movements, the guard of a gem question and the pause between two tips.</summary>
    private const float SecondsToLook = 1.05f, LookingFrame = 0.15f;

    private const int Finger = 0, MostDrags = 60;

    /// <summary>Fails if it is hidden, covered or disabled. A list is scrolled to it.</summary>
    /// <inheritdoc cref="Find"/>
    /// <param name="times">Further taps land on the same point at once, whatever is there by then.</param>
    public void Tap(string path, string? beside = null, int? index = null, int times = 1) => Tap(Aim(ByPath(path, beside, index)), times);

    /// <summary>The same for what shows exactly this text.</summary>
    public void TapText(string text, string? beside = null, int? index = null, int times = 1) =>
        Tap(Aim(ByText(text, beside, index)), times);

    public void Tap(SceneObject target, int times = 1) => Tap(Aim(Exactly(target)), times);

    /// <summary>For a greyed button that says why. Fails if it is not disabled.</summary>
    public void TapDisabled(string path, string? beside = null, int? index = null) => Tap(Aim(ByPath(path, beside, index), disabled: true));

    /// <summary>The button of the <see cref="Dialog"/>.</summary>
    public void ConfirmDialog() => Tap("Window_Dialog/GameButton_Notarize");

    /// <summary>At once and blindly, at a point of the screen.</summary>
    public void Tap(Vector2 point, int times = 1) => Do(() =>
    {
        for (var tap = 0; tap < times; tap++)
        {
            Press(point);
            Release(point);
        }
    });

    /// <summary>Taps again between the server's answer and the window that it opens.</summary>
    public void DoubleTap(string path)
    {
        var point = PointOf(path);
        Do(() =>
        {
            Press(point);
            Release(point);
            Until(() => !WaitManager.Instance.isWait);
            Frame();

            // Nobody knows which frame the window will come with, so each of them gets its tap.
            for (var tap = 0; tap < 4; tap++)
            {
                Press(point);
                Release(point);
                if (WindowManager.IsOpen(WindowManager.CurrentWindow)) return;
            }
        });
    }

    /// <summary>Where a tap on this path would land now, for tests of quick or blind tapping.</summary>
    public Vector2 PointOf(string path, string? beside = null, int? index = null) => Aim(ByPath(path, beside, index));

    public void Hold(string path, float seconds = 1.5f) => Hold(PointOf(path), seconds);

    public void Hold(SceneObject target, float seconds = 1.5f) => Hold(Aim(Exactly(target)), seconds);

    public void Hold(Vector2 point, float seconds = 1.5f) => Do(() =>
    {
        Press(point);
        Pass(seconds);
        Release(point);
    });

    public void Drag(string path, Vector2 by) => Drag(PointOf(path), by);

    /// <summary>From one object onto another.</summary>
    public void Drag(SceneObject from, SceneObject onto)
    {
        var start = Aim(Exactly(from));
        Drag(start, Hand.Middle(onto) - start);
    }

    /// <summary>Rests before it lets go, so that nothing glides on.</summary>
    public void Drag(Vector2 from, Vector2 by) => Do(() => Slide(from, by));

    /// <summary>Taps an input field and replaces what it holds.</summary>
    public void Type(string path, string text)
    {
        Tap(path);
        Strike(Key.A, KeyModifiers.Control);
        Strike(Key.Backspace);
        Type(text);
    }

    /// <summary>To whoever has the focus.</summary>
    public void Type(string text) => Do(() =>
    {
        foreach (var character in text.EnumerateRunes()) Input.QueueTyped(character.ToString());
    });

    /// <summary>The back key, once what is opening has opened.</summary>
    public void Escape()
    {
        Look();
        Strike(Key.Escape);
    }

    /// <summary>At once.</summary>
    public void Strike(Key key, KeyModifiers modifiers = KeyModifiers.None) => Do(() =>
    {
        Input.QueueKeyDown(key, modifiers);
        Input.QueueKeyUp(key);
    });

    private static Target ByPath(string path, string? beside, int? index) => new($"\"{path}\"", () => Sight.At(path), beside, index);

    private static Target ByText(string text, string? beside, int? index) => new(
        $"the text \"{text}\"",
        () => Sight.Texts().Where(each => Sight.Words(each) == text).Select(each => each.SceneObject),
        beside, index);

    private static Target Exactly(SceneObject target) => new(target.Name, () => [target]);

    private void Look() => Pass(SecondsToLook, LookingFrame);

    private Vector2 Aim(Target target, bool disabled = false)
    {
        var found = Seek(target);
        for (var drags = 0; found is not null && drags < MostDrags && Sight.ScrollTo(found) is var (list, way); drags++)
        {
            Scroll(list, way);
            if (target.Index is null) found = Single(target, target.Reachable());
        }

        if (found is null) Fail($"Cannot tap {target.Name}: {target.Obstacles()}");
        if (Sight.Spot(found) is null) Fail($"Cannot tap {target.Name}: {Sight.Obstacle(found)}");
        if (Sight.IsLocked(found) != disabled) Fail($"Cannot tap {target.Name}: {found} is {(disabled ? "not disabled" : "disabled")}");
        return Sight.Spot(found)!.Value;
    }

    /// <summary>Gives it a few seconds to come, and then looks through the lists that make their rows only when they are seen.</summary>
    private SceneObject? Seek(Target target)
    {
        for (var looked = 0f; looked < SecondsToAppear; looked += SecondsToLook)
        {
            Look();
            if (Single(target, target.Reachable()) is not { } found) continue;

            // It may have come just now.
            if (looked > 0) Look();
            return looked > 0 ? Single(target, target.Reachable()) : found;
        }

        var lists = Stage.FindAll<ScrollView>().FindAll(list => list.Content is not null && Sight.Spot(list.SceneObject) is not null);
        foreach (var list in lists)
        {
            var onwards = list.Vertical ? new Vector2(0, Display.Size.Y) : new Vector2(-Display.Size.X, 0);
            foreach (var way in new[] { onwards, -onwards })
            {
                for (var drags = 0; drags < MostDrags && Scroll(list, way); drags++)
                {
                    if (Single(target, target.Reachable()) is { } found) return found;
                }
            }
        }

        return null;
    }

    /// <returns>Whether the list has moved.</returns>
    private bool Scroll(ScrollView list, Vector2 way)
    {
        var before = list.Content!.AnchoredPosition;
        var reach = list.Viewport.Size * 0.7f;
        var by = Vector2.Clamp(way, -reach, reach);
        Slide(Hand.Middle(list.Viewport.SceneObject) - by / 2, by);
        Look();
        return Vector2.Distance(before, list.Content.AnchoredPosition) > 1;
    }

    private void Slide(Vector2 from, Vector2 by)
    {
        const int Moves = 8;
        Press(from);
        for (var move = 1; move <= Moves; move++)
        {
            Input.QueueMove(Finger, from + by * move / Moves);
            Frame();
        }

        Pass(0.15f);
        Release(from + by);
    }

    private void Press(Vector2 point)
    {
        Input.QueueDown(Finger, point);
        Frame();
    }

    private void Release(Vector2 point)
    {
        Input.QueueUp(Finger, point);
        Frame();
    }
}
