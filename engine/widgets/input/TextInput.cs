using System.Globalization;
using System.Text;

namespace Tessaroon.Engine;

/// <summary>A field to write in. It shows its value through a <see cref="Label"/>, whose rectangle is the box it scrolls in.</summary>
public sealed partial class TextInput : Selectable, ITextReceiver
{
    /// <summary>Of one paste. The validators see each character with the whole text, which a book would never get through.</summary>
    private const int LongestInsert = 10_000;

    private string value = "";
    private int caret, anchor;

    /// <summary>What an input method shows at the caret without having typed it yet.</summary>
    private (string Text, int Caret) draft = ("", 0);

    private CaretStops? stops;
    private bool isAnnouncing;

    /// <summary>The press that gave the focus, if the text it met has then become another, such as codes in place of pictures.</summary>
    private PointerEvent? outdatedPress;

    /// <summary>By the player or by code. A value set from inside this event does not raise it again.</summary>
    public event Action<string>? Changed;

    public event Action<string>? Selected;

    /// <summary>
    /// On Enter. A field of one line then ends its edit. One of many lines keeps the focus and takes Shift+Enter as a line break;
    /// without a listener here, Enter is a typed line break like any other character.
    /// </summary>
    public event Action<string>? Submitted;

    /// <summary>The focus has left: by Enter, Escape or the press on something else. <see cref="Deselected"/> follows.</summary>
    public event Action<string>? EditEnded;

    public event Action<string>? Deselected;

    /// <summary>Asked in the order in which they were added, until one refuses.</summary>
    public event CharacterValidator? Validators;

    /// <summary>What code sets passes neither the limit nor the validators.</summary>
    public string Value
    {
        get => value;
        set
        {
            value ??= "";
            if (this.value == value) return;
            var place = isAnnouncing ? caret : value.Length;
            draft = ("", 0);
            Write(value, place);
            Announce();
        }
    }

    public Text? Label { get; set => SetShown(ref field, value); }

    /// <summary>Shown while the field is empty.</summary>
    public Graphic? Placeholder { get; set => SetShown(ref field, value); }

    public bool MultiLine { get; set => SetShown(ref field, value); }

    /// <summary>For a field that has the focus from the start: Escape also closes the window, in place of leaving only the field.</summary>
    public bool LetsEscapePass { get; set; }

    /// <summary>Shows a dot for each character, and lets nothing be copied.</summary>
    public bool Password { get; set => SetShown(ref field, value); }

    /// <summary>Whether tags in the value are obeyed instead of shown.</summary>
    public bool Rich { get; set => SetShown(ref field, value); }

    /// <summary>The text can still be selected and copied.</summary>
    public bool ReadOnly { get; set; }

    /// <summary>In UTF-16 units; 0 for none.</summary>
    public int CharacterLimit { get; set; }

    public int Caret => caret;

    public string Selection => value[SelectionStart..SelectionEnd];

    private int SelectionStart => Math.Min(caret, anchor);
    private int SelectionEnd => Math.Max(caret, anchor);
    private bool IsComposing => draft.Text != "";
    private bool IsWritable => IsUsable && !ReadOnly;
    private CaretStops Stops => stops ??= new(value.Insert(caret, draft.Text), Rich, Password);

    public void Select(int from, int to)
    {
        if (IsComposing) SetShown(ref draft, ("", 0));
        anchor = Stops.Snap(from);
        caret = Stops.Snap(to);
        CaretMoved();
    }

    public void SelectAll() => Select(0, value.Length);

    public void OnTyped(string text)
    {
        OnComposing("", 0);
        Insert(text);
    }

    public void OnComposing(string text, int caret)
    {
        if (text != "" && !IsWritable) return;
        if (text != "") DeleteTo(anchor);
        SetShown(ref draft, (text, Math.Clamp(caret, 0, text.Length)));
    }

    public override void OnSelect()
    {
        base.OnSelect();
        Select(value.Length, value.Length);
        var shown = value;
        Selected.Raise(value);
        outdatedPress = value == shown ? null : Pointer.Latest;
    }

    public override void OnDeselect()
    {
        base.OnDeselect();
        Rest();
        EditEnded.Raise(value);
        Deselected.Raise(value);
    }

    private void Insert(string text, bool showsSelection = false)
    {
        if (!IsWritable) return;
        var announced = value;
        var rest = text.AsSpan(0, Math.Min(text.Length, LongestInsert));
        while (!rest.IsEmpty)
        {
            var cluster = rest[..StringInfo.GetNextTextElementLength(rest)];
            rest = rest[cluster.Length..];
            var typed = Writable(cluster);
            if (typed == "") continue;

            var old = value;
            var isValid = IsValid(showsSelection ? value : value.Remove(SelectionStart, SelectionEnd - SelectionStart), typed);

            // A validator that has set the value has had it announced, too.
            if (!ReferenceEquals(old, value)) announced = value;
            if (!isValid) continue;
            if (CharacterLimit > 0 && value.Length - (SelectionEnd - SelectionStart) + typed.Length > CharacterLimit) break;
            value = string.Concat(value.AsSpan(0, SelectionStart), typed, value.AsSpan(SelectionEnd));
            caret = anchor = SelectionStart + typed.Length;
        }

        Show();
        if (value != announced) Announce();
    }

    private string Writable(ReadOnlySpan<char> cluster) => cluster[0] switch
    {
        '\r' or '\n' => MultiLine ? "\n" : " ",
        '\t' => " ",
        _ => char.IsControl(cluster[0]) || (cluster.Length == 1 && char.IsSurrogate(cluster[0])) ? "" : cluster.ToString(),
    };

    /// <summary>A character of several parts enters whole or not at all.</summary>
    private bool IsValid(string before, string cluster)
    {
        var isValid = true;
        foreach (var part in cluster.EnumerateRunes())
        {
            Guarded.Each(Validators, part, (validator, character) => isValid = isValid && validator(before, character));
            before += part.ToString();
        }
        return isValid;
    }

    private void DeleteTo(int place)
    {
        if (!IsWritable || place == caret) return;
        var start = Math.Min(place, caret);
        Write(value.Remove(start, Math.Abs(place - caret)), start);
        Announce();
    }

    private void Write(string text, int place)
    {
        value = text;
        caret = anchor = Math.Min(place, text.Length);
        Show();
    }

    private void Announce()
    {
        if (isAnnouncing) return;
        isAnnouncing = true;
        Changed.Raise(value);
        isAnnouncing = false;
    }
}
