namespace Tessaroon.Engine;

/// <summary>One thing that a device reported; its kind says which members count.</summary>
internal readonly record struct RawInput(RawInputKind Kind)
{
    public int Id { get; init; }
    public PointerButton Button { get; init; }
    public Vector2 Position { get; init; }
    public Vector2 Notches { get; init; }
    public KeyStroke Stroke { get; init; }
    public string Text { get; init; } = "";
    public int Caret { get; init; }
}
