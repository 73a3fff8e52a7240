using System.Text;

namespace Tessaroon.Client;

/// <summary>Lets a field wrap into lines while Enter submits it. Without a listener, Enter breaks the line.</summary>
public sealed class InputFieldSubmit : Component
{
    private TextInput inputField = null!;

    public event Action<string>? onSubmit;

    internal bool Submits => IsRunning && onSubmit is not null;

    protected override void OnAwake() => (inputField = Get<TextInput>()!).MultiLine = true;

    protected override void OnEnable() => inputField.Validators += Accepts;

    protected override void OnDisable() => inputField.Validators -= Accepts;

    private bool Accepts(string before, Rune character)
    {
        if (character.Value != '\n' || !Submits) return true;

        // Listeners empty the field, which must not happen in the middle of its edit. A pasted line break submits nothing.
        if (Input.WasPressed(Key.Enter)) MainThread.Post(this, () => EventHelper.Do(onSubmit, inputField.Value));
        return false;
    }
}
