namespace Tessaroon.Engine;

public sealed partial class TextInput : IKeyReceiver
{
    /// <summary>Kept while the caret goes up and down, so that a short line does not pull it to the left for good.</summary>
    private float? wantedX;

    /// <summary>Usable, and under nothing such as another window.</summary>
    private bool IsInSight =>
        IsUsable && Receivers.Nearest<ISelectReceiver>(Pointer.ObjectAt(Transform.LocalToScreen(Transform.Rect.Centre))) == SceneObject;

    public bool OnKey(KeyStroke stroke)
    {
        if (!IsUsable) return false;

        // The keys then steer the input method.
        if (IsComposing) return true;

        // Some keyboards type letters with Control and Alt together.
        var isCommand = stroke.Control && (stroke.Modifiers & KeyModifiers.Alt) == 0;
        var direction = stroke.Key is Key.Left or Key.Backspace or Key.Up or Key.Home ? -1 : 1;
        var neighbour = isCommand ? Stops.StepWord(caret, direction) : Stops.Step(caret, direction);
        var isSelecting = caret != anchor;
        switch (stroke.Key)
        {
            case Key.Left or Key.Right when isSelecting && !stroke.Shift:
                MoveTo(direction < 0 ? SelectionStart : SelectionEnd, selecting: false);
                break;
            case Key.Left or Key.Right: MoveTo(neighbour, stroke.Shift); break;
            case Key.Up or Key.Down: MoveByLine(direction, stroke.Shift); break;
            case Key.Home or Key.End: MoveTo(EndOfLine(direction, ofAll: isCommand), stroke.Shift); break;
            case Key.Backspace or Key.Delete: DeleteTo(isSelecting ? anchor : neighbour); break;
            case Key.A when isCommand: SelectAll(); break;
            case Key.C or Key.X when isCommand: Copy(andDelete: stroke.Key == Key.X); break;
            case Key.V when isCommand: Insert(MultiLine ? Clipboard.Text : Clipboard.Text.Trim('\r', '\n')); break;
            case Key.Enter: Enter(stroke); break;
            case Key.Tab when !isCommand: GoToField(stroke.Shift ? -1 : 1); break;
            case Key.Escape:
                Focus.Clear();
                return !LetsEscapePass;
            default: return false;
        }
        return true;
    }

    /// <summary>To the next field in sight, or the one before, that shares the nearest frame with this one.</summary>
    private void GoToField(int step)
    {
        for (var frame = Transform.Parent; frame is not null; frame = frame.Parent)
        {
            var fields = frame.SceneObject.GetAllBelow<TextInput>().FindAll(static each => each.IsInSight);
            if (fields.Count < 2) continue;
            var next = fields[(fields.IndexOf(this) + step + fields.Count) % fields.Count];
            next.TakeFocus();
            next.SelectAll();
            return;
        }
    }

    private void MoveTo(int place, bool selecting) => Select(selecting ? anchor : place, place);

    private void MoveByLine(int direction, bool selecting)
    {
        if (Label?.Laid is not { } layout) return;
        var shown = Stops.ToShown(caret);
        var line = layout.LineOf(shown);
        var x = wantedX ?? layout.CaretX(shown, layout.Lines[line]);
        line += direction;
        MoveTo(line >= 0 && line < layout.Lines.Length ? Stops.Nearest(layout, line, x) : EndOfLine(direction, ofAll: true), selecting);
        wantedX = x;
    }

    private int EndOfLine(int direction, bool ofAll)
    {
        if (ofAll || Label?.Laid is not { } layout) return direction < 0 ? 0 : value.Length;
        return Stops.Nearest(layout, layout.LineOf(Stops.ToShown(caret)), direction < 0 ? float.MinValue : float.MaxValue);
    }

    private void Copy(bool andDelete)
    {
        if (Password || caret == anchor) return;
        Clipboard.Text = Selection;
        if (andDelete) DeleteTo(anchor);
    }

    private void Enter(KeyStroke stroke)
    {
        // A validator may take Enter as "send", and must then see the whole text.
        if (MultiLine && (Submitted is null || stroke.Shift))
        {
            Insert("\n", showsSelection: true);
            return;
        }

        if (stroke.IsRepeat) return;
        Submitted.Raise(value);
        if (!MultiLine && HasFocus) Focus.Clear();
    }
}
